/*
 * Lists, one sport at a time, the cards a user can put on a single poll option, and applies, moves
 * or removes a card when it is pressed. The fetch fills the list, and rendering picks the selected
 * sport's cards out of it. After a change the list is rebuilt from the server's answer, or
 * requested again when no answer came. Presses are chained, so each one looks its card up in the
 * list that the previous one left behind.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { HistoricalEarnings, PassEarning, SportEarnings } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { PollRequests } from '@/features/polls/poll/PollRequests';
import type { PollModel } from '@/models/fans/PollModel';
import { PollStore } from '@/models/fans/PollStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserCardHistoricalEarningsItem } from '@/shared/cards/UserCardHistoricalEarningsItem';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface WagerCardsProps {
  poll: PollModel;
  pollOptionId: Id;
  multiplier?: number | null;
}

/**
 * The number of cards rendered until the first scroll event. Of 25 cards, 10 are rendered at first
 * and all 25 once the row has been scrolled.
 */
const CardsBeforeScrolling = 10;

async function confirmApply(isSwitch: boolean) {
  const question = 'Are you sure you want to apply this card to this pick';
  const { confirmed } = await ModalStore.Modals.Confirmation(
    isSwitch
      ? { header: 'Switch card', text: `This card is applied to another poll pick. ${question} instead?` }
      : { header: 'Apply card', text: `${question}?` },
  );
  return confirmed;
}

/** The user's cards that have earned on a poll's day, to be put on one of its options. */
@FetchEnabled
@observer
export class WagerCards extends ScreenComponent<WagerCardsProps> {
  @observableRef private accessor texts: Omit<HistoricalEarnings, 'sportEarnings'> = {};
  @observableRef private accessor sportEarnings: readonly SportEarnings[] = [];
  /**
   * Starts as the sport of the home screen, which may have no earnings here; the fetch handler
   * then moves it to the first sport that has.
   */
  @observable private accessor sportId: SportTypes | undefined = HomeStore.Sport;
  @observable private accessor isProcessing = false;
  /**
   * Goes to false on the first scroll and is not set back, so a sport selected later shows its
   * full row at once.
   */
  @observable private accessor isCapped = true;

  /**
   * These fields read the props once, at construction. A mounted instance therefore stays with its
   * first poll and option, and another pick needs a new instance.
   */
  private readonly poll = this.props.poll;
  private readonly pollOptionId = this.props.pollOptionId;
  /**
   * With `||`, a multiplier of 0 becomes 1, just as null and undefined do.
   */
  private readonly multiplier = this.props.multiplier || 1;
  private readonly requests = PollRequests.Of(this.poll.id);
  /**
   * The tail of the chain of presses. It starts out resolved, so the first press has nothing to
   * wait for.
   */
  private lastPress: Promise<unknown> = Promise.resolve();

  Fetch = {
    Default: () => {
      const { poll, pollOptionId } = this;
      return Api.Collecting.GetCardHistoricalEarnings({ day: poll.day, pollId: poll.id, pollOptionId });
    },
  };

  HandleFetch: FetchHandlers<WagerCards> = {
    Default: ({ sportEarnings, ...texts }) => {
      this.texts = texts;
      this.sportEarnings = sportEarnings ?? [];
      // Must come after the assignment above, because the `sportEarning` getter searches the new
      // list. A selection that is still listed survives a repeated fetch; an empty list leaves the
      // sport undefined.
      if (!this.sportEarning) this.sportId = this.sportEarnings[0]?.sport;
    },
  };

  private get sportEarning() {
    return this.sportEarnings.find(({ sport }) => sport === this.sportId);
  }

  /**
   * A card names only the poll it is on, not the option, so the option comes from the user's
   * response to that poll. A card on this poll whose response is another option counts as being
   * elsewhere: it gets the badge, and a press applies it here.
   */
  private isOnThisPick({ appliedPollId }: PassEarning) {
    const { poll, pollOptionId } = this;
    return isSameId(appliedPollId, poll.id) && isSameId(poll.response?.pollOptionId, pollOptionId);
  }

  /** A press during another card's change waits for it. */
  private readonly handleCardPress = ({ id }: PassEarning) => {
    this.lastPress = this.lastPress.then(() => {
      // Looked up again by id when its turn comes, since an earlier press may have replaced the
      // card objects and their `appliedPollId`. A card that has left the list is ignored.
      const card = this.sportEarnings.flatMap((each) => each.passEarnings).find((each) => each.id === id);
      return card && this.toggle(card);
    });
    return this.lastPress;
  };

