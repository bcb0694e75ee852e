/*
 * Loads a member's brawl trophies and shows them as a grid below the top ten. One answer fills
 * both the full list and the stored top ten; TopTen reads the latter until an order has been
 * chosen in the editor. A change of sport is stored first and then requested, because the request
 * reads the sport from the field.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { BrawlTrophyRecord } from '@/api/records/achievements';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { UserBrawlTrophy } from '@/shared/trophies/UserBrawlTrophy';
import { UserBrawlTrophyRow } from '@/shared/trophies/UserBrawlTrophyRow';
import { TopTen } from './TopTen';
import { TrophyGrid } from './TrophyGrid';
import { type TrophyModalProps, TrophyViewer } from './TrophyViewer';

interface BrawlTrophyViewerProps extends TrophyModalProps {
  /** The server has the new top ten. That may be after the sheet has closed. */
  onSaved?: () => void;
}

/** The places that a member's lineups took. */
@FetchEnabled
@observer
export class BrawlTrophyViewer extends ScreenComponent<BrawlTrophyViewerProps> {
  @observable private accessor sport: SportTypes | null = null;
  /**
   * Both lists are replaced whole by an answer, so only the reference is observed; changing one in
   * place would not redraw.
   */
  @observableRef private accessor trophies: BrawlTrophyRecord[] = [];
  @observableRef private accessor top10: BrawlTrophyRecord[] = [];

  private readonly topTen = new TopTen<BrawlTrophyRecord>({
    rowOf: (trophy) => ({ type: 'BrawlTrophyListItem', id: trophy.id, trophy }),
    // Read through a function, so TopTen sees the list of the latest answer and not the empty one
    // from construction.
    stored: () => this.top10,
    update: (priority) => Api.User.UpdateBrawlTrophyPriority({ priority }),
    // The props are read at the time of the call, so the current onSaved is used.
    refreshProfile: () => this.props.onSaved?.(),
  });

  Fetch = { Default: () => Api.User.GetAllBrawlTrophies({ userId: this.props.userId, sport: this.sport }) };

  HandleFetch: FetchHandlers<BrawlTrophyViewer> = {
    Default: ({ trophies, top10 }) => {
      this.trophies = trophies ?? [];
      this.top10 = top10;
    },
  };

  @actionBound private _handleSportChange(sport: SportTypes | null) {
    this.sport = sport;
    void this.Request('Default', { isReset: true });
  }

  override render() {
    const { topTen, trophies } = this;
    const load = this.Load();
    // Outside editing the tiles get no handler, so a press on them cannot alter the top ten.
    const onSelect = topTen.isEditing ? topTen.Add : undefined;
    const tiles = trophies.map((trophy) => (
      <UserBrawlTrophy key={trophy.id} trophy={trophy} size={80} onSelect={onSelect} />
    ));
    // count stays null until the load is done, which keeps the header from claiming 0 trophies.
    return (
      <TrophyViewer
        {...this.props}
        count={load.HasLoaded ? trophies.length : null}
        topTen={topTen}
        row={<UserBrawlTrophyRow trophies={topTen.Trophies} />}
        sport={this.sport}
        onSportChange={this._handleSportChange}
      >
        <TrophyGrid load={load} tiles={tiles} cap={40} />
      </TrophyViewer>
    );
  }
}
