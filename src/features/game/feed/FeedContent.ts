import { difference, isEqual, omit } from 'es-toolkit';
import { action, actionBound, computed, observableRef, runInAction } from 'mobx';
import type { Id } from '@/api/records/common';
import type { PlayRecord, PostRecord } from '@/api/records/content';
import type { GameFeed } from '@/api/records/games';
import { ActivityEntities, GameFeedViews } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { ContentRegistrationMembers } from '@/core/screens/ContentRegistrationEnabled';
import { ArrayTools } from '@/core/tools/ArrayTools';
import { isSameId } from '@/core/tools/isSameId';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { type FeedView, hasAllPlays, MainFeed } from './feedViews';

interface PlayList {
  view: FeedView;
  /** Newest first by arrival: a play that comes again moves to the front. */
  plays: readonly PlayModel[];
}

const isFavorites = ({ view }: FeedView) => view === GameFeedViews.Favorites;

const isOfFollowedPlayer = ({ sport, primaryPlayerId, secondaryPlayerId, tertiaryPlayerId }: PlayRecord) =>
  AuthStore.GetIsFollowing({
    entityIds: [primaryPlayerId, secondaryPlayerId, tertiaryPlayerId],
    type: ActivityEntities.Player,
    sport,
  });

/** The plays and posts of one game: a reply of the server, with all that was pushed since it was asked for. */
export class FeedContent {
  /** Newest first. */
  @observableRef accessor posts: readonly PostModel[] = [];
  /** The new plays of the last push, in the web edition. */
  @observableRef accessor playsToFlash: Readonly<Record<Id, boolean>> | null = null;

  /** Stays current while another view is awaited: it comes back if that fails. */
  @observableRef private accessor held!: PlayList;
  /** The view that is asked for, with the pushes that its reply may be too old to know. */
  @observableRef private accessor awaited: PlayList | null = null;
  /** All plays, where the held view has only some of them: the score in slow mode is that of the latest. */
  @observableRef private accessor rest: PlayList | null = null;

  constructor(
    private readonly owner: ContentRegistrationMembers,
    view: FeedView,
  ) {
    runInAction(() => (this.held = { view, plays: [] }));
  }

  @computed get view() {
    return (this.awaited ?? this.held).view;
  }

  /** What is held stays in view while the same is asked for again. */
  @computed get isLoading() {
    return this.awaited !== null && !isEqual(this.awaited.view, this.held.view);
  }

  /** While a reply is awaited they are still those of the former view. */
  @computed get plays() {
    return this.held.plays;
  }

  /** Null while only some are known. */
  @computed get allPlays() {
    return (hasAllPlays(this.held.view) ? this.held : this.rest)?.plays ?? null;
  }

  /** Whether the pushes of the favourites' room are needed. */
  @computed get wantsFavorites() {
    return isFavorites(this.view) || isFavorites(this.held.view);
  }

  /** From now on pushes are kept for a reply. */
  @action Await(view: FeedView = this.view) {
    this.awaited = { view, plays: [] };
  }

  @action TakeReply({ plays, posts, emojiUsages }: Pick<GameFeed, 'plays' | 'posts' | 'emojiUsages'>) {
    if (hasAllPlays(this.held.view)) this.rest = this.held;
    this.held = this.completed(this.awaited ?? { view: this.view, plays: [] }, { plays, emojiUsages });
    this.awaited = null;
    this.TakePosts({ posts, emojiUsages });
  }

  @action TakePosts({ posts, emojiUsages }: Pick<GameFeed, 'posts' | 'emojiUsages'>) {
    const registrationId = this.owner.ContentRegistrationId;
    this.posts = PostStore.Process({ registrationId, items: posts, emojiUsages });
  }

  /** From now on pushes are kept for the reply with all plays. */
  @action AwaitRest() {
    this.rest = { view: MainFeed, plays: [] };
  }

  @action TakeRest(reply: Pick<GameFeed, 'plays' | 'emojiUsages'>) {
    this.rest &&= this.completed(this.rest, reply);
  }

  /** Back to the former view and its plays. */
  @action GiveUp() {
    this.awaited = null;
  }

  /** Plays that were missed without a connection. */
  @action CatchUp(plays: readonly PlayRecord[] = []) {
    this.add(plays, { areFavorites: false });
  }

  @action AddPlays(plays: readonly PlayRecord[] = []) {
    this.flashingNew(() => this.add(plays, { areFavorites: false }));
  }

  /** The room pushes the same to everybody in it. */
  @action AddFavoritePlays(plays: readonly PlayRecord[] = []) {
    this.flashingNew(() => this.add(plays.filter(isOfFollowedPlayer), { areFavorites: true }));
  }

  @actionBound EndFlash(playId: Id) {
    if (this.playsToFlash?.[playId]) this.playsToFlash = omit(this.playsToFlash, [playId]);
  }

  @action AddPost(post: PostRecord) {
    const added = PostStore.Process({ registrationId: this.owner.ContentRegistrationId, items: [post] });
    this.posts = ArrayTools.Merge(added, this.posts);
  }

  @action RemovePost(postId: Id) {
    this.posts = this.posts.filter(({ id }) => !isSameId(id, postId));
  }

  private completed({ view, plays: pushed }: PlayList, reply: Pick<GameFeed, 'plays' | 'emojiUsages'>) {
    const pushedIds = new Set(pushed.map(({ id }) => id));
    // Left out before they reach the shared models, where they would undo a correction.
    const items = reply.plays?.filter(({ id }) => !pushedIds.has(id));
    const registrationId = this.owner.ContentRegistrationId;
    const fetched = PlayStore.Process({ registrationId, items, emojiUsages: reply.emojiUsages });
    return { view, plays: [...pushed, ...fetched] };
  }

  private add(items: readonly PlayRecord[], { areFavorites }: { areFavorites: boolean }) {
    const registrationId = this.owner.ContentRegistrationId;
    const extended = (list: PlayList): PlayList => {
      if (items.length === 0 || isFavorites(list.view) !== areFavorites) return list;
      const arrived = PlayStore.Process({ registrationId, items });
      // In slow mode its change may be still to come: a play that is known stays where it is.
      const moved = arrived.filter((play) => !play.gameSlowmodeTimestamp || !list.plays.includes(play));
      return { ...list, plays: ArrayTools.Merge(moved, list.plays) };
    };
    this.held = extended(this.held);
    this.awaited &&= extended(this.awaited);
    this.rest &&= extended(this.rest);
  }

  private flashingNew(addPlays: () => void) {
    const before = this.plays;
    addPlays();
    if (!AppConfig.IsWeb || this.isLoading || this.plays === before) return;
    const added = difference(this.plays, before);
    this.playsToFlash = Object.fromEntries(added.map(({ id }) => [id, true]));
  }
}
