import debounce from 'es-toolkit/compat/debounce';
import { action, observable, observableRef } from 'mobx';
import type { Id } from '@/api/records/common';
import { ArrayTools } from '@/core/tools/ArrayTools';
import { isSameId } from '@/core/tools/isSameId';
import type { CommentModel } from '@/models/fans/CommentModel';

/** What new comments cut a list down to: one that stays open through a game must not grow with it. */
const MaxLiveComments = 20;
const FlushMs = 2000;

/** Whoever has scrolled further into a list is reading: new comments must not move it. */
export const BufferingScrollThreshold = 40;

export const takeKarma = action(
  (comments: readonly CommentModel[], updates?: { commentId: Id; karma: number }[]) => {
    const karmaById = new Map(updates?.map(({ commentId, karma }) => [String(commentId), karma]));
    for (const comment of comments) {
      const karma = karmaById.get(String(comment.id));
      if (typeof karma === 'number') comment.setKarma(karma);
    }
  },
);

/** The comments that a list shows, and the live ones that wait to be shown. All are newest first. */
export class CommentBuffers<Item extends { id: Id; justCreated?: boolean } = CommentModel> {
  @observableRef accessor comments: readonly Item[] = [];
  /** Wait until the reader is back at the top. */
  @observableRef accessor buffer: readonly Item[] = [];
  /** Wait for the next flush. */
  private liveBuffer: readonly Item[] = [];
  private isBuffering = false;
  /** Behind this comment the server had no more. */
  @observable private accessor endId: Id | undefined = undefined;
  /** Between the waiting comments and the shown ones there are others. */
  private hasHole = false;

  private readonly beforeMove: () => void;
  private readonly flush: () => void;

  /** `beforeMove` is told when live comments are about to push the others down. */
  constructor(beforeMove: () => void, flushMs = FlushMs) {
    this.beforeMove = beforeMove;
    const flush = action(() => {
      this.show(this.liveBuffer);
      this.liveBuffer = [];
    });
    // The first comment after a quiet spell shows at once; without the longest wait a steady stream never would.
    this.flush = debounce(flush, flushMs, { leading: true, trailing: true, maxWait: flushMs });
  }

  /** Where the next page begins. The user's own new comment says nothing about that. */
  get lastComment() {
    return ArrayTools.FindLast(this.comments, ({ justCreated }) => !justCreated);
  }

  /** A list that is cut down has more again, and an empty one has nothing behind it. */
  get hasEnded() {
    return this.lastComment?.id === this.endId;
  }

  get all() {
    return [...this.comments, ...this.buffer, ...this.liveBuffer];
  }

  @action replace(comments: readonly Item[]) {
    this.comments = comments;
    this.endId = undefined;
    this.hasHole = false;
  }

  /** Takes the first page as it is after a gap. A reader keeps the place: there what is new waits at the top. */
  @action catchUp(page: readonly Item[]) {
    if (!this.isBuffering) return this.replace(page);
    const current = new Map(page.map((item) => [String(item.id), item]));
    const update = (item: Item) => {
      const updated = current.get(String(item.id));
      current.delete(String(item.id));
      return updated ?? item;
    };
    this.comments = this.comments.map(update);
    this.buffer = this.buffer.map(update);
    this.hasHole ||= page.length > 0 && current.size === page.length;
    this.buffer = [...current.values(), ...this.buffer];
  }

  /** Drops a page that no longer follows on: behind a list that was cut meanwhile it would leave a gap for good. */
  @action append(page: readonly Item[], afterId?: Id) {
    if (afterId !== undefined && !isSameId(afterId, this.lastComment?.id)) return;
    if (page.length === 0) this.endId = afterId;
    this.comments = ArrayTools.Merge(this.comments, page);
  }

  @action prepend(comments: readonly Item[]) {
    this.comments = ArrayTools.Merge(comments, this.comments).slice(0, MaxLiveComments);
  }

  @action receive(...comments: Item[]) {
    if (this.isBuffering) {
      this.buffer = ArrayTools.Merge(comments, this.buffer);
      return;
    }
    this.liveBuffer = ArrayTools.Merge(comments, this.liveBuffer);
    this.flush();
  }

  @action setIsBuffering(isBuffering: boolean) {
    this.isBuffering = isBuffering;
    if (!isBuffering) this.show(this.buffer);
    // What was about to show waits too, behind the newer ones that are still to come.
    this.buffer = isBuffering ? this.liveBuffer : [];
    this.liveBuffer = [];
  }

  private show(comments: readonly Item[]) {
    if (comments.length === 0) return;
    this.beforeMove();
    if (this.hasHole) this.replace(comments);
    else this.prepend(comments);
  }
}
