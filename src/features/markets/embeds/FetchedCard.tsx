import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Spinner } from '@/ui/feedback/Spinner';

interface FetchedCardProps {
  /** Gives the card, once its record has come. */
  request: () => Promise<ReactNode>;
}

/** For a document that only names a market. One that can't be had leaves no trace in it. */
@FetchEnabled
@observer
export class FetchedCard extends ScreenComponent<FetchedCardProps> {
  @observableRef private accessor card: ReactNode = null;

  Fetch = { Default: () => this.props.request() };

  HandleFetch: FetchHandlers<FetchedCard> = {
    Default: (card) => {
      this.card = card;
    },
  };

  override render() {
    const { HasLoaded, HasFailed } = this.Load();
    return HasLoaded || HasFailed ? this.card : <Spinner useDefaultSpacing />;
  }
}
