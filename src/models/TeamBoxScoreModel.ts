/*
 * Models a team's box score: construction puts in line, label and score defaults once the base
 * class has taken the record, and the displayed stat values are derived from the model itself.
 */
import type { StatValueRecord, TeamBoxScoreRecord } from '@/api/records/content';
import { LineDefaults, type LineField, ScoreDefaults, withFantasyPoints } from './boxScoreLine';
import { ContentModel, type ModelFields } from './ContentModel';
import { derived } from './derived';

/**
 * Frozen, because every instance is given this same object.
 */
const Defaults = Object.freeze({ recordLabel: null, recordLabelColor: null });

export interface TeamBoxScoreModel
  extends ModelFields<TeamBoxScoreRecord, LineField | keyof typeof Defaults> {}

/** One team's line in one game. */
export class TeamBoxScoreModel extends ContentModel<TeamBoxScoreRecord> {
  constructor(record: TeamBoxScoreRecord) {
    super(record);
    this.fillEmpty(LineDefaults);
    this.fillEmpty(Defaults);
    this.fillMissing(ScoreDefaults);
  }

  @derived get statValueDisplays(): StatValueRecord[] {
    return withFantasyPoints(this);
  }
}
