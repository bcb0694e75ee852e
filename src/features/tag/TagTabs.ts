/*
 * Keeps the paged list of a tag's items and the view choice that shapes its requests. Each request
 * combines the choice with a cursor made from the last item, and the records that come back are
 * turned into models for `TagFeed` to draw. A new choice returns through `changeView`, and the
 * filter, the key and the tab's props all follow from it.
 */
import { actionBound, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id, Timestamp } from '@/api/records/common';
import { ActivityEntities, PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { GameModel } from '@/models/sports/GameModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import { type ViewChoice, ViewFrameTools } from '@/shared/feeds/ViewFrameTools';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { TagFeed } from './TagFeed';
import type { TagProps } from './TagProps';
import type { Tagged } from './taggedRows';

/**
 * What a cursor can be made from. The fields are optional because the kinds of item differ in
 * which they have.
 */
interface Position {
  id?: Id;
  value?: number | string | null;
  createdAt?: Timestamp | null;
  dateTime?: Timestamp | null;
}

/**
 * A last item with id 9, value "12.5" and only a `dateTime` gives 9, 12.5 and that time. A value
 * of 0 stays 0. Without a last item nothing is set, which asks for the first page.
 */
const cursorsOf = ({ id, value, createdAt, dateTime }: Position = {}) => ({
  beforeId: id,
  beforeValue: value == null ? null : Number(value),
  before: createdAt || dateTime,
});

/**
 * Any other type, or none, starts at the top of the season.
 */
const firstViewOf = (type?: string): ViewChoice =>
  type === ActivityEntities.Game || type === ActivityEntities.PlayerBoxScore
    ? { view: PlayFeedViews.Recent, viewFrame: PlayFeedViewFrames.Default }
    : { view: PlayFeedViews.Top, viewFrame: PlayFeedViewFrames.Season };

/** Holds what carries the tag. Its single tab has no selector, and keeps the list in step with the header. */
@TabsEnabled
@ContentRegistrationEnabled
export class TagTabs extends TabbedComponent<TagProps, 'Default'> {
  @observableRef private accessor choice = firstViewOf(this.props.tag.type);

  private readonly list = new PagedList({
    request: ({ last }: Cursor<Tagged>) => {
      const { tagId, sport } = this.props;
      return Api.Tag.GetItemsForTag({ tagId, sport, ...this.choice, ...cursorsOf(last) });
    },
    // Absent kinds count as empty. Games are wrapped directly, without the emoji usages and
    // registration id that the stores are given.
    itemsOf: ({ plays, playerBoxScores, teamBoxScores, games, emojiUsages }): Tagged[] => {
      const held = { emojiUsages, registrationId: this.ContentRegistrationId };
      return [
        ...PlayStore.Process({ ...held, items: plays ?? [] }),
        ...PlayerBoxScoreStore.Process({ ...held, items: playerBoxScores ?? [] }),
        ...TeamBoxScoreStore.Process({ ...held, items: teamBoxScores ?? [] }),
        ...(games ?? []).map((game) => new GameModel(game)),
      ];
    },
    filter: () => this.choice,
  });

  /**
   * `TabToComponent`, `TabProps`, `Keys`, the `Default` getter and the reset below all go by this
   * id and must change with it.
   */
  Tabs = [{ id: 'Default', label: 'Items' }] as const;
  TabToComponent = { Default: TagFeed };

  get Default() {
    return this.list.Items;
  }

  get TabProps() {
    return { Default: { list: this.list, ...this.choice, onViewChange: this.changeView } };
  }

  override get Keys() {
    return { Default: ViewFrameTools.Join(this.choice) };
  }

  /**
   * Bound because it is handed on as a prop. The tab is reset while `choice`, and so `Keys`, still
   * has its old value; as one action, observers see both changes together.
   */
  @actionBound private changeView(choice: ViewChoice) {
    this.ResetTab('Default');
    this.choice = choice;
  }
}
