/*
 * Merges a live update into an entry and returns a new entry, leaving the one passed in unchanged.
 */
import type { ContestEntryInfo, ContestUpdate } from '@/api/records/contests';

/** What a live message leaves out stays as it is. */
export function withUpdate({ info, lineup }: ContestEntryInfo, update: ContestUpdate): ContestEntryInfo {
  // The default covers undefined only, so a null nonce gets through. A valueMap replaces all
  // values: players it does not name get null.
  const { nonce = info.nonce, commentCount, rankDisplayInfos, valueMap } = update;
  return {
    info: {
      ...info,
      nonce,
      commentCount: commentCount ?? info.commentCount,
      rankDisplayInfos: rankDisplayInfos ?? info.rankDisplayInfos,
    },
    lineup: valueMap
      ? lineup.map((player) => ({ ...player, value: valueMap[`${player.sport}_${player.playerId}`] || null }))
      : lineup,
  };
}
