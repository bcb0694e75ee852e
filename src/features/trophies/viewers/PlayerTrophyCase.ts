/*
 * Holds the filters of a member's player trophies and the paged list that they steer. The setters
 * change observable fields, the filters getter gathers these into one object, and the list uses it
 * both to notice a change and to build its request. Each answer also updates the total and the
 * medal counts.
 */
import { xor } from 'es-toolkit';
import { actionBound, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { PlayerTrophyCounts, PlayerTrophyRecord } from '@/api/records/achievements';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';

export const ViewOptions = [
  { value: 'top', label: 'Top' },
  { value: 'latest', label: 'Latest' },
  { value: 'player', label: 'Player' },
];

/** The next viewer begins with it, whoever's trophies it shows. */
let rememberedView = 'top';

type Player = { id: Id; displayName?: string };

/** A member's player trophies under their four filters. */
export class PlayerTrophyCase {
  @observable accessor sport: SportTypes | null = null;
  @observable accessor view = rememberedView;
  @observableRef accessor player: Player | null = null;
  /** In the order in which they were hidden. */
  @observableRef accessor hiddenRanks: number[] = [];
  /** Of all that pass the filters. */
  @observable accessor count = 0;
  @observableRef accessor counts: PlayerTrophyCounts | null = null;
  private readonly userId: Id;

  readonly list = new PagedList({
    request: ({ offset }: Cursor<PlayerTrophyRecord>) =>
      Api.User.GetAllPlayerTrophies({ userId: this.userId, start: offset, ...this.filters }),
    // The list keeps only the trophies, so the totals are put aside here as each answer is
    // unpacked.
    itemsOf: ({ trophies, totalCount, counts }) => {
      this.count = totalCount;
      this.counts = counts;
      return trophies;
    },
    idOf: ({ playerBoxScoreId }) => playerBoxScoreId,
    filter: () => this.filters,
  });

  constructor(userId: Id) {
    this.userId = userId;
  }

  /**
   * hiddenRanks keeps its order when joined: hiding 2 and then 0 gives '2_0'.
   */
  private get filters() {
    const { sport, view, player, hiddenRanks } = this;
    return { sport, view, playerId: player?.id, hiddenRanks: hiddenRanks.join('_') };
  }

  @actionBound SetSport(sport: SportTypes | null) {
    // Choosing the same sport again must not clear the player and the counts.
    if (sport === this.sport) return;
    this.sport = sport;
    // The chosen player belongs to the old sport; the view and the hidden ranks carry over.
    this.player = null;
    this.count = 0;
    this.counts = null;
  }

  @actionBound SetView(view: string) {
    this.view = view;
    rememberedView = view;
  }

  @actionBound SetPlayer(player: Player | null) {
    this.player = player;
  }

  @actionBound ToggleRank(rank: number) {
    // xor adds a missing rank and removes a present one: [2] with 0 gives [2, 0], and with 0 again
    // [2].
    this.hiddenRanks = xor(this.hiddenRanks, [rank]);
  }
}
