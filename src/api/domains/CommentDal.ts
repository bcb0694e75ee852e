/*
 * Talks to the server about comments: lists them, reads replies, and adds, edits, deletes, pins,
 * mutes, upvotes and flags them. Most public methods build the path for one kind of entity and
 * pass their arguments on to a private helper that reads replies, posts a comment or toggles
 * karma. Comment lists and replies go through CommentModel or CommentTools, while a new or edited
 * comment comes back as the plain record. The public methods are arrow-function fields, so they
 * keep their `this` when handed around as callbacks. The class adds no state of its own between
 * calls.
 */
import { DalBase } from '@/api/DalBase';
import { type ApiPath, path } from '@/api/path';
import type { CommentRecord, CommentUpvoteRecord, CommentVersionRecord } from '@/api/records/comments';
import type { Id, Timestamp } from '@/api/records/common';
import { pick } from '@/api/tools/pick';
import { succeeded } from '@/api/tools/succeeded';
import type {
  ActivityEntities,
  CommentKarmaTypes,
  CommentViewFrames,
  CommentViews,
  SportTypes,
} from '@/constants/SharedConstants';
import { CommentModel } from '@/models/fans/CommentModel';
import { CommentTools } from '@/models/fans/CommentTools';

/**
 * Nothing in the key says which kind of entity the id belongs to. The method called, or a separate
 * entityType, settles that, so the same id given to another method addresses a different thing.
 */
interface CommentKey {
  /** What the comment hangs on. */
  entityId: Id;
  commentId: Id;
}

interface RepliesArgs extends CommentKey {
  /**
   * An Id, unlike the Timestamp that GetComments pages by, so the two cursors can't be swapped.
   */
  before?: Id | null;
  limit?: number;
}

interface NewComment {
  entityId: Id;
  groupId?: Id | null;
  text: string;
  parentCommentId?: Id | null;
}

interface KarmaArgs extends CommentKey {
  /**
   * Becomes part of the request path and is not repeated in the body.
   */
  type: CommentKarmaTypes;
  groupId?: Id | null;
  parentCommentId?: Id | null;
  isSuper?: boolean;
}

/**
 * Mixed in whole where the path needs a sport, as for games, and as a Partial where the sport is
 * just an optional field of the body.
 */
interface OfSport {
  sport: SportTypes;
}

interface OfKind {
  entityType: ActivityEntities;
}

/** Comments on games, plays, posts, saved answers, news, box scores and in groups: each kind has its own paths. */
export class CommentDal extends DalBase {
  /**
   * One listing serves all kinds because entityType is part of the path, whereas replies have a
   * method for each kind. Filters and paging values travel as query params.
   */
  GetComments = async (
    args: OfKind & {
      entityId: Id;
      sport?: SportTypes | null;
      view?: CommentViews;
      viewFrame?: CommentViewFrames;
      sectionGroupId?: Id | null;
      before?: Timestamp | null;
      beforeValue?: number | null;
      beforeGroupId?: Id | null;
      start?: number;
      includeStream?: boolean;
      period?: Id | null;
    },
  ) => {
    // The default applies to undefined alone, so a caller that leaves includeStream out still
    // sends an explicit false. A falsy sectionGroupId is likewise sent as null further down,
    // rather than left undefined.
    const { entityType, entityId, includeStream = false, sectionGroupId } = args;
    const { comments, upvotes, disclaimer } = await this.Get<{
      comments: CommentRecord[];
      upvotes: CommentUpvoteRecord[];
      disclaimer?: string;
    }>(path`/comments/type/${entityType}/entity/${entityId}`, {
      params: {
        ...pick(
          args,
          'sport',
          'view',
          'viewFrame',
          'start',
          'before',
          'beforeValue',
          'beforeGroupId',
          'period',
        ),
        includeStream,
        sectionGroupId: sectionGroupId || null,
      },
    });
    // Each model is built from its own record and the whole upvotes list: with 20 comments and 3
    // upvotes, all 20 constructors receive the same array of 3. Changing that array in place while
    // building one model would show in the next.
    return { comments: comments.map((comment) => new CommentModel(comment, upvotes)), disclaimer };
  };

  /**
   * Games are the one kind whose replies path also carries the sport, hence the extra required
   * argument.
   */
  GetGameCommentReplies = async (args: RepliesArgs & OfSport) =>
    this.getReplies(
      path`/comments/games/${args.entityId}/sports/${args.sport}/replies/${args.commentId}`,
      args,
    );

