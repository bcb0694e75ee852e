/*
 * Fetches plays, singly or by play group, and sends what users and admins do to them: emojis,
 * crowd tags, votes, boosts and deletions. Each method is one request and keeps nothing, so a
 * caller updates its own copy of a play after a change. Failures reach the caller, except for
 * those of an emoji.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, OpaqueRecord, RefusableAnswer, SuccessAnswer } from '@/api/records/common';
import type { PlayRecord } from '@/api/records/content';
import type { GameKey } from '@/api/records/games';
import type { PlayPage } from '@/api/records/playPage';
import { mayFail } from '@/api/tools/mayFail';
import { pick } from '@/api/tools/pick';
import type { SportTypes } from '@/constants/SharedConstants';

interface PlayKey {
  playId: Id;
}

export class PlayDal extends DalBase {
  GetPlay = async ({ playId, type }: PlayKey & { type?: 'advanced' | 'basic' | 'embed' }) => {
    // `version` is fixed at 2, whatever `type` is asked for; the fields picked below belong to the
    // answer to that request.
    const body = await this.Get<PlayPage>(path`/plays/${playId}`, { params: { type, version: 2 } });
    return pick(
      body,
      'play',
      'advancedStats',
      'controlInfo',
      'pulse',
      'emojiUsages',
      'cardRaffle',
      'upsellPacks',
      'stadiumCacheKey',
    );
  };

  /**
   * Returns the whole answer, in which `info` may be missing, so callers have to check for it.
   */
  GetPlayExpandedInfoDetail = async ({ playId, type }: PlayKey & { type?: string }) =>
    this.Get<{ info?: { header: string; body: string } }>(path`/plays/${playId}/expandedinfo/detail`, {
      params: { type },
    });

  GetPlaysByPlayGroupId = async (
    args: GameKey & { playGroupId: Id; playerId?: Id | null; sortBy?: string },
  ) => {
    const { sortBy = 'sequence' } = args;
    // `sortBy` is added apart from the picked fields so that its default counts: a call without it
    // sends 'sequence', one with 'time' sends 'time'.
    const body = await this.Get<{ plays: PlayRecord[]; title?: string }>(path`/playgroup`, {
      params: { ...pick(args, 'playGroupId', 'gameId', 'sport', 'playerId'), sortBy },
    });
    return pick(body, 'plays', 'title');
  };

  GetHighlightSourceInfo = async ({ playId }: PlayKey) =>
    pick(await this.Get<{ info: OpaqueRecord }>(path`/plays/${playId}/highlightsource`), 'info');

  /** The reaction already shows; one that does not arrive is not worth an error. */
  AddEmojiToPlay = async (args: PlayKey & { emojiId: string; gameId?: Id; sport: SportTypes }) => {
    const { playId, emojiId, gameId, sport } = args;
    // Awaited but not returned: the promise resolves to nothing, so callers cannot learn from it
    // whether the emoji was stored.
    await mayFail(this.Post(path`/plays/${playId}/emojis/${emojiId}`, { data: { gameId, sport } }));
  };

  AddCrowdTags = async ({ playId, tagIds }: PlayKey & { tagIds: Id[] }) => {
    const body = await this.Put<SuccessAnswer>(path`/plays/${playId}/crowdtags`, { data: { tagIds } });
    return pick(body, 'success');
  };

  DownvoteCrowdTag = async ({ playId, tagId }: PlayKey & { tagId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/plays/${playId}/crowdtags/${tagId}/downvote`);
    // `message` is kept next to `success`, so that a caller can show the text that comes with a
    // refusal.
    return pick(body, 'success', 'message');
  };

  /** A member's own score of a fight's round. */
  UFCScoreVote = async ({ playId, teamId, score }: PlayKey & { teamId: Id; score: number }) =>
    this.Put<unknown>(path`/plays/${playId}/ufcscore/vote`, { data: { teamId, score } });

  AdminBoostPlay = async ({ playId }: PlayKey) =>
    (await this.Put<SuccessAnswer>(path`/plays/${playId}/adminboost`)).success;

  /**
   * Addresses the play as a whole; `DeletePlayVideo` differs only in its path ending. Both resolve
   * to the bare `success` value, which callers should test, as a resolved promise alone does not
   * mean true.
   */
  DeletePlay = async ({ playId }: PlayKey) =>
    (await this.Delete<SuccessAnswer>(path`/plays/${playId}/delete`)).success;

  DeletePlayVideo = async ({ playId }: PlayKey) =>
    (await this.Delete<SuccessAnswer>(path`/plays/${playId}/deletevideo`)).success;
}
