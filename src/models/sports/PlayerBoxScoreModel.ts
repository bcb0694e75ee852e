/*
 * Models a player's box score line on top of `ContentModel`. The constructor fills gaps from the
 * defaults, the getters derive the lists of stats to show, and `keepBack` hides the game's result
 * while the game is seen late.
 */
import type { PlayerBoxScoreRecord, StatValueRecord } from '@/api/records/content';
import { ContentModel, type ModelFields } from '@/models/base/ContentModel';
import { derived } from '@/models/base/derived';
import { keepBack } from '@/models/base/RecordModel';
import { LineDefaults, type ScoreField, withFantasyPoints } from './boxScoreLine';
import { GameStore } from './GameStore';

const Defaults = Object.freeze({
  ...LineDefaults,
  didNotPlay: null,
  advancedStatValues: Object.freeze([]),
  injuryDisplay: null,
  additionalLabel: null,
  display: null,
  cardCount: 0,
  bubbleRank: null,
  gameResultLabel: null,
});

/**
 * Merges with the class below to give it the types of its fields, so a key added to `Defaults` is
 * typed here by itself.
 */
export interface PlayerBoxScoreModel
  extends ModelFields<PlayerBoxScoreRecord, ScoreField | keyof typeof Defaults> {}

/** One player's line in one game. */
export class PlayerBoxScoreModel extends ContentModel<PlayerBoxScoreRecord> {
  constructor(record: PlayerBoxScoreRecord) {
    super(record, Defaults);
    // Stays ahead of the scores, which are then set straight from the record: `??` replaces only
    // null and undefined there.
    this.replaceEmpty();
    // 0 is a score.
    this.assign({ homeTeamScore: record.homeTeamScore ?? null, awayTeamScore: record.awayTeamScore ?? null });
  }

  @derived get statValueDisplays(): readonly StatValueRecord[] {
    return withFantasyPoints(this);
  }

  /**
   * An update can set the list to null after the constructor has run, hence the fallback.
   */
  @derived get advancedStatValueDisplays(): readonly StatValueRecord[] {
    return this.advancedStatValues ?? [];
  }
}

keepBack(PlayerBoxScoreModel, (line) => GameStore.GetIsDelayed(line), { gameResultLabel: null });
