import type { Timestamp } from '@/api/records/common';
import type { PlayRecord } from '@/api/records/content';
import type { PitchRecord } from '@/api/records/playDetails';
import { SportTypes } from '@/constants/SharedConstants';
import { SportConstants } from '@/constants/sports/SportConstants';
import { StringTools } from '@/core/tools/StringTools';
import { ContentDefaults, ContentModel, type ModelFields } from '@/models/base/ContentModel';
import { derived } from '@/models/base/derived';
import { GameStore } from './GameStore';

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
 * One play of a game. For who follows a baseball game with a delay, an at-bat that has ended in the meantime
 * still runs: with the pitches, the score and the count of the instant that is shown.
 */
export class PlayModel extends ContentModel<PlayRecord> {
  constructor(record: PlayRecord) {
    super(record, Defaults);
  }

  /** The instant of the game that the user is shown; null when it is the present. */
  @derived get gameSlowmodeTimestamp(): Timestamp | null {
    const game = this.gameId ? GameStore.GetGame({ sport: this.sport, gameId: this.gameId }) : null;
    return game?.isSlowmode ? game.slowmodeTimestamp : null;
  }

  /** While it is false, nothing may tell how the play ended. */
  @derived get isComplete(): boolean {
    const shownInstant = this.gameSlowmodeTimestamp;
    if (this.sport !== SportTypes.MLB || !shownInstant) return true;
    const completedAt = this.additionalInfo?.completeTimestamp;
    return Boolean(completedAt && isBefore(completedAt, shownInstant));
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
    const pitches = [...(this.additionalInfo?.pitches ?? [])].reverse();
    return {
      pitches: shownInstant
        ? pitches.filter(({ timestamp }) => !timestamp || isBefore(timestamp, shownInstant))
        : pitches,
    };
  }

  GetDisplayLabel(isMetric: boolean): string | null {
    if (this.isComplete || SportConstants.SportTransform[this.sport] !== SportTypes.Baseball) {
      return (isMetric && this.metricLabel) || this.label;
    }
    const { balls, strikes } = this.mlbInfo.pitches[0]?.count ?? { balls: 0, strikes: 0 };
    const ballsWord = StringTools.Pluralize({ count: balls, label: 'ball' });
    const strikesWord = StringTools.Pluralize({ count: strikes, label: 'strike' });
    return `${balls} ${ballsWord}, ${strikes} ${strikesWord}`;
  }

  private shownScore(): Pick<PlayModel, 'awayTeamScore' | 'homeTeamScore'> {
    const shownInstant = this.gameSlowmodeTimestamp;
    if (this.isComplete || !shownInstant) return this;
    const earlier = this.additionalInfo?.previousScores ?? [];
    return earlier.find(({ timestamp }) => isBefore(timestamp, shownInstant)) ?? this;
  }
}
