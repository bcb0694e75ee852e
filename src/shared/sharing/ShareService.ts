/*
 * Turns things of the app into links, adds the caller's picture where there is one, and opens the
 * share drawer with the result. Small builders say how an action's arguments become link
 * parameters, `pictured` joins the picture to the link, and `action` checks the required arguments
 * before `share` does the rest. `share` describes the thing, waits for the drawer to close and
 * then has the server count it. A missing required argument rejects the caller's promise, while a
 * failure in describing the thing or in the drawer is only logged.
 */
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import {
  ActivityEntities,
  type PlayerRatingContestTypes,
  type SportTypes,
} from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { invariant } from '@/core/tools/invariant';
import type { LinkParams } from '@/navigation/links/RoutingTools';
import { NestedRoutingTypes, RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';

interface Pictured {
  screenshotInfo?: ScreenshotInfo | null;
}

interface Shared extends Pictured {
  /**
   * Without it the drawer still opens, but nothing is counted.
   */
  entityType?: ActivityEntities;
  url: string | null;
}

/** A record or its model. */
interface Item {
  id: Id;
  sport?: SportTypes | null;
}

interface InSeason {
  sport: SportTypes;
  season?: Season | null;
}

/**
 * The link leads to the thing and names the comment within it. Comment 55 under play 7 in group 4
 * becomes a link to play 7 with section 4 and `nestedId` 55.
 */
interface CommentLink {
  comment: { id: Id };
  /** The kind of what the comment stands under, whose id is `entityId`. */
  type: RoutingTypes;
  entityId: Id;
  sport?: SportTypes | null;
  groupId: Id;
}

/** A kind of thing that links and the server call by the same name. */
type Kind = keyof typeof ActivityEntities & keyof typeof RoutingTypes;

/** Closing the drawer counts as a share, whatever was done in it. */
async function share(describe: () => Shared): Promise<void> {
  try {
    // Called inside the `try`, so a record that is missing when its fields are read ends in the
    // log, with no drawer.
    const shared = describe();
    // A picture without a link has failed.
    if (!shared.url && !shared.screenshotInfo) return ToastStore.Error();
    await ModalStore.Modals.Share(shared);
    // Not awaited: the action ends without waiting for the server's reply.
    if (shared.entityType) Api.User.Share({ entityType: shared.entityType });
  } catch (error) {
    console.log('Could not share', error);
  }
}

/**
 * `NoInfer` leaves `describe` alone to settle `Args`, so a name in `required` that is not one of
 * its arguments is a type error.
 */
function action<Args>(describe: (args: Args) => Shared, required: (keyof NoInfer<Args> & string)[] = []) {
  return async (args: Args) => {
    // Stands outside the `try` of `share`, so that a caller who forgets an argument gets a
    // rejection that names it.
    for (const name of required) invariant(args[name], `${name} is required`);
    await share(() => describe(args));
  };
}

/**
 * One `kind` is looked up in both enums, so what is counted and what the link points to cannot
 * drift apart.
 */
const linkTo = (kind: Kind, params: LinkParams): Shared => ({
  entityType: ActivityEntities[kind],
  url: Navigation.GetUrl({ type: RoutingTypes[kind], params }),
});

/** The action for a link with the caller's picture. */
const pictured = <Args>(
  kind: Kind,
  link: (args: Args) => LinkParams,
  required?: (keyof NoInfer<Args> & string)[],
) =>
  action<Args & Pictured>(
    (args) => ({ ...linkTo(kind, link(args)), screenshotInfo: args.screenshotInfo ?? null }),
    required,
  );

/**
 * Picks two fields, so the rest of a record or model stays out of the link.
 */
const ofItem = ({ id, sport }: Item) => ({ id, sport });
/**
 * The season travels as `nestedId`: player 7 in 2024 gives id 7 with `nestedId` 2024. Without a
 * season it is null, and the link leads to the player or team alone.
 */
const ofSeason = (id: Id, { sport, season }: InSeason) => ({ id, sport, nestedId: season || null });

/**
 * `name` is the property under which the caller passes the record: `byItem('Play', 'play')` makes
 * an action that takes `{ play }`. The record is not on the required list, so a missing one is
 * logged rather than rejected.
 */
const byItem = <Name extends string>(kind: Kind, name: Name) =>
  pictured(kind, (args: Record<Name, Item>) => ofItem(args[name]));

/**
 * With `isRequired` a missing id rejects before any link is built.
 */
const byId = <Name extends string>(kind: Kind, name: Name, { isRequired = false } = {}) =>
  pictured(kind, (args: Record<Name, Id>) => ({ id: args[name] }), isRequired ? [name] : []);

/**
 * All game actions share this link and differ only in `nestedId`, the part of the game's page to
 * open. `ShareGame` gives none and leads to the game itself.
 */
const ofGame = (nestedId?: NestedRoutingTypes) =>
  pictured('Game', ({ game }: { game: Item }) => ({ ...ofItem(game), nestedId }), ['game']);

/** Where every share begins. An action opens the share drawer with the thing's link, and ends when that closes. */
export const ShareService = {
  Share: action(({ url, entityType }: { url: string; entityType?: ActivityEntities }) => ({
    url,
    entityType,
  })),

  ShareGame: ofGame(),
  ShareMomentum: ofGame(NestedRoutingTypes.Momentum),
  ShareGameLineup: ofGame(NestedRoutingTypes.GameLineup),
  ShareBaseballScorebook: ofGame(NestedRoutingTypes.BaseballScorebook),
  SharePositionGraph: ofGame(NestedRoutingTypes.PositionGraph),

  SharePlay: byItem('Play', 'play'),
  ShareNews: byItem('News', 'news'),
  SharePlayerBoxScore: byItem('PlayerBoxScore', 'playerBoxScore'),
  ShareTeamBoxScore: byItem('TeamBoxScore', 'teamBoxScore'),

  SharePlayer: pictured('Player', (args: InSeason & { playerId: Id }) => ofSeason(args.playerId, args)),
  ShareTeam: pictured('Team', (args: InSeason & { teamId: Id }) => ofSeason(args.teamId, args)),
  SharePlayerStretchScreen: pictured('Stretch', ({ playerId, sport }: InSeason & { playerId: Id }) => ({
    playerId,
    sport,
  })),
  ShareTeamStretchScreen: pictured('TeamStretch', ({ teamId, sport }: InSeason & { teamId: Id }) => ({
    teamId,
    sport,
  })),

  ShareCard: byId('Card', 'cardId', { isRequired: true }),
  ShareUserPass: byId('UserPass', 'userPassId', { isRequired: true }),
  ShareStatTrackerGroup: byId('StatTrackerGroup', 'statTrackerGroupId'),
  ShareBadge: byId('Badge', 'badgeId'),
  ShareCardAlbum: byId('CardAlbum', 'cardAlbumId'),
  ShareCardMarketplaceListing: byId('CardMarketplaceListing', 'listingId'),
  ShareIntelliSearch: byId('IntelliSearch', 'searchId'),
  SharePredictionPosition: byId('PredictionPosition', 'sharedPositionId'),
  SharePredictionMarket: byId('PredictionMarket', 'marketId'),
  SharePredictionFutures: byId('PredictionFutures', 'futuresId'),

  SharePlayerRatingContest: pictured(
    'PlayerRatingContest',
    ({
      contestId,
      contestType,
      userId,
    }: {
      /**
       * Keeps its own name in the link's parameters; when the link is parsed again it comes back
       * as `id`.
       */
      contestId: Id;
      contestType: PlayerRatingContestTypes;
      /**
       * Becomes the `nestedId`, so the link leads to this user's entry in the contest.
       */
      userId: Id;
    }) => ({
      contestId,
      contestType,
      nestedId: userId,
    }),
  ),

  ShareComment: action(
    ({ comment, type, entityId, sport, groupId, screenshotInfo = null }: CommentLink & Pictured) => ({
      entityType: ActivityEntities.Comment,
      url: Navigation.GetUrl({
        type,
        params: { id: entityId, sport, section: groupId, nestedId: comment.id },
      }),
      screenshotInfo,
    }),
    ['entityId', 'groupId'],
  ),

  // A link without a picture.
  SharePost: action(({ post }: { post: Item }) => linkTo('Post', ofItem(post))),
  ShareAlbum: action(({ albumId }: { albumId: Id }) => linkTo('Album', { albumId })),

  // A picture without a link.
  SharePack: action(
    ({ screenshotInfo = null }: { cardPackId: Id } & Pictured) => ({
      entityType: ActivityEntities.Pack,
      url: null,
      screenshotInfo,
    }),
    ['cardPackId'],
  ),
};
