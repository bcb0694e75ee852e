/*
 * Holds one playoff tree together with each person's picks, and turns both into the records that
 * clients draw. Picks are filled in series by series, where the sides of a later series are the
 * winners picked in the series that feed it. Entries, selections and rounds are then worked out
 * from those stored picks on each call. The list of series must run from the first round to the
 * final, because both filling and finding the champion rely on that order.
 */
import { groupBy, sumBy } from 'es-toolkit';
import type {
  BracketEntryInfo,
  BracketMatchupRecord,
  BracketRecord,
  BracketRoundRecord,
  BracketSelections,
} from '../../src/api/records/contests';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { type Entrant, type Series, winsOf } from '../seasons/playoffsOf';
import { Refusal } from '../server/Refusal';

/**
 * Iteration follows the order of insertion, which entryOf uses to find the champion.
 */
type Picks = Map<Series, Entrant | undefined>;

/**
 * Counted back from the last round: with three rounds, the first has index 0 and gets entry 3 - 1
 * - 0 = 2, Quarterfinals.
 */
const labelsFromLast = ['Final', 'Semifinals', 'Quarterfinals'];
/** The crowd is counted, and has no picks. */
const crowdSize = 1480;

const idOf = ({ number }: Series) => number + 1;
/**
 * Rounds count from 0, so a right pick is worth 10, then 20, then 40 points.
 */
const pointsOf = ({ round }: Series) => 10 * 2 ** round;
/** A pick that did not come true is named in little room. */
const missOf = (pick?: Entrant) => pick && { ...pick.team, displayName: pick.team.shortName };

/** The series that lead to the away side and to the home side. */
function feedersOf({ feeders, away }: Series): Series[] {
  // The feeders are swapped when the second one produced the away side. The check on away comes
  // first because an undecided feeder has an undefined winner, which would otherwise equal a
  // missing away side.
  return away && feeders[1]?.winner === away ? feeders.toReversed() : feeders;
}

/** Away and home, had the picks come true. */
const pickedSides = (series: Series, picks?: Picks) =>
  series.feeders.length > 0
    ? feedersOf(series).map((feeder) => picks?.get(feeder))
    : [series.away, series.home];

/** Playoffs, and who people think will win each series. */
export class Bracket {
  readonly id: number;
  private readonly name: string;
  private readonly series: readonly Series[];
  private readonly startsAt: number;
  private readonly entries = new Map<Account | undefined, Picks>();

  constructor(id: number, name: string, series: readonly Series[], startsAt: number) {
    this.id = id;
    this.name = name;
    this.series = series;
    this.startsAt = startsAt;
  }

  get record(): BracketRecord {
    return {
      id: this.id,
      name: this.name,
      isLocked: this.startsAt <= Date.now(),
      startsAt: new Date(this.startsAt).toISOString(),
      numEntries: crowdSize + this.entries.size,
      entityType: ActivityEntities.Team,
    };
  }

  save(account: Account, selections: BracketSelections): void {
    if (this.record.isLocked) throw new Refusal(400, 'This bracket is closed.');
    // A selection counts if it names one of the two sides that the earlier picks produced. A
    // missing one becomes NaN or 0, matches no team by NaN, and makes fill refuse the whole entry.
    this.fill(account, (sides, series) =>
      sides.find((side) => side?.team.id === Number(selections[idOf(series)])),
    );
  }

  fill(
    account: Account,
    choose: (sides: (Entrant | undefined)[], series: Series) => Entrant | undefined,
  ): void {
    // Picks gather in a new map that is stored after the last series, so a refusal halfway leaves
    // the earlier entry as it was.
    const picks: Picks = new Map();
    // Feeders must come before the series they lead to, or their picks would not be there yet and
    // the sides would be undefined.
    for (const series of this.series) {
      const pick = choose(pickedSides(series, picks), series);
      if (!pick) throw new Refusal(400, 'Pick a winner in every matchup.');
      picks.set(series, pick);
    }
    this.entries.set(account, picks);
  }

  entryOf(account: Account | undefined): BracketEntryInfo | null {
    const picks = this.entries.get(account);
    if (!picks) return null;
    // Entrants are compared by identity. An undecided series cannot count as right, since fill
    // stores no undefined pick. Two right picks in round 0 and one in round 1 score 10 + 10 + 20 =
    // 40.
    const right = this.series.filter((series) => series.winner === picks.get(series));
    const scoreInfos = [
      { label: 'pts', value: sumBy(right, pointsOf) },
      { label: 'right', value: `${right.length}/${this.series.length}` },
    ];
    return {
      winnerEntity: [...picks.values()].at(-1)?.team,
      scoreInfos: this.record.isLocked ? scoreInfos : [],
    };
  }

  selectionsOf(account: Account | undefined): BracketSelections {
    const picks = [...(this.entries.get(account) ?? [])];
    return Object.fromEntries(picks.map(([series, pick]) => [idOf(series), pick?.team.id ?? null]));
  }

  roundsOf(account: Account | undefined): BracketRoundRecord[] {
    // Integer keys of an object are listed in ascending order, so the rounds come out from first
    // to last.
    return Object.values(groupBy(this.series, ({ round }) => round)).map((round, index, all) => ({
      round: index + 1,
      label: labelsFromLast[all.length - 1 - index],
      description: `${pointsOf(round[0])} points for each right pick`,
      matchups: round.map((series) => this.matchupOf(series, this.entries.get(account))),
    }));
  }

  /** While it is open the picks fill the later rounds; after that they stand beside what happened. */
  private matchupOf(series: Series, picks: Picks | undefined): BracketMatchupRecord {
    const picked = pickedSides(series, picks);
    // Once locked, the real sides are shown, while picked is still needed below to tell where the
    // person went wrong.
    const [away, home] = this.record.isLocked ? [series.away, series.home] : picked;
    // The first round has no feeders, so both ids are undefined there.
    const [awayChildMatchupId, homeChildMatchupId] = feedersOf(series).map(idOf);
    const parent = this.series.find(({ feeders }) => feeders.includes(series));
    const { winner } = series;
    const pick = picks?.get(series);
    // Results are added when the series has a winner. The user fields are null where pick and
    // outcome agree, and carry the picked team, under its short name, where they differ.
    return {
      ...{ id: idOf(series), roundSequence: series.round + 1, awayChildMatchupId, homeChildMatchupId },
      parentMatchupId: parent && idOf(parent),
      preLabel: series.round === 0 && series.home?.seed === 1 ? series.home.conference : undefined,
      ...{
        awayEntityId: away?.team.id ?? null,
        awayEntity: away?.team ?? null,
        awayEntitySeed: away?.seed ?? null,
      },
      ...{
        homeEntityId: home?.team.id ?? null,
        homeEntity: home?.team ?? null,
        homeEntitySeed: home?.seed ?? null,
      },
      ...(winner && {
        winnerEntityId: winner.team.id,
        awayEntityScore: winsOf(series, away),
        homeEntityScore: winsOf(series, home),
        userAwayEntity: picked[0] === away ? null : missOf(picked[0]),
        userHomeEntity: picked[1] === home ? null : missOf(picked[1]),
        userResultInfo: pick && { isWin: pick === winner },
        selectedEntity: pick === winner ? null : missOf(pick),
      }),
    };
  }
}
