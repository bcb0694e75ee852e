/*
 * Holds the edits of a lineup as pure functions: each takes a draft and returns the next one,
 * leaving the given one untouched. Pressing a slot selects a player, and the next press or search
 * pick then completes a swap and clears the selection.
 */
import type { LineupPlayer } from '@/api/records/contests';
import { playerKeyOf } from '@/shared/contests/lineups';

export interface LineupDraft {
  /** In the order of the slots; the empty ones are at the end. */
  lineup: readonly LineupPlayer[];
  /** The first of a swap. */
  selectedPlayer: LineupPlayer | null;
}

/**
 * Goes by key, as two players may share an id.
 */
const isSame = (a: LineupPlayer, b: LineupPlayer | null) => b !== null && playerKeyOf(a) === playerKeyOf(b);

/** An `other` from outside the lineup takes the place of `selected`. */
function swap(lineup: LineupDraft['lineup'], selected: LineupPlayer, other: LineupPlayer): LineupDraft {
  // Prefers the lineup's own object, because the map below finds the second place by reference and
  // a copy would not match.
  const incoming = lineup.find((each) => isSame(each, other)) ?? other;
  const swapped = lineup.map((each) => {
    // Tested first, so swapping a player with himself keeps the lineup. In [a, b, c] with c
    // selected, a gives [c, b, a], while an outside d gives [a, b, d].
    if (isSame(each, selected)) return incoming;
    return each === incoming ? selected : each;
  });
  return { lineup: swapped, selectedPlayer: null };
}

export const removePlayer = ({ lineup, selectedPlayer }: LineupDraft, player: LineupPlayer): LineupDraft => ({
  lineup: lineup.filter((each) => !isSame(each, player)),
  selectedPlayer: isSame(player, selectedPlayer) ? null : selectedPlayer,
});

export const pressSlot = ({ lineup, selectedPlayer }: LineupDraft, player: LineupPlayer): LineupDraft =>
  selectedPlayer ? swap(lineup, selectedPlayer, player) : { lineup, selectedPlayer: player };

export function chooseFromSearch(draft: LineupDraft, player: LineupPlayer, lineupSize: number): LineupDraft {
  const { lineup, selectedPlayer } = draft;
  if (selectedPlayer) return swap(lineup, selectedPlayer, player);
  // Picking a player who is already in takes him out, even from a full lineup.
  if (lineup.some((each) => isSame(each, player))) return removePlayer(draft, player);
  return lineup.length >= lineupSize ? draft : { ...draft, lineup: [...lineup, player] };
}
