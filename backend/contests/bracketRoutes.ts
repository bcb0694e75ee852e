/*
 * Sets up two brackets, one that can still be filled in and one already played, and serves them
 * over three routes. Reading gives a short summary or the full rounds with the viewer's own picks;
 * posting replaces those picks as a whole. The routes hold no rules themselves: locking,
 * completeness and scoring are left to Bracket, whose refusals pass straight through.
 */
import { minBy } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type {
  BracketEntity,
  BracketEntryInfo,
  BracketRecord,
  BracketRoundRecord,
  BracketSelections,
} from '../../src/api/records/contests';
import { leagueOf } from '../seasons/leagues';
import { playoffsOf } from '../seasons/playoffsOf';
import { Seasons } from '../seasons/Seasons';
import { seeded } from '../seeded';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Bracket } from './Bracket';

/** The playoffs as today's table would have them, and last season's, in which mara trusted the seeds. */
class Brackets {
  readonly all: readonly Bracket[];

  constructor(world: World) {
    const { sport, brackets } = seeded;
    const seasons = world.of(Seasons);
    const [year, lastYear] = seasons.years;
    const coming = playoffsOf(leagueOf(sport), seasons.table({ sport }));
    const played = seasons.playoffs({ sport, season: lastYear });
    // The start is counted from the moment this object is built, so the bracket takes picks for 80
    // hours after that and then locks.
    const open = new Bracket(brackets.open, `${year} ${sport} Playoffs`, coming, Date.now() + 80 * 3_600_000);
    // The start is midnight UTC on 1 January of that season's year. Once that has passed the
    // bracket counts as locked, which makes its results and scores visible.
    const locked = new Bracket(
      brackets.locked,
      `${lastYear} ${sport} Playoffs`,
      played,
      Date.UTC(lastYear, 0),
    );
    const mara = world.accounts.get(seeded.users.mara);
    // Uses fill directly because save refuses a locked bracket. The lowest seed number wins each
    // series, a side without a seed counts as the worst, and between equal seeds the first, the
    // away side, is taken.
    if (mara) locked.fill(mara, (sides) => minBy(sides, (side) => side?.seed ?? Infinity));
    this.all = [open, locked];
  }
}

interface Summary {
  bracket: BracketRecord;
  incompleteButtonText: string;
  buttonSubtext: string;
  bracketEntryInfo: BracketEntryInfo | null;
}

interface Matchups {
  structuredBracket: BracketRoundRecord[];
  userSelectionsMap: BracketSelections;
  confirmationText?: string;
}

export function bracketRoutes(route: Route, world: World): void {
  const asked = (id: string) => found(world.of(Brackets).all, id, 'bracket');

  route('GET /brackets/:id', ({ params, viewer }): Summary => {
    const { record } = asked(params.id);
    return {
      bracket: record,
      incompleteButtonText: record.isLocked ? 'View the bracket' : 'Fill your bracket',
      buttonSubtext: record.name,
      bracketEntryInfo: asked(params.id).entryOf(viewer),
    };
  });

  route('GET /brackets/:id/matchups', ({ params, viewer }): Matchups => {
    const bracket = asked(params.id);
    // A viewer without an entry gets empty selections and no confirmation text, since there is
    // nothing to replace.
    return {
      structuredBracket: bracket.roundsOf(viewer),
      userSelectionsMap: bracket.selectionsOf(viewer),
      confirmationText: bracket.entryOf(viewer) ? 'This replaces your earlier picks.' : undefined,
    };
  });

  route(
    'POST /brackets/:id/selections',
    ({ params, body, account }): SuccessAnswer & { message: string; winnerEntity?: BracketEntity } => {
      const bracket = asked(params.id);
      // A body without a map is treated as an empty one, so an open bracket answers with the
      // refusal about missing picks instead of failing on undefined.
      bracket.save(account, body<{ selectionsMap: BracketSelections }>().selectionsMap ?? {});
      // Read after saving, so the winner returned is the one from the new picks.
      return {
        success: true,
        message: 'Bracket saved',
        winnerEntity: bracket.entryOf(account)?.winnerEntity,
      };
    },
  );
}
