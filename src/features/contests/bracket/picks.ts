/*
 * Keeps the rules of picking winners, as functions that leave their input unchanged. `Picks` pairs
 * the rounds, with teams carried forward, and a map from matchup id to the picked entity id.
 * `pickWinner` keeps the two in step; the other functions read from them who is picked, whether a
 * round or bracket is complete, who wins it and what an empty slot says.
 */
import type {
  BracketEntity,
  BracketMatchupRecord,
  BracketRoundRecord,
  BracketSelections,
} from '@/api/records/contests';
import { isSameId } from '@/core/tools/isSameId';

export type Side = 'away' | 'home';
export const sides = ['away', 'home'] as const;

export interface Picks {
  /** With the picks carried forward into their slots. */
  rounds: readonly BracketRoundRecord[];
  /**
   * A missing entry and a null one both mean no pick; null is what a cleared pick leaves behind.
   */
  selections: BracketSelections;
}

export const slotOf = (matchup: BracketMatchupRecord, side: Side) => ({
  id: matchup[`${side}EntityId`] ?? null,
  entity: matchup[`${side}Entity`] ?? null,
  seed: matchup[`${side}EntitySeed`] ?? null,
});

const withSlot = (matchup: BracketMatchupRecord, side: Side, slot: ReturnType<typeof slotOf>) => ({
  ...matchup,
  [`${side}EntityId`]: slot.id,
  [`${side}Entity`]: slot.entity,
  [`${side}EntitySeed`]: slot.seed,
});

const emptySlot = { id: null, entity: null, seed: null };

/** An empty slot holds nobody. */
export const sideOf = (matchup: BracketMatchupRecord, entityId: BracketMatchupRecord['winnerEntityId']) =>
  entityId ? sides.find((side) => isSameId(slotOf(matchup, side).id, entityId)) : undefined;

/**
 * A pick counts only while its entity stands in one of the two slots; otherwise there is no side.
 */
export const pickedSideOf = (matchup: BracketMatchupRecord, selections: BracketSelections) =>
  sideOf(matchup, selections[matchup.id]);

/** The winner goes on one round. The loser leaves all later rounds, and its matchups there lose their picks. */
export function pickWinner(picks: Picks, matchup: BracketMatchupRecord, side: Side): Picks {
  // The same object goes back, so observers of the reference see no change.
  if (pickedSideOf(matchup, picks.selections) === side) return picks;
  const winner = slotOf(matchup, side);
  const loser = slotOf(matchup, side === 'away' ? 'home' : 'away');
  const selections = { ...picks.selections, [matchup.id]: winner.id };

  // Runs on each matchup of the later rounds. If b replaces a in matchup 4, its parent 2 swaps a
  // for b and loses a pick of a, and a final that held a gets an empty slot.
  const carryInto = (later: BracketMatchupRecord) => {
    // An empty loser slot matches nobody, so nothing is cleared.
    const lostSide = sideOf(later, loser.id);
    if (lostSide) selections[later.id] = null;
    // Clearing comes before the winner is put in: the loser may hold the very slot that the winner
    // takes, and the other order would wipe the winner.
    const cleared = lostSide ? withSlot(later, lostSide, emptySlot) : later;
    if (later.id !== matchup.parentMatchupId) return cleared;
    return withSlot(cleared, later.awayChildMatchupId === matchup.id ? 'away' : 'home', winner);
  };
  // This round and earlier ones are passed on as the same objects.
  const rounds = picks.rounds.map((round) =>
    round.round > matchup.roundSequence ? { ...round, matchups: round.matchups.map(carryInto) } : round,
  );
  return { rounds, selections };
}

/**
 * Each pick must stand in its matchup. An index outside the rounds is not complete.
 */
export const isRoundComplete = ({ rounds, selections }: Picks, index: number) =>
  rounds[index]?.matchups.every((matchup) => pickedSideOf(matchup, selections)) ?? false;

/**
 * Looks only for the presence of a pick, not whether its entity is in a slot.
 */
export const isComplete = ({ rounds, selections }: Picks) =>
  rounds.every(({ matchups }) => matchups.every(({ id }) => selections[id]));

export function championOf(picks: Picks): BracketEntity | null {
  // The final is the first matchup of the last round.
  const final = picks.rounds.at(-1)?.matchups[0];
  if (!final || !isComplete(picks)) return null;
  const side = pickedSideOf(final, picks.selections);
  // An entity already recorded as selected on the final goes before the one in the picked slot.
  return final.selectedEntity ?? (side ? slotOf(final, side).entity : null);
}

/** What an empty slot of the round at `index` says. */
export function placeholderOf({ rounds }: Picks, index: number, matchup: BracketMatchupRecord, side: Side) {
  // The matchup one round earlier that fills this slot. The first round has none and ends at TBD.
  const feeder = rounds[index - 1]?.matchups.find(({ id }) => id === matchup[`${side}ChildMatchupId`]);
  const entities = [feeder?.awayEntity, feeder?.homeEntity];
  // A reseeded round names no feeder. Two unknown teams give plain TBD, not a winner of TBD/TBD.
  if (rounds[index].isReseeded || !entities.some(Boolean)) return 'TBD';
  return `Winner of ${entities.map((entity) => entity?.key ?? 'TBD').join('/')}`;
}
