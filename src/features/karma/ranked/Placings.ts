/*
 * Holds the paged lists behind the two feeds of a person's rankings, by game and by day. Each
 * answer is split: its rows go to the PagedList, while the rest is kept in observable fields for
 * the views. Both classes offer Rows and Texts, so one feed component can show either.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id, MenuOptionRecord } from '@/api/records/common';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

/** What the server has to say when there are none. */
export interface EmptyTexts {
  description?: string;
  instructions?: string;
}

/** The games in which a person ranked, newest first. */
export class RankedGames {
  @observableRef accessor Texts: EmptyTexts = {};
  readonly Rows;

  constructor(userId: Id) {
    this.Rows = new PagedList({
      // The cursor is the addedAt of the last row held, so rows have to keep that field.
      request: ({ last }: Cursor<FeedItem<'RankedUserGameItem'>>) =>
        Api.Game.GetUserRankedGames({ userId, before: last?.addedAt }),
      itemsOf: ({ games, ...texts }) => {
        this.Texts = texts;
        // The id and type come after the spread so that they win over the game's own. The key
        // stands in only when id is null or undefined.
        return games?.map((game) => ({
          ...game,
          id: game.id ?? gameKeyOf(game),
          type: 'RankedUserGameItem' as const,
        }));
      },
    });
  }
}

/** The days on which a person ranked, in the order that is chosen. */
export class RankedDays {
  @observableRef accessor Texts: EmptyTexts = {};
  @observableRef accessor SortOptions: MenuOptionRecord[] | undefined;
  @observable accessor Sort = 'latest';
  readonly Rows;

  constructor(userId: Id) {
    this.Rows = new PagedList({
      // Goes on by the number of rows instead of a value of the last one, which suits any sort
      // order.
      request: ({ offset }: Cursor<FeedItem<'RankedUserDayItem'>>) =>
        Api.User.GetUserRankedDays({ userId, start: offset, sort: this.Sort }),
      itemsOf: ({ days, sortOptions, ...texts }) => {
        this.Texts = texts;
        // An answer without sort options leaves the earlier ones in place, so the selector does
        // not vanish between pages.
        this.SortOptions = sortOptions ?? this.SortOptions;
        return days?.map((day) => ({ ...day, id: day.day, type: 'RankedUserDayItem' as const }));
      },
      // SetSort only changes Sort; this is how the list learns of the choice.
      filter: () => this.Sort,
    });
  }

  /**
   * Bound, so it can be handed to a selector as it is.
   */
  @actionBound SetSort({ value }: { value: unknown }) {
    this.Sort = String(value);
  }
}
