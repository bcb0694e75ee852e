import { action } from 'mobx';
import type { Timestamp } from '@/api/records/common';
import type { GameHostRecord, GameRecord } from '@/api/records/content';
import { GameStatuses, IsDemoing } from '@/constants/SharedConstants';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';
import { derived } from '@/models/base/derived';
import { keepBack } from '@/models/base/RecordModel';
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

/** Whatever tells how a game goes on, as it reads for who may not know. */
const Untold: Partial<GameRecord> = Object.freeze({
  status: GameStatuses.InProgress,
  gameEndDateTime: null,
  display: Object.freeze({ primary: 'Slowmode' }),
  awayTeamScore: null,
  homeTeamScore: null,
  awayTimeoutsLeft: null,
  homeTimeoutsLeft: null,
  possessionTeamId: null,
  urgentPossession: false,
  context: null,
  contextInfo: null,
  additionalInfo: null,
  scorers: null,
  activeRun: null,
  latestPlay: null,
  tournamentLeaders: null,
  value: null,
  seriesLeader: null,
  seriesWins: null,
  seriesLosses: null,
});

export interface GameModel
  extends ModelFields<GameRecord, keyof typeof Defaults | 'seriesWins' | 'seriesLosses'> {}

/** In slow mode it reads as a game that is on, and keeps back all that has happened in it. */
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

  /** False after a draw, too. */
  @derived get hasWinner(): boolean {
    return this.isFinal && Boolean(this.display.isAwayLoss || this.display.isHomeLoss);
  }

  @derived get isInProgressOrFinal(): boolean {
    return this.isFinal || this.isInProgress;
  }

  @derived get hasHosts(): boolean {
    return Boolean(this.hosts?.length);
  }

  /** The instant of the game that the user is shown; null when it is the present. Moves on every second. */
  @derived get slowmodeTimestamp(): Timestamp | null {
    return SlowmodeStore.GetShownInstant({ gameId: this.id, sport: this.sport });
  }

  /** A finished game stays delayed until the user has seen its end. */
  @derived get isSlowmode(): boolean {
    const timestamp = this.slowmodeTimestamp;
    if (!timestamp) return false;
    const [status, end] = [this.sent('status'), this.sent('gameEndDateTime')];
    if (IsDemoing || status === GameStatuses.InProgress) return true;
    return status === GameStatuses.Final && (!end || Date.parse(end) > Date.parse(timestamp));
  }

  /** It is over, and the user has not seen its end. */
  @derived get hasHiddenEnd(): boolean {
    return this.isSlowmode && this.sent('status') === GameStatuses.Final;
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

keepBack(GameModel, ({ isSlowmode }) => isSlowmode, Untold);

/** A game at a moment of its own, such as a replay's: it knows of its course only what it is told here. */
export class PastGame extends GameModel {
  constructor(game: GameModel, then: Partial<GameRecord>) {
    super({ ...game.toRecord(), ...Untold, ...then });
  }

  override get isSlowmode() {
    return false;
  }
}
