import { chunk, isNotNil, sortBy, uniq } from 'es-toolkit';
import type { StandingsBracketEntry, StandingsBracketRecord } from '@/api/records/standings';

export interface Round {
  id: string;
  round: number;
  label: string;
  entries: StandingsBracketEntry[];
}

export function roundsOf(bracket: StandingsBracketRecord): Round[] {
  const rounds = Object.entries(bracket.rounds ?? {}).map(([key, entries]) => ({
    id: `round_${key}`,
    round: Number(key),
    label: bracket.roundLabels?.[key] || `Round ${key}`,
    entries,
  }));
  return sortBy(rounds, ['round']);
}

/** Matchups stand in pairs, unless each of the round leads to a place of its own. */
export function groupsOf(entries: readonly StandingsBracketEntry[]) {
  const next = entries.map((entry) => entry.nextStandingsBracketEntryId).filter(isNotNil);
  const isSingle = uniq(next).length === next.length;
  return { isSingle, groups: chunk(sortBy(entries, ['position']), isSingle ? 1 : 2) };
}

export const hasWinner = (entry?: StandingsBracketEntry) => isNotNil(entry?.additionalInfo?.winningTeamId);

/** Of a last round. One with a game for third place as well names none. */
export function championOf(entries: readonly StandingsBracketEntry[]) {
  if (entries.length !== 1 || !hasWinner(entries[0])) return undefined;
  const [{ homeTeam, awayTeam, additionalInfo }] = entries;
  return homeTeam?.id === additionalInfo?.winningTeamId ? homeTeam : awayTeam;
}
