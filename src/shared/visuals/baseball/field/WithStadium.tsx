import { when } from 'mobx';
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { StadiumStore } from './StadiumStore';

interface WithStadiumProps {
  /** Fixed for the life of the view: key it by this. Without one, the game has no drawing. */
  stadiumCacheKey?: string | null;
  gameId?: Id | null;
  sport: SportTypes;
  children: (svgData: string | null) => ReactNode;
}

/** Fetches a stadium that the device lacks. Until it is there nothing is drawn: the plain outline has another scale. */
@FetchEnabled
@observer
export class WithStadium extends ScreenComponent<WithStadiumProps> {
  Fetch = {
    Default: async () => {
      const { stadiumCacheKey: key, gameId, sport } = this.props;
      await when(() => StadiumStore.Initialized);
      if (!key || !gameId || StadiumStore.Get(key)) return null;
      return { key, ...(await Api.Game.GetStadiumSvg({ gameId, sport })) };
    },
  };

  HandleFetch: FetchHandlers<WithStadium> = {
    Default: (stadium) => stadium?.svgData && StadiumStore.Set(stadium.key, stadium.svgData),
  };

  override render() {
    const { stadiumCacheKey, children } = this.props;
    const svgData = StadiumStore.Get(stadiumCacheKey);
    return stadiumCacheKey && !svgData ? null : children(svgData);
  }
}
