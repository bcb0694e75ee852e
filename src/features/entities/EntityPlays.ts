/*
 * Pages through plays with a view choice that can change at any time. A page request joins the
 * current choice with the sort values of the last play held, and the answer goes through PlayStore
 * on its way into the list. Choosing again swaps the choice and starts the list over.
 */
import { action, observableRef, runInAction } from 'mobx';
import type { Day, Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, PlayRecord } from '@/api/records/content';
import { PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';

interface PlaysQuery extends ViewChoice {
  beforeCreatedAt?: Timestamp | null;
  beforeSequence?: number | null;
  beforeDay?: Day | null;
  beforeValue?: number | null;
}

interface PlaysAnswer {
  plays: PlayRecord[];
  emojiUsages: EmojiUsageRecord[];
}

const TopOfSeason: ViewChoice = { view: PlayFeedViews.Top, viewFrame: PlayFeedViewFrames.Season };

/** The plays of a player or a team, in the order and span chosen. */
export class EntityPlays {
  @observableRef accessor choice = TopOfSeason;
  readonly list: PagedList<PlayModel, PlaysAnswer>;

  constructor(
    owner: { ContentRegistrationId: number },
    request: (query: PlaysQuery) => Promise<PlaysAnswer>,
    choice = TopOfSeason,
  ) {
    runInAction(() => {
      this.choice = choice;
    });
    this.list = new PagedList({
      // The choice is read here at request time, so a list that was reset asks in the new order.
      // On a first page there is no last play, and the four cursor fields are undefined.
      request: ({ last }: Cursor<PlayModel>) =>
        request({
          ...this.choice,
          beforeCreatedAt: last?.createdAt,
          beforeSequence: last?.sequence,
          beforeDay: last?.day,
          beforeValue: last?.value,
        }),
      itemsOf: ({ plays, emojiUsages }) =>
        PlayStore.Process({ registrationId: owner.ContentRegistrationId, items: plays, emojiUsages }),
    });
  }

  @action choose({ view, viewFrame }: ViewChoice) {
    this.choice = { view, viewFrame };
    // Comes after the new choice is set, because the request reads it.
    this.list.Reset();
  }
}
