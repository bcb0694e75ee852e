import { pick } from 'es-toolkit';
import type { Timestamp } from '@/api/records/common';
import type { PlayRecord } from '@/api/records/content';
import type { PitchRecord } from '@/api/records/playDetails';
import { SportTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';
import { derived } from '@/models/base/derived';
import { keepBack } from '@/models/base/RecordModel';
import { GameStore } from './GameStore';
import { SlowmodeStore } from './SlowmodeStore';

const Defaults = Object.freeze({
  ...ContentDefaults,
  teamId: null,
  homeTeamScore: null,
  awayTeamScore: null,
  primaryPlayer: null,
  secondaryPlayer: null,
  tertiaryPlayer: null,
  primaryPlayerId: null,
  secondaryPlayerId: null,
  tertiaryPlayerId: null,
  type: null,
  tags: Object.freeze([]),
  tagInfo: Object.freeze([]),
  visibleInGameFeed: false,
  videoThumbnail: null,
  videoKey: null,
  videoUrl: null,
  value: null,
  hasExternalMedia: false,
  externalMedia: null,
  label: null,
  playerBoxScoreId: null,
  metricLabel: null,
  points: null,
  context: null,
  isCompact: null,
  detail: null,
  cardCount: 0,
  impressionCount: 0,
  awayTeam: null,
  homeTeam: null,
  display: Object.freeze({}),
  additionalInfo: Object.freeze({}),
  expandedInfo: Object.freeze({}),
  calloutLabel: null,
});

const isBefore = (time: Timestamp, other: Timestamp) => Date.parse(time) < Date.parse(other);

export interface PlayModel extends ModelFields<PlayRecord, keyof typeof Defaults> {}

/**
 * One play of a game. To who follows the game with a delay it tells nothing before its time. An at-bat that has ended
 * in the meantime still runs: with the pitches, the score and the count of the instant that is shown.
 */
export class PlayModel extends ContentModel<PlayRecord> {
  constructor(record: PlayRecord) {
    super(record, Defaults);
  }

  /** The instant of the game that the user is shown; null when it is the present. */
  @derived get gameSlowmodeTimestamp(): Timestamp | null {
    return GameStore.GetShownInstant(this);
  }

  /** The instant from which the play can be shown. */
  get toldAt(): Timestamp | null | undefined {
    if (this.sport !== SportTypes.UFC || !this.updatedAt) return this.kivoCreatedAt;
    // The round under way is sent again with every exchange, and nobody tells what it was like before.
    return this.period === this.game?.period ? this.updatedAt : this.kivoCreatedAt;
  }

  /** While it is false, the play keeps back how it ended. */
  get isComplete(): boolean {
    return this.progress === 'over';
  }

  /** Nothing is known of it at the instant that is shown. */
  get isAhead(): boolean {
    return this.progress === 'ahead';
  }

  /** Of thousands of plays none costs anything for this while there is no delay. */
  private get progress() {
    return SlowmodeStore.HasDelays ? this.progressAtShownInstant : 'over';
  }

  @derived private get progressAtShownInstant(): 'ahead' | 'running' | 'over' {
    const { gameSlowmodeTimestamp: shownInstant, toldAt } = this;
    if (!shownInstant) return 'over';
    if (toldAt && !isBefore(toldAt, shownInstant)) return 'ahead';
    const { completeTimestamp, pitches } = this.sent('additionalInfo') ?? {};
    if (completeTimestamp) return isBefore(completeTimestamp, shownInstant) ? 'over' : 'running';
    return this.sport === SportTypes.MLB && pitches ? 'running' : 'over';
  }

  @derived get slowmodeAwayTeamScore(): number | null {
    return this.shownScore().awayTeamScore;
  }

  @derived get slowmodeHomeTeamScore(): number | null {
    return this.shownScore().homeTeamScore;
  }

  /** The pitches that may be shown, latest first. */
  @derived get mlbInfo(): { pitches: PitchRecord[] } {
    const shownInstant = this.gameSlowmodeTimestamp;
    const pitches = [...(this.sent('additionalInfo')?.pitches ?? [])].reverse();
    return {
      pitches: shownInstant
        ? pitches.filter(({ timestamp }) => !timestamp || isBefore(timestamp, shownInstant))
        : pitches,
    };
  }

  GetDisplayLabel(isMetric: boolean): string | null {
    if (this.isAhead) return 'Slowmode';
    if (this.isComplete) return (isMetric && this.metricLabel) || this.label;
    const { balls, strikes } = this.mlbInfo.pitches[0]?.count ?? { balls: 0, strikes: 0 };
    const ballsWord = StringTools.Pluralize({ count: balls, label: 'ball' });
    const strikesWord = StringTools.Pluralize({ count: strikes, label: 'strike' });
    return `${balls} ${ballsWord}, ${strikes} ${strikesWord}`;
  }

  private get game() {
    return this.gameId ? GameStore.GetGame({ sport: this.sport, gameId: this.gameId }) : null;
  }

  private shownScore() {
    const shownInstant = this.gameSlowmodeTimestamp;
    const earlier = (!this.isComplete && this.sent('additionalInfo')?.previousScores) || [];
    const shown = earlier.find(({ timestamp }) => shownInstant && isBefore(timestamp, shownInstant));
    return {
      awayTeamScore: shown?.awayTeamScore ?? this.sent('awayTeamScore') ?? null,
      homeTeamScore: shown?.homeTeamScore ?? this.sent('homeTeamScore') ?? null,
    };
  }
}

keepBack(PlayModel, ({ isComplete }) => !isComplete, {
  label: null,
  metricLabel: null,
  calloutLabel: null,
  smallContextDetail: null,
  context: null,
  detail: null,
  value: null,
  points: null,
  awayTeamScore: null,
  homeTeamScore: null,
  display: Object.freeze({ hideScoreDisplay: true }),
  // What was known of the at-bat before its first pitch.
  additionalInfo: (info) =>
    info?.pitches && pick(info, ['strikezone', 'hotColdZoneMap', 'batSide', 'hasPitchTracking']),
  expandedInfo: null,
  metadata: null,
  // After the batter and the pitcher come those who scored.
  tertiaryPlayer: null,
  quaternaryPlayer: null,
  quinaryPlayer: null,
  tags: [],
  tagInfo: [],
  playGroupId: undefined,
  videoThumbnail: null,
  videoKey: null,
  videoUrl: null,
  hasExternalMedia: false,
  externalMedia: null,
  emojis: [],
  topComment: null,
  cardCount: 0,
});

keepBack(PlayModel, ({ isAhead }) => isAhead, {
  avatarSource: null,
  team: null,
  opponentTeam: null,
  primaryPlayer: null,
  secondaryPlayer: null,
});