  /**
   * The ids fill the path here, and the same args go along whole because getReplies still needs
   * commentId, before and limit.
   */
  GetPlayCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/plays/${args.entityId}/replies/${args.commentId}`, args);

  GetPostCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/posts/${args.entityId}/replies/${args.commentId}`, args);

  GetIntelliSearchCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/intellisearch/${args.entityId}/replies/${args.commentId}`, args);

  GetNewsCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/news/${args.entityId}/replies/${args.commentId}`, args);

  GetPlayerBoxScoreCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/playerboxscores/${args.entityId}/replies/${args.commentId}`, args);

  GetTeamBoxScoreCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/teamboxscores/${args.entityId}/replies/${args.commentId}`, args);

  GetGroupCommentReplies = async (args: RepliesArgs) =>
    this.getReplies(path`/comments/groups/${args.entityId}/replies/${args.commentId}`, args);

  /**
   * playerId and version reach the body through the last argument of add. A top-level comment
   * posts groupId, text, parentCommentId null, playerId and version 2.
   */
  AddGameComment = async (args: NewComment & OfSport & { playerId?: Id | null }) =>
    this.add(path`/comments/games/${args.entityId}/sports/${args.sport}`, args, {
      playerId: args.playerId,
      version: 2,
    });

  AddPlayComment = async (args: NewComment) => this.add(path`/comments/plays/${args.entityId}`, args);

  AddPostComment = async (args: NewComment) => this.add(path`/comments/posts/${args.entityId}`, args);

  AddIntelliSearchComment = async (args: NewComment) =>
    this.add(path`/comments/intellisearch/${args.entityId}`, args);

  AddNewsComment = async (args: NewComment) => this.add(path`/comments/news/${args.entityId}`, args);

  /**
   * period is not part of NewComment, so it has to be passed as an extra, or add would drop it.
   */
  AddPlayerBoxScoreComment = async (args: NewComment & { period?: Id | null }) =>
    this.add(path`/comments/playerboxscores/${args.entityId}`, args, { period: args.period });

  AddTeamBoxScoreComment = async (args: NewComment) =>
    this.add(path`/comments/teamboxscores/${args.entityId}`, args);

  AddGroupComment = async (args: NewComment) => this.add(path`/comments/groups/${args.entityId}`, args);

  /**
   * The request's promise goes to succeeded without being awaited here, so that helper also
   * receives a failure and decides what the caller sees. The other delete methods do the same with
   * their own paths.
   */
  DeleteGameComment = async ({ entityId, sport, commentId }: CommentKey & OfSport) =>
    succeeded(this.Delete(path`/comments/games/${entityId}/sports/${sport}/comments/${commentId}`));

  DeletePlayComment = async ({ entityId, commentId }: CommentKey) =>
    succeeded(this.Delete(path`/comments/plays/${entityId}/comments/${commentId}`));

  DeletePostComment = async ({ entityId, commentId }: CommentKey) =>
    succeeded(this.Delete(path`/comments/posts/${entityId}/comments/${commentId}`));

  DeleteNewsComment = async ({ entityId, commentId }: CommentKey) =>
    succeeded(this.Delete(path`/comments/news/${entityId}/comments/${commentId}`));

  DeletePlayerBoxScoreComment = async ({ entityId, commentId }: CommentKey) =>
    succeeded(this.Delete(path`/comments/playerboxscores/${entityId}/comments/${commentId}`));

  DeleteTeamBoxScoreComment = async ({ entityId, commentId }: CommentKey) =>
    succeeded(this.Delete(path`/comments/teamboxscores/${entityId}/comments/${commentId}`));

  DeleteGroupComment = async ({ entityId, commentId }: CommentKey) =>
    succeeded(this.Delete(path`/comments/groups/${entityId}/comments/${commentId}`));

  /**
   * The path is fixed, so the kind and id of the entity must go in the body beside the comment's
   * id and its new text.
   */
  EditComment = async (args: CommentKey & OfKind & { text: string }) => {
    const { comment } = await this.Put<{ comment: CommentRecord }>(path`/comments/edit`, {
      data: pick(args, 'commentId', 'entityType', 'entityId', 'text'),
    });
    // This is the server's record, not a CommentModel, so a caller that shows models has to
    // convert or merge it.
    return comment;
  };

  /**
   * The kind and the comment's id are enough here; unlike the other methods, it takes no entityId.
   */
  GetCommentPreviousVersions = async ({ entityType, commentId }: OfKind & { commentId: Id }) => {
    const { versions } = await this.Get<{ versions: CommentVersionRecord[] }>(
      path`/comments/${entityType}/comments/${commentId}/previousversions`,
    );
    return versions;
  };

  /**
   * The body names the comment but not the state wanted, so a caller can't ask for open or closed
   * outright.
   */
  ToggleCloseReplies = async (args: CommentKey & OfKind & Partial<OfSport>) =>
    succeeded(
      this.Put(path`/commentreplies/toggle`, {
        data: pick(args, 'entityId', 'entityType', 'sport', 'commentId'),
      }),
    );

  /**
   * Sends the same fields as ToggleCloseReplies; the path alone tells the two requests apart.
   */
  ToggleMuteReplies = async (args: CommentKey & OfKind & Partial<OfSport>) =>
    succeeded(
      this.Put(path`/commentreplies/mute`, {
        data: pick(args, 'entityId', 'entityType', 'sport', 'commentId'),
      }),
    );

  /**
   * Resolves to the message text itself, which is undefined when the answer has none.
   */
  TogglePinComment = async (args: CommentKey & OfKind & Partial<OfSport> & { groupId?: Id | null }) => {
    const { message } = await this.Put<{ message?: string }>(path`/commentpins`, {
      data: pick(args, 'commentId', 'entityType', 'entityId', 'groupId', 'sport'),
    });
    return message;
  };

  /**
   * The arguments serve twice: ids, sport and type fill the path, then toggleKarma takes the
   * optional fields for the body.
   */
  ToggleGameCommentKarma = async (args: KarmaArgs & OfSport) => {
    const { entityId, sport, commentId, type } = args;
    return this.toggleKarma(
      path`/comments/games/${entityId}/sports/${sport}/comments/${commentId}/karma/${type}`,
      args,
    );
  };

  /**
   * The type must be put in the path here, because toggleKarma doesn't send it in the body.
   */
  TogglePlayCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/plays/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  TogglePostCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/posts/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  ToggleIntelliSearchCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/intellisearch/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  ToggleNewsCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/news/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  TogglePlayerBoxScoreCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/playerboxscores/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  ToggleTeamBoxScoreCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/teamboxscores/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  ToggleGroupCommentKarma = async (args: KarmaArgs) =>
    this.toggleKarma(
      path`/comments/groups/${args.entityId}/comments/${args.commentId}/karma/${args.type}`,
      args,
    );

  /** Flags a comment. */
  AddCommentDownvote = async (
    args: CommentKey & OfKind & Partial<OfSport> & { groupId?: Id | null; parentCommentId?: Id | null },
  ) => {
    const { entityType, entityId, commentId } = args;
    // Kind, entity and comment are already in the path, which leaves the optional context for the
    // body.
    const body = await this.Put<{ message?: string }>(
      path`/comments/type/${entityType}/entities/${entityId}/comments/${commentId}/downvote`,
      { data: pick(args, 'groupId', 'parentCommentId', 'sport') },
    );
    // Returns an object holding the message, where TogglePinComment returns the bare string.
    return pick(body, 'message');
  };

  /**
   * Shared by the replies methods, which differ in path alone. An omitted limit becomes 10, and
   * before is passed through as given. commentId isn't sent from here, since it is already in the
   * url, but the response builder needs it along with the comments, their parent and the upvotes.
   */
  private async getReplies(url: ApiPath, { commentId, before, limit = 10 }: RepliesArgs) {
    const { comments, parentComment, upvotes, repliesDisabled } = await this.Get<{
      comments: CommentRecord[];
      parentComment?: CommentRecord | null;
      upvotes: CommentUpvoteRecord[];
      repliesDisabled?: boolean;
    }>(url, { params: { before, limit } });
    return CommentTools.GetCommentResponse({ commentId, comments, parentComment, upvotes, repliesDisabled });
  }

  /**
   * Posts the fields that all kinds share, then spreads `more` last, so a key in it would win over
   * groupId, text or parentCommentId. Leaving `more` out adds nothing. An omitted parentCommentId
   * is sent as null.
   */
  private async add(url: ApiPath, { groupId, text, parentCommentId = null }: NewComment, more?: object) {
    const { comment } = await this.Post<{ comment: CommentRecord }>(url, {
      data: { groupId, text, parentCommentId, ...more },
    });
    return comment;
  }

  /**
   * Of the arguments, just the three optional ones go in the body; ids and type must already be in
   * the url. The promise is handed to succeeded unawaited, as in the delete methods.
   */
  private toggleKarma(url: ApiPath, args: KarmaArgs) {
    return succeeded(this.Put(url, { data: pick(args, 'groupId', 'parentCommentId', 'isSuper') }));
  }
}
