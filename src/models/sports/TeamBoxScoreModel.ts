/*
 * Models a team's box score line: the constructor fills gaps from the defaults, and the shown
 * stats come from the same `withFantasyPoints` that player lines use.
 */
import type { StatValueRecord, TeamBoxScoreRecord } from '@/api/records/content';
import { ContentModel, type ModelFields } from '@/models/base/ContentModel';
import { derived } from '@/models/base/derived';
import { LineDefaults, type ScoreField, withFantasyPoints } from './boxScoreLine';

const Defaults = Object.freeze({ ...LineDefaults, recordLabel: null, recordLabelColor: null });

export interface TeamBoxScoreModel
  extends ModelFields<TeamBoxScoreRecord, ScoreField | keyof typeof Defaults> {}

/** One team's line in one game. */
export class TeamBoxScoreModel extends ContentModel<TeamBoxScoreRecord> {
  constructor(record: TeamBoxScoreRecord) {
    super(record, Defaults);
    // Runs before the scores are assigned from the raw record, where `??` lets a 0 through.
    this.replaceEmpty();
    // 0 is a score.
    this.assign({ homeTeamScore: record.homeTeamScore ?? null, awayTeamScore: record.awayTeamScore ?? null });
  }

  @derived get statValueDisplays(): readonly StatValueRecord[] {
    return withFantasyPoints(this);
  }
}
