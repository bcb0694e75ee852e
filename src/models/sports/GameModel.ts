import { action } from 'mobx';
import type { Timestamp } from '@/api/records/common';
import type { GameHostRecord, GameRecord } from '@/api/records/content';
import { GameStatuses, IsDemoing } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';
import { derived } from '@/models/base/derived';
import { SlowmodeStore } from './SlowmodeStore';

const Defaults = Object.freeze({
  ...ContentDefaults,
  numTimeoutsTotal: null,
  tagInfos: Object.freeze([]),
  hosts: Object.freeze([]),
  activityCount: 0,
  metadata: null,
  possessionTeamId: null,
  urgentPossession: false,
  additionalInfo: null,
  scorers: null,
  contextInfo: null,
  boosterCount: 0,
  seriesLeader: null,
  impressionCount: 0,
  gameEndDateTime: null,
  display: Object.freeze({}),
  eventInfo: null,
  isEvent: false,
  isDataUnreliable: false,
  tournamentLeaders: null,
  hasLeaderboard: false,
});

export interface GameModel
  extends ModelFields<GameRecord, keyof typeof Defaults | 'seriesWins' | 'seriesLosses'> {}

export class GameModel extends ContentModel<GameRecord> {
  constructor(record: GameRecord) {
    super(record, Defaults);
    this.replaceEmpty();
    if (typeof record.seriesWins !== 'number') this.assign({ seriesWins: null });
    if (typeof record.seriesLosses !== 'number') this.assign({ seriesLosses: null });
  }

  /** An event of its own, with no two sides: a tournament, a draft. */
  @derived get isManaged(): boolean {
    return (this.homeTeamId ?? null) === (this.awayTeamId ?? null);
  }

  @derived get isInProgress(): boolean {
    return IsDemoing || this.status === GameStatuses.InProgress;
  }

  @derived get isScheduled(): boolean {
    return this.status === GameStatuses.Scheduled;
  }

  @derived get isFinal(): boolean {
    return !IsDemoing && this.status === GameStatuses.Final;
  }

  @derived get isInProgressOrFinal(): boolean {
    return this.isFinal || this.isInProgress;
  }

  @derived get hasHosts(): boolean {
    return Boolean(this.hosts?.length);
  }

  /** The instant of the game that the user is shown; null when it is the present. Moves on every second. */
  @derived get slowmodeTimestamp(): Timestamp | null {
    const seconds = SlowmodeStore.GetSlowmodeSeconds({ gameId: this.id, sport: this.sport });
    // The clock is read only for a delayed game: it would redraw the others every second.
    return seconds ? TimeStore.NowSeconds.subtract(seconds, 'second').toISOString() : null;
  }

  /** A finished game stays delayed until the user has seen its end. */
  @derived get isSlowmode(): boolean {
    const timestamp = this.slowmodeTimestamp;
    if (!timestamp || !this.isInProgressOrFinal) return false;
    if (this.isInProgress || !this.gameEndDateTime) return true;
    return Date.parse(this.gameEndDateTime) > Date.parse(timestamp);
  }

  @action addHost(host: GameHostRecord, { isActive = true, isPending = false } = {}) {
    const others = (this.hosts ?? []).filter(({ id }) => id !== host.id);
    this.hosts = [...others, { ...host, isActive, isPending }];
  }

  /** The live count, which also goes down. */
  @action SetActivityCount(count: number): number {
    this.activityCount = count;
    return count;
  }
}
