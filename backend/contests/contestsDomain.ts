/*
 * Gathers the routes of drafts, profiles, brackets and the battle royale, together with the live
 * feed of a contest, into one domain. The battle royale's routes are defined here and the others
 * are brought in. The live feed compares the nonce that a connection names with the contest's
 * present one, and then sends either the current figures or a request to refresh.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { BattleRoyaleEntryInfo } from '../../src/api/records/contests';
import { BattleRoyaleUserEntryTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import { found } from '../server/found';
import type { LiveType } from '../server/LiveType';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { BattleRoyale } from './BattleRoyale';
import { bracketRoutes } from './bracketRoutes';
import { Contests } from './Contests';
import { nonceOf, updateOf } from './contestRecords';
import { draftRoutes } from './draftRoutes';
import { userDraftRoutes } from './userDraftRoutes';

function battleRoyaleRoutes(route: Route, world: World): void {
  // The seed has one battle royale, so the id is only checked against it and the same object
  // serves each request.
  function asked(id: string) {
    found([seeded.battleRoyale], id, 'battle royale');
    return world.of(BattleRoyale);
  }

  route('GET /battleroyale/:id/entryinfo', ({ params, viewer }): { info: BattleRoyaleEntryInfo } => ({
    info: asked(params.id).infoOf(viewer),
  }));

  route('POST /battleroyale/:id/join', ({ params, body, account }): SuccessAnswer & { code?: string } => {
    const royale = asked(params.id);
    const { type, userEntryType, code = '' } = body<{ type: string; userEntryType: string; code: string }>();
    // Creating is decided before the entry type is looked at, and only this branch answers with a
    // code. Of the rest, a custom entry joins by its code, and others enter with null in place of
    // a quad.
    if (type === 'create') return { success: true, code: royale.createQuad(account) };
    if (userEntryType === BattleRoyaleUserEntryTypes.Custom) royale.joinQuad(account, code);
    else royale.enter(account, null);
    return { success: true };
  });
}

const live: LiveType<'PlayerRatingContest'> = {
  // The topic is the id of the contest that was found, not the text of the query.
  topic: (world, { query }) => world.of(Contests).asked(query.contestId).id,
  initialData(world, { query, account }) {
    const contest = world.of(Contests).asked(query.contestId);
    // The nonce holds the phase, so a page loaded as `12-open` no longer matches after the lock.
    // It is told to refresh, because a live update carries no lock or permission fields.
    const isCurrent = query.contestNonce === nonceOf(contest);
    return { data: isCurrent ? updateOf(world, contest, account ?? undefined) : { isRefresh: true } };
  },
};

export const contestsDomain: Domain = {
  routes: [draftRoutes, userDraftRoutes, bracketRoutes, battleRoyaleRoutes],
  live: { PlayerRatingContest: live },
};
