/*
 * Answers for the page of one play and for what people do there: tagging, voting tags down,
 * scoring a round and entering a raffle. A handler finds the play through the schedule and leaves
 * the work to the services that world.of gives, which hold the state. The page is put together
 * anew from them at each request.
 */
import type { Id, RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type { PlayPage } from '../../src/api/records/playPage';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import { showTalk } from '../comments/tellOfComment';
import { pulseOf } from '../games/crowd';
import { playGroupFields } from '../games/playGroups';
import { showPenalties } from '../games/showPenalties';
import { videoAddress } from '../games/simulator/newPlay';
import { ballparkOf } from '../games/simulator/sports/ballpark';
import { hasPacks } from '../packs/Reservations';
import { Reactions } from '../reactions/Reactions';
import { Seasons } from '../seasons/Seasons';
import type { Route } from '../server/Route';
import { tags } from '../tags/seedTags';
import type { World } from '../World';
import { advancedStatsOf } from './advancedStatsOf';
import { PlayTags } from './PlayTags';
import { Raffles } from './Raffles';
import { Scorecards } from './Scorecards';
import { withPictures } from './withPictures';

export function playPageRoutes(route: Route, world: World): void {
  const { schedule } = world;

  route('GET /plays/:playId', ({ params, viewer, request }): PlayPage => {
    const play = schedule.askedPlay(params.playId);
    const match = schedule.numbered(play.gameId);
    // This and the next two calls are made for their effect, not for an answer, so they come
    // before the page is put together.
    world.of(PlayTags).retag(play);
    showTalk(world, { entityType: ActivityEntities.Play, entityId: String(play.id) });
    showPenalties(world, [play]);
    // Made from the address by which the client came, so that the link leads back to this backend.
    // It is given out only for a play with a videoKey, without which the video route answers 404.
    const url = videoAddress(play.id, `${request.protocol}://${request.host}`);
    // In the play below, later fields win: those of the group replace the ones from withPictures,
    // and in UFC the scorecard takes the place of expandedInfo. For other sports the condition is
    // false, and spreading false adds nothing.
    return {
      play: {
        ...withPictures(match, play),
        ...playGroupFields(match, play),
        cardCount: world.of(Cards).countOf(match.game, ActivityEntities.Play, play.id),
        externalMedia: play.videoKey ? [{ label: 'Watch', url }] : [],
        ...(play.sport === SportTypes.UFC && { expandedInfo: world.of(Scorecards).shownTo(viewer, play) }),
      },
      emojiUsages: world.of(Reactions).usagesOf(viewer, 'playId', [play]),
      advancedStats: advancedStatsOf(match, play, world.of(Seasons).playersOn(match.game)),
      controlInfo: { canAddTagsForSport: tags.some(({ sport }) => sport === play.sport) },
      pulse: pulseOf(play),
      stadiumCacheKey: ballparkOf(match.game).stadiumCacheKey,
      upsellPacks: hasPacks(match),
      cardRaffle: world.of(Raffles).shownTo(viewer, play),
    };
  });

  route('PUT /plays/:playId/crowdtags', ({ account, params, body }): SuccessAnswer => {
    // A body without tagIds counts as an empty list.
    const { tagIds = [] } = body<{ tagIds: Id[] }>();
    world.of(PlayTags).add(account, schedule.askedPlay(params.playId), tagIds);
    return { success: true };
  });

  route('PUT /plays/:playId/crowdtags/:tagId/downvote', ({ account, params }): RefusableAnswer => {
    // Refused with an answer rather than an error, so that the client has a message to show. The
    // play is not even looked up.
    if (!account.user.flags.canAddTags) return { success: false, message: 'You may not downvote tags.' };
    return world.of(PlayTags).downvote(account, schedule.askedPlay(params.playId), Number(params.tagId));
  });

  route('PUT /plays/:playId/ufcscore/vote', ({ account, params, body }): SuccessAnswer => {
    // The type is only a promise about what the client sends. Number below turns '8' into 8, and a
    // missing value into NaN.
    const { teamId, score } = body<{ teamId: Id; score: number }>();
    world.of(Scorecards).vote(account, schedule.askedPlay(params.playId), Number(teamId), Number(score));
    return { success: true };
  });

  route(
    'POST /playraffle/:playId',
    ({ account, params, body }): RefusableAnswer & { userEntryCount?: number } => {
      // How many are allowed is for enter to say: 11, 0 or 1.5 come back with success false.
      const { numEntries } = body<{ numEntries: number }>();
      return world.of(Raffles).enter(account, schedule.askedPlay(params.playId), Number(numEntries));
    },
  );
}
