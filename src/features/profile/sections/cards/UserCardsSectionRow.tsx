/*
 * Loads and draws the cards of one row as a carousel, and lets the owner manage them from a menu.
 * Fetched records are wrapped with their display type, passes are swapped for shared models, and
 * the result goes into a saved value that rendering reads. Adding and removing change that value
 * through its Save method, together with the request and a function that reads the cards anew.
 * Changes to the row itself, such as its name or removal, go up through the props.
 */
import { observer } from 'mobx-react';
import { Animated, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { FeaturedCard, FeaturedCardRecord, FeaturedCardRow } from '@/api/records/albums';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { SavedValue } from '@/core/screens/SavedValue';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { askUpToDate } from '@/core/tools/Unsaved';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { UserPassStore } from '@/models/cards/UserPassStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { listNames } from '@/shared/people/listNames';
import { AnimationTools } from '@/ui/AnimationTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { DynamicCardScrollView } from '@/ui/lists/DynamicCardScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardWrapper } from './CardWrapper';
import { Hint } from './Hint';

interface UserCardsSectionRowProps extends SectionProps, Pick<FeaturedCardRow, 'row' | 'header'> {
  onRemoveRow: (row: number) => unknown;
  onUpdateRow: (update: { row: number; headerText: string }) => void;
  /** While there is room for one. */
  onAddRow?: () => unknown;
  /** While there are several. */
  onReorderRows?: () => unknown;
}

/** A card and a pass may share an id. */
const keyOf = ({ displayType, card }: FeaturedCard) => `${displayType}_${card.id}`;

/**
 * Compares by key and not by object, because a fetch wraps the same card in a new object.
 */
const without = (cards: readonly FeaturedCard[], featured: FeaturedCard) =>
  cards.filter((each) => keyOf(each) !== keyOf(featured));