  private async toggle(card: PassEarning) {
    const { poll, pollOptionId } = this;
    const isRemoval = this.isOnThisPick(card);
    // Set only when the card has to leave a different poll. On poll 9, a card applied to poll 7
    // gives 7 and the "Switch card" question; a card on poll 9 itself, or on none, gives a falsy
    // value and "Apply card".
    const formerPollId = isSameId(card.appliedPollId, poll.id) ? null : card.appliedPollId;
    // A removal is not confirmed. Declining returns before the spinner is turned on, so nothing
    // has to be undone.
    if (!isRemoval && !(await confirmApply(Boolean(formerPollId)))) return;

    this.setProcessing(true);
    const answer = await this.requests.ChangeCard(poll, { pollOptionId, card, isRemoval });
    // If only the answer was lost, the poll and the list learn it from the server.
    if (!answer) await this.requests.Settled().then(() => this.Request());
    this.setProcessing(false);
    // The former poll gives up the card only when this poll really lists it, so a refused change
    // leaves the former one as it was. It stands before the return below because the change may
    // have gone through even though its answer was lost.
    if (formerPollId && poll.appliedPassInfos.some(({ userPassId }) => isSameId(userPassId, card.id)))
      PollStore.Get(formerPollId)?.onPassesApply({ userPassIds: [card.id], isClear: true });
    // Going on without an answer would pass an empty id list to `showApplied`, which would mark
    // the pressed card as removed.
    if (!answer) return;
    this.showApplied(card, answer.userPassIdsApplied ?? [], answer.passPicksRemainingDisplay);
    ToastStore.Success({ message: answer.message });
  }

  /**
   * Writes the result of a change into the list. If card 5 was pressed and the ids are 5 and 8,
   * both now carry this poll's id; if the ids are empty, card 5 gets null and the other cards keep
   * what they had.
   */
  @action private showApplied(pressed: PassEarning, appliedIds: readonly Id[], remainingDisplay?: string) {
    const pollIdOf = ({ id, appliedPollId }: PassEarning) => {
      if (appliedIds.includes(id)) return this.poll.id;
      return id === pressed.id ? null : appliedPollId;
    };
    // Builds a new array because an observable reference reports only a new assignment, not a
    // change inside the old value. The remaining text changes for the pressed card's sport alone,
    // and only if the answer brought one.
    this.sportEarnings = this.sportEarnings.map((each) => ({
      ...each,
      claimsRemainingDisplay:
        (each.sport === pressed.sport && remainingDisplay) || each.claimsRemainingDisplay,
      passEarnings: each.passEarnings.map((card) => ({ ...card, appliedPollId: pollIdOf(card) })),
    }));
  }

  /**
   * An action of its own, as code that follows an `await` no longer runs inside an action.
   */
  @action private setProcessing(isProcessing: boolean) {
    this.isProcessing = isProcessing;
  }

  private readonly selectSport = action((sport: SportTypes) => {
    this.sportId = sport;
  });

  private readonly uncap = action(() => {
    this.isCapped = false;
  });

  private renderHeading(text?: string, hasIcon = false) {
    const { headerDisplay, helpLink } = this.texts;
    return (
      <View style={styles.heading}>
        <KivoText type="heading4" bold centered numberOfLines={4}>
          {headerDisplay}
        </KivoText>
        {hasIcon && <Icon name="cards" size={60} fill={ThemeStore.Colors.Gray2} />}
        <KivoText color="secondary" centered numberOfLines={null}>
          {text}
        </KivoText>
        {helpLink && (
          <TextButton text={helpLink.text} onPress={() => ProductStore.GoToHelpUrl(helpLink.key)} />
        )}
      </View>
    );
  }

  private renderCards() {
    const { sportEarning, texts } = this;
    // After a fetch this means that no sport has earnings, since the handler falls back to the
    // first one. Without a message from the server nothing is drawn.
    if (!sportEarning) return texts.emptyMessage ? this.renderHeading(texts.emptyMessage, true) : null;
    // An undefined end makes `slice` return the whole row.
    const cards = sportEarning.passEarnings.slice(0, this.isCapped ? CardsBeforeScrolling : undefined);
    return (
      <>
        {this.renderHeading(texts.subHeaderDisplay)}
        <PillToggle
          tabs={this.sportEarnings.map(({ sport, label }) => ({ id: sport, label }))}
          value={this.sportId}
          onChange={this.selectSport}
          isCentered
        />
        <View style={styles.remaining}>
          <KivoText type="label" color="secondary">
            {sportEarning.claimsRemainingDisplay}
          </KivoText>
          {this.isProcessing && <Spinner />}
        </View>
        <HorizontalScrollView
          onScroll={this.uncap}
          scrollEventThrottle={200}
          contentContainerStyle={styles.cards}
        >
          {cards.map((card) => (
            <UserCardHistoricalEarningsItem
              key={card.id}
              passEarning={card}
              isCompact
              showLabel={false}
              isClaimable={false}
              multiplier={this.multiplier}
              isSelected={this.isOnThisPick(card)}
              isBadged={Boolean(card.appliedPollId) && !this.isOnThisPick(card)}
              onCardPress={this.handleCardPress}
            />
          ))}
        </HorizontalScrollView>
      </>
    );
  }

  override render() {
    return (
      <View style={[styles.section, ThemeStore.ItemBorderedStyle]}>
        {/* The wager can do without the cards, so nothing is said when they fail to load. */}
        {this.HasFetched.Default
          ? this.renderCards()
          : this.Fetching.Default && <Spinner useDefaultSpacing />}
      </View>
    );
  }
}

const { Row, ScreenPadding, VerticalItemPadding } = StyleConstants;

/**
 * The fixed height of `remaining` keeps the cards below it in place while the spinner comes and
 * goes.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: VerticalItemPadding },
  heading: { alignItems: 'center', paddingHorizontal: ScreenPadding, gap: 4 },
  remaining: { ...Row, justifyContent: 'center', height: 28, gap: 8 },
  cards: { paddingHorizontal: ScreenPadding, gap: 8 },
});
