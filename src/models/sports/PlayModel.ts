import { compact, mapValues, maxBy, pick } from 'es-toolkit';
import { action, reaction } from 'mobx';
import type { Timestamp } from '@/api/records/common';
import type { EmojiCountRecord, PlayRecord } from '@/api/records/content';
import type { PitchRecord, RoundVotes } from '@/api/records/playDetails';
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

export interface PlayModel extends ModelFields<PlayRecord, keyof typeof Defaults> {}

/** Something that the server has said of a play, and since when it is so. */
interface Change {
  since: Timestamp;
  /** Applies it, or takes it back: the delay may grow. */
  turn(): void;
}

const NoChanges: readonly Change[] = Object.freeze([]);

/**
 * One play of a game. To who follows the game with a delay it tells nothing before its time: a change waits until the
 * instant that is shown has come to it. What a play was like before the first record of it nobody knows, so one that had
 * changed by then keeps back all that may have been different. Only an at-bat brings its course along: it still runs,
 * with the pitches, the score and the count of that instant.
 */
export class PlayModel extends ContentModel<PlayRecord> {
  /** As far back as a delay can reach, oldest first: those that are told, and then those to come. */
  private changes = NoChanges;
  private numTold = 0;

  constructor(record: PlayRecord) {
    super(record, Defaults);
  }

  /** The instant of the game that the user is shown; null when it is the present. */
  @derived get gameSlowmodeTimestamp(): Timestamp | null {
    return GameStore.GetShownInstant(this);
  }

  /** While it is false, the play keeps back how it ended. */
  get isComplete(): boolean {
    return this.progress === 'told';
  }

  /** It would tell what happens next. */
  @derived get isTopCommentAhead(): boolean {
    return !this.isComplete || !this.isReached(this.sent('topComment')?.createdAt);
  }

  /** Nothing is known of it at the instant that is shown. */
  get isAhead(): boolean {
    return this.progress === 'ahead';
  }

  /** The user is still shown what it was before its last change. */
  private get isBehind(): boolean {
    return this.numTold < this.changes.length;
  }

  /** Of thousands of plays none costs anything for this while there is no delay. */
  get progress() {
    return SlowmodeStore.HasDelays ? this.progressAtShownInstant : 'told';
  }

  @derived private get progressAtShownInstant(): 'ahead' | 'unknown' | 'running' | 'told' {
    const { gameSlowmodeTimestamp, kivoCreatedAt, updatedAt, sport } = this;
    if (!gameSlowmodeTimestamp) return 'told';
    if (!this.isReached(kivoCreatedAt)) return 'ahead';
    const { completeTimestamp, pitches } = this.sent('additionalInfo') ?? {};
    const isRunning = pitches && !(completeTimestamp && this.isReached(completeTimestamp));
    const changedAt = updatedAt ?? completeTimestamp;
    // A play without either is taken as it is, but MLB tells the end of every at-bat.
    const isTold = changedAt ? this.isReached(changedAt) : !isRunning || sport !== SportTypes.MLB;
    if (isTold) return 'told';
    return isRunning ? 'running' : 'unknown';
  }

  /** Merges a newer record, when its time has come. */
  override update(record: Partial<PlayRecord>) {
    this.Tell(() => super.update(record), record.updatedAt);
  }

  override SetEmojiCount(count: EmojiCountRecord) {
    this.Tell(() => super.SetEmojiCount(count));
  }

  /** How fans score a round. */
  UpdateRoundVotes(votes: RoundVotes) {
    this.Tell(() => super.update({ expandedInfo: { ...this.sent('expandedInfo'), ...votes } }));
  }

  @derived get slowmodeAwayTeamScore(): number | null {
    return this.shownScore().awayTeamScore ?? null;
  }

  @derived get slowmodeHomeTeamScore(): number | null {
    return this.shownScore().homeTeamScore ?? null;
  }

  /** The pitches that may be shown, latest first. */
  @derived get mlbInfo(): { pitches: PitchRecord[] } {
    const pitches = this.sent('additionalInfo')?.pitches ?? [];
    return { pitches: pitches.filter(({ timestamp }) => this.isReached(timestamp)).reverse() };
  }

  GetDisplayLabel(isMetric: boolean): string | null {
    if (this.isComplete) return (isMetric && this.metricLabel) || this.label;
    if (this.progress !== 'running') return 'Slowmode';
    const { balls, strikes } = this.mlbInfo.pitches[0]?.count ?? { balls: 0, strikes: 0 };
    const ballsWord = StringTools.Pluralize({ count: balls, label: 'ball' });
    const strikesWord = StringTools.Pluralize({ count: strikes, label: 'strike' });
    return `${balls} ${ballsWord}, ${strikes} ${strikesWord}`;
  }

  private isReached(time?: Timestamp | null) {
    return !time || !GameStore.GetIsAhead(this, time);
  }

  /** Applies what is true of the play since then, in its time. What has none waits for what was said before it. */
  @action Tell(apply: () => void, since?: Timestamp) {
    if (!this.isBehind && !this.isNews(since)) return apply();
    const latest = this.changes.at(-1)?.since;
    const inOrder = maxBy(compact([latest, since]), Date.parse) as Timestamp;
    this.changes = [...this.changes, { turn: apply, since: inOrder }];
    this.keepStep();
    if (!latest) this.followInstant();
  }

  /** Of all that a page loads again little is new, and still less of it could be untold. */
  private isNews(since?: Timestamp) {
    if (!since || !this.isWithinReach(since)) return false;
    return !(Date.parse(since) <= Date.parse(this.sent('updatedAt') ?? ''));
  }

  private isWithinReach(since: Timestamp) {
    return GameStore.GetIsDelayed(this) && SlowmodeStore.GetIsWithinReach(since);
  }

  /** The instant moves on every second, and is gone with the delay. */
  private followInstant() {
    const stop = reaction(
      () => this.gameSlowmodeTimestamp,
      () => {
        this.keepStep();
        if (this.changes.length === 0) stop();
      },
    );
  }

  /** Goes on to the instant that is shown, or back to it, and forgets what no delay can reach. */
  @action private keepStep() {
    const { changes } = this;
    while (this.numTold > 0 && !this.isReached(changes[this.numTold - 1].since)) {
      this.turn(changes[--this.numTold]);
    }
    while (this.isBehind && this.isReached(changes[this.numTold].since)) this.turn(changes[this.numTold++]);
    const told = changes.slice(0, this.numTold).filter(({ since }) => this.isWithinReach(since));
    this.changes = [...told, ...changes.slice(this.numTold)];
    this.numTold = told.length;
  }

  private turn(change: Change) {
    const before = this.toRecord();
    change.turn();
    change.turn = () => super.update({ ...mapValues(this.toRecord(), () => undefined), ...before });
  }

  private shownScore(): Pick<PlayRecord, 'awayTeamScore' | 'homeTeamScore'> {
    if (this.progress !== 'running') return this;
    const earlier = this.sent('additionalInfo')?.previousScores?.find(({ timestamp }) =>
      this.isReached(timestamp),
    );
    return (
      earlier ?? { awayTeamScore: this.sent('awayTeamScore'), homeTeamScore: this.sent('homeTeamScore') }
    );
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
  cardCount: 0,
});

keepBack(PlayModel, ({ progress }) => progress === 'ahead' || progress === 'unknown', {
  avatarSource: null,
  team: null,
  opponentTeam: null,
  primaryPlayer: null,
  secondaryPlayer: null,
});

keepBack(PlayModel, (play) => SlowmodeStore.HasDelays && play.isTopCommentAhead, { topComment: null });