/** One named carousel of featured cards. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class UserCardsSectionRow extends ScreenComponent<UserCardsSectionRowProps> {
  private readonly saved = new SavedValue<readonly FeaturedCard[]>(
    listNames.featuredCards(this.props.user.id, this.props.skinId, this.props.row),
    [],
  );
  /**
   * Not observable, as rendering does not depend on it; adding a card reads it when needed.
   */
  private cardLimit = 0;
  /**
   * One value for the scroll view and all its tiles, so that the tiles can follow the scrolling.
   */
  private readonly offset = new Animated.Value(0);

  Fetch = {
    Default: () => {
      const { user, row, skinId } = this.props;
      return askUpToDate(() => Api.User.GetFeaturedCards({ userId: user.id, row, skinId }));
    },
  };

  HandleFetch: FetchHandlers<UserCardsSectionRow> = {
    Default: ({ cards, cardLimit }) => {
      // Asked for before the cards change, and skipped when there are none to bring in.
      if (cards.length > 0) AnimationTools.LayoutDefault();
      this.take(cards);
      this.cardLimit = cardLimit;
    },
  };

  /**
   * Reads the cards straight from the server and stores them. It bypasses the fetch handler, so
   * neither the layout animation nor the card limit is touched.
   */
  private readonly renew = async () => this.take((await this.Fetch.Default()).cards);

  /**
   * The server sends bare records that carry their own display type; here each becomes a pair of
   * type and card, the shape that the collection's choice is given too.
   */
  private take(cards: readonly FeaturedCardRecord[]) {
    this.saved.Set(cards.map((card) => this.shared({ displayType: card.displayType, card } as FeaturedCard)));
  }

  /** With a pass's shared model in place of its record. */
  private shared(featured: FeaturedCard): FeaturedCard {
    const { displayType, card } = featured;
    if (displayType !== ActivityEntities.UserPass) return featured;
    // One pass goes in as a list of one, and the first model that comes back is the one for it.
    const [model] = UserPassStore.Process({ registrationId: this.ContentRegistrationId, items: [card] });
    return { displayType, card: model };
  }

  private get cards() {
    return this.saved.Value;
  }

  /**
   * The checks run in order of cost. Without a fetch there is no limit to compare with, so the
   * press loads instead. A row with 5 cards and a limit of 5 is refused before the collection
   * opens, which spares the owner a useless choice.
   */
  private async addCard() {
    const { user, row, skinId } = this.props;
    if (!this.HasFetched.Default) return this.Request();
    if (this.cards.length >= this.cardLimit)
      return ToastStore.Info({
        message: `${this.cardLimit} card limit reached for this row. Please remove a card first.`,
      });
    const { card, type } = await ModalStore.Modals.UserCardCollection({
      userId: user.id,
      userName: user.userName,
    });
    // Nothing was picked, so there is nothing to add.
    if (!card || !type) return;
    const featured = { displayType: type, card } as FeaturedCard;
    // Looked up after the dialog has closed, so it sees cards that arrived while it was open. The
    // key includes the type, so a pass with the same id as a card still passes.
    if (this.cards.map(keyOf).includes(keyOf(featured)))
      return ToastStore.Error({ message: 'Card already selected' });
    // Converted before saving, so that the new entry has the same form as fetched ones.
    const shared = this.shared(featured);
    // The change checks for the key once more, because the list it is handed may already hold the
    // card, for instance after a reload; it then returns that list as it is, and no tile appears
    // twice.
    await this.saved.Save(
      (cards) => (cards.some((each) => keyOf(each) === keyOf(shared)) ? cards : [...cards, shared]),
      () => Api.User.AddFeaturedCard({ cardId: card.id, entityType: type, row, skinId }),
      this.renew,
      keyOf(featured),
    );
  }

  /**
   * The request names the card and its type but no row. Save takes the same kind of key as for
   * adding, so both refer to one card in the same way.
   */
  private readonly handleRemoveCard = (featured: FeaturedCard) => {
    const { skinId } = this.props;
    const { card, displayType: entityType } = featured;
    return this.saved.Save(
      (cards) => without(cards, featured),
      () => Api.User.RemoveFeaturedCard({ cardId: card.id, entityType, skinId }),
      this.renew,
      keyOf(featured),
    );
  };

  /**
   * The dialog is told which call to make and with what parameters; this method merely passes the
   * new text on, so that the section can update its header. An empty or missing text changes
   * nothing.
   */
  private async rename() {
    const { row, header, skinId, onUpdateRow } = this.props;
    const { text } = await ModalStore.Modals.Content({
      dal: 'User',
      call: 'UpdateFeaturedCardRow',
      params: { row, skinId },
      defaultText: header,
      placeholder: '',
      hideAddEmoji: true,
    });
    if (text) onUpdateRow({ row, headerText: text });
  }

  /**
   * The cards are loaded again after the dialog, as their new order is not read from its result.
   */
  private async reorderCards() {
    const { row, skinId } = this.props;
    await ModalStore.Modals.UserFeaturedCardReorder({ cards: this.cards, row, skinId });
    this.Request();
  }

  /**
   * The two row options have a handler only if the section gave one, and those without are
   * filtered out of the menu. A lone row with room for more thus offers five entries: the four
   * fixed ones and "Add row". "Remove row" ends its section only if one of the two follows it.
   * Closing the menu without a choice matches no option, so nothing runs.
   */
  private readonly handleManage = async () => {
    const { row, onRemoveRow, onAddRow, onReorderRows } = this.props;
    const options = [
      {
        value: 'add',
        label: 'Add card',
        icon: 'plus',
        iconFill: ThemeStore.PrimaryColor,
        labelColor: 'primary',
        run: () => this.addCard(),
      },
      { value: 'rename', label: 'Rename row', icon: 'pencil', run: () => this.rename() },
      { value: 'reordercards', label: 'Reorder cards', icon: 'grip', run: () => this.reorderCards() },
      {
        value: 'remove',
        label: 'Remove row',
        icon: 'trash',
        isLastOfSection: Boolean(onAddRow || onReorderRows),
        run: () => onRemoveRow(row),
      },
      { value: 'addrow', label: 'Add row', icon: 'plus', run: onAddRow },
      { value: 'reorderrows', label: 'Reorder rows', icon: 'grip', run: onReorderRows },
    ] as const;
    const { value } = await ModalStore.Modals.Menu({ options: options.filter(({ run }) => run) });
    options.find((option) => option.value === value)?.run?.();
  };

  private renderCards(isConfigurable: boolean) {
    if (this.cards.length === 0) return <Hint text='Press "Manage" to feature your cards' />;
    // The place is part of the key, so a tile that moves is mounted anew and reads its new index.
    // When the second of three cards goes, the third changes from index 2 to 1 and is built again.
    return (
      <DynamicCardScrollView animatedValue={this.offset}>
        {this.cards.map((featured, index) => (
          <CardWrapper
            // biome-ignore lint/suspicious/noArrayIndexKey: a tile reads its place once.
            key={`${keyOf(featured)}_${index}`}
            featured={featured}
            index={index}
            animatedValue={this.offset}
            onRemoveCard={isConfigurable ? this.handleRemoveCard : undefined}
            onRefresh={() => this.Request()}
          />
        ))}
      </DynamicCardScrollView>
    );
  }

  override render() {
    const { user, header, isConfigurable } = this.props;
    // A visitor sees no trace of a row that is empty, still loading or failed; the owner keeps the
    // header, and with it the menu.
    if (!isConfigurable && this.cards.length === 0) return null;
    // For visitors the header leads to the member's whole collection; for the owner it opens the
    // menu instead.
    const openCollection = () =>
      Navigation.UserCardCollection.Push({ userId: user.id, userName: user.userName });
    return (
      <View testID="featured-row">
        <UserSectionHeader
          header={header ?? ''}
          viewMoreText={isConfigurable ? 'Manage' : null}
          onViewMore={isConfigurable ? this.handleManage : openCollection}
        />
        <Loaded load={this.Load()} isInline style={styles.failed}>
          {() => this.renderCards(isConfigurable)}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ failed: { paddingHorizontal: StyleConstants.ScreenPadding } });
