/*
 * Fetches the cards of one pack and shows them in a scrolling row inside a drawer, above a menu
 * that leads to the opener's collection or profile. The answer fills the observable list and goes
 * to UntouchableStore as well. Scroll view and cards are tied together by one shared animated
 * value.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Animated, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CardHeight } from '@/constants/LayoutSizes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { Navigation } from '@/navigation/Navigation';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { DynamicCardWrapper } from '@/shared/cards/packs/DynamicCardWrapper';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { DynamicCardScrollView } from '@/ui/lists/DynamicCardScrollView';
import { Menu } from '@/ui/menus/Menu';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import { MenuModalHeader } from '@/ui/modals/MenuModalHeader';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface PackCardsViewerModalProps extends ModalProps {
  packId: Id;
  /** Who opened it. */
  userId: Id;
  /**
   * Without a name the profile entry does nothing, while the collection still opens.
   */
  userName?: string;
}

/**
 * The ids are matched in choose, which takes whatever is not the collection for the profile. A
 * third entry needs a branch of its own there.
 */
const Options: MenuOption<string>[] = [
  { id: 'collection', icon: 'cards', label: 'View collection' },
  { id: 'profile', icon: 'user', label: 'View profile' },
];

/** The cards that came out of one pack. What it leads to opens above it. */
@FetchEnabled
@observer
export class PackCardsViewerModal extends ScreenComponent<PackCardsViewerModalProps> {
  @observableRef private accessor cards: readonly EntityCard[] = [];
  /**
   * Passed to the scroll view and to each card's wrapper, which also gets its index. It must stay
   * the same object for the modal's life, or the two would no longer share a position.
   */
  private readonly offset = new Animated.Value(0);

  Fetch = { Default: () => Api.Collecting.GetCardsForPack(this.props) };

  /**
   * A missing list becomes an empty one, so both the store and renderCards can count on an array.
   */
  HandleFetch: FetchHandlers<PackCardsViewerModal> = {
    Default: ({ cards }) => {
      this.cards = cards ?? [];
      UntouchableStore.Process(this.cards);
    },
  };

  private readonly choose = (choice: string) => {
    const { userId, userName } = this.props;
    if (choice === 'collection') Navigation.UserCardCollection.Push({ userId, userName });
    else if (userName) Navigation.User.Push({ userId, userName });
  };

  /**
   * An arrow function keeps its hold on the instance when it is handed to Loaded as a child. An
   * empty pack shows the empty state in place of a scroll view without cards.
   */
  private readonly renderCards = () => {
    if (this.cards.length === 0) return <EmptyState />;
    return (
      <DynamicCardScrollView animatedValue={this.offset}>
        {this.cards.map((card, index) => (
          <DynamicCardWrapper key={card.id} animatedValue={this.offset} index={index}>
            <EntityCardDisplay card={card} />
          </DynamicCardWrapper>
        ))}
      </DynamicCardScrollView>
    );
  };

  /**
   * The menu stands outside Loaded, so its entries do not depend on the cards having arrived.
   */
  override render() {
    return (
      <DrawerScrollView>
        <MenuModalHeader header="Pack" style={styles.header} />
        <View style={styles.cards}>
          <Loaded load={this.Load()}>{this.renderCards}</Loaded>
        </View>
        <Menu options={Options} onConfirm={this.choose} style={[styles.menu, ThemeStore.Borders.Gray0]} />
      </DrawerScrollView>
    );
  }
}

/**
 * The minimum height is a card's height and the padding of 12 above and below it, so the menu
 * keeps its place while the cards load.
 */
const styles = StyleSheet.create({
  header: { marginTop: 16 },
  cards: { minHeight: CardHeight + 24, paddingVertical: 12 },
  menu: { borderTopWidth: 1 },
});
