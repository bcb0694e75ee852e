import type { PlayerBoxScoreRecord, StatValueRecord } from '@/api/records/content';
import { FantasyStatsKey, SportToStatTypes } from '@/constants/SharedConstants';
import { SportConstants } from '@/constants/sports/SportConstants';
import { StatsStore } from '@/core/stores/StatsStore';
import { ContentDefaults } from '@/models/base/ContentModel';

// What the lines of players and of teams have in common.

export const LineDefaults = Object.freeze({
  ...ContentDefaults,
  dateTime: null,
  playTagInfos: Object.freeze([]),
  performanceTagInfos: Object.freeze([]),
  emojiId: null,
  topStats: null,
  homeTeamId: null,
  awayTeamId: null,
  detail: null,
  statValues: Object.freeze([]),
  label: null,
  labelColor: null,
  impressionCount: 0,
  fantasyStats: null,
});

/** Null when missing, but not when 0. */
export type ScoreField = 'homeTeamScore' | 'awayTeamScore';

type Line = Pick<PlayerBoxScoreRecord, 'sport' | 'statValues' | 'fantasyStats' | 'didNotPlay'>;

/** The stats to show: for who has played, with the points in the user's fantasy scoring system. */
export function withFantasyPoints(line: Line): readonly StatValueRecord[] {
  const { sport, fantasyStats, didNotPlay } = line;
  const statValues = line.statValues ?? [];
  const points = fantasyStats?.[StatsStore.GetFantasyScoringForSport(sport)];
  if (didNotPlay || typeof points !== 'number') return statValues;
  const family = SportConstants.SportTransform[sport] ?? sport;
  const type = SportToStatTypes[family]?.FantasyStats ?? FantasyStatsKey;
  return [...statValues, { type, value: points, label: 'fps' }];
}
