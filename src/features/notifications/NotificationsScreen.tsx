/*
 * Lets the user pick a sport and a kind of thing, and shows what they are told of for that pair.
 * The fetched categories are stored by HandleFetch, which also makes the first selection; after
 * that the rows of pills change it through select. The list below is keyed by the selection, so
 * another pair mounts a new list that makes its own request. The add button searches for a team or
 * a player and pushes the page of the one that was found.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { NotificationBreakout, NotificationCategory } from '@/api/records/notifications';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BottomBar } from './BottomBar';
import { NotificationsSettingsDisplay } from './NotificationsSettingsDisplay';

/** The kinds of things that can be added here, each with its search. */
const searches = {
  async [ActivityEntities.Team](sport: SportTypes) {
    const { team } = await ModalStore.Modals.TeamSearch({ sport });
    // An empty short name gives way to the full one. Without a chosen team the result is falsy,
    // and the add button then pushes nothing.
    return team && { entityId: team.id, header: team.shortName || team.name };
  },
  async [ActivityEntities.Player](sport: SportTypes) {
    const { player } = await ModalStore.Modals.PlayerSearch({ sport, includeNoOneOption: false });
    return player && { entityId: player.id, header: PlayerDisplayTools.GetDisplayName(player) };
  },
};

/**
 * The keys of searches decide which kinds can be added: a kind without a search gets no button. As
 * a type guard this also lets searches be indexed by the breakout.
 */
const canAdd = (breakout: ActivityEntities): breakout is keyof typeof searches => breakout in searches;

/** What the user is told of, by sport and by kind of thing. */
@FetchEnabled
@observer
export class NotificationsScreen extends ScreenComponent<ScreenProps<'Notifications'>> {
  /**
   * Held by reference, so a change shows only when the whole array is replaced, not when it is
   * altered in place.
   */
  @observableRef accessor categories: readonly NotificationCategory[] = [];
  @observableRef accessor selectedCategory: NotificationCategory | undefined;
  @observableRef accessor selectedBreakout: NotificationBreakout | undefined;
  @observable accessor message: string | undefined;

  Fetch = { Default: () => Api.UserNotification.GetNotificationCategories() };

  HandleFetch: FetchHandlers<NotificationsScreen> = {
    Default: ({ categories, message }) => {
      const { category, breakout } = this.props.route.params ?? {};
      this.categories = categories ?? [];
      this.message = message;
      // The sport of the route comes first, then the one in HomeStore, then the first category.
      // The breakout of the route is passed on even if its sport was not found, and is used if the
      // category chosen instead has it.
      this.select(this.find(category) ?? this.find(HomeStore.Sport) ?? this.categories[0], breakout);
    },
  };

  private find(sport?: SportTypes) {
    return this.categories.find(({ id }) => id === sport);
  }

  /** A category that lacks the breakout shows its first. */
  @action private select(category?: NotificationCategory, breakout?: ActivityEntities) {
    // No category, or one without breakouts, leaves selectedBreakout undefined and does not keep
    // the last one. Both fields are set in one action, so no render sees a new sport with the old
    // sport's breakout.
    const breakouts = category?.breakouts ?? [];
    this.selectedCategory = category;
    this.selectedBreakout = breakouts.find(({ id }) => id === breakout) ?? breakouts[0];
  }

  private renderAddButton({ id: category, label }: NotificationCategory, breakout: ActivityEntities) {
    if (!canAdd(breakout)) return null;
    const add = async () => {
      const found = await searches[breakout](category);
      if (found) Navigation.NotificationEntity.Push({ category, breakout, ...found });
    };
    return (
      <BottomBar>
        <PrimaryButton text={`Add ${label} ${ActivityEntityDisplay[breakout]}`} onPress={add} />
      </BottomBar>
    );
  }

  private renderCategory(category: NotificationCategory) {
    // Undefined for a category without breakouts: the second row of pills and the add button are
    // then left out, and the list gets null. The list may treat its props as fixed only because
    // its key holds both ids.
    const breakout = this.selectedBreakout?.id;
    return (
      <>
        <PillToggle
          isScrollable
          tabs={this.categories}
          value={category.id}
          onChange={(sport) => this.select(this.find(sport), breakout)}
          style={styles.pills}
        />
        {breakout && (
          <PillToggle
            isScrollable
            tabs={category.breakouts}
            value={breakout}
            onChange={(id) => this.select(category, id)}
            style={styles.pills}
          />
        )}
        <NotificationsSettingsDisplay
          key={`${category.id} ${breakout}`}
          category={category.id}
          breakout={breakout ?? null}
        />
        {breakout && this.renderAddButton(category, breakout)}
      </>
    );
  }

  private renderLoaded() {
    const { message, selectedCategory } = this;
    // The empty state is for when there is neither a message nor a category. A message can also
    // stand above the categories.
    if (!message && !selectedCategory) return <EmptyState displayIcon="bell" />;
    return (
      <>
        {message ? (
          <KivoText type="heading4" centered numberOfLines={null} style={StyleConstants.ItemPadding}>
            {message}
          </KivoText>
        ) : null}
        {selectedCategory && this.renderCategory(selectedCategory)}
      </>
    );
  }

  override render() {
    return <Loaded load={this.Load()}>{() => this.renderLoaded()}</Loaded>;
  }
}

const styles = StyleSheet.create({ pills: { flexGrow: 0, flexShrink: 0, marginTop: 8 } });
