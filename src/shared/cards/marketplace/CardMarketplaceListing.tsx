/*
 * Draws one auction from its ListingModel and starts what the user can do with it. The countdown,
 * bid count, face, detail, price and winner form one block that can be pictured, and the buttons
 * stand below it. Bids go through the model, whose Record is read while drawing, so a live update
 * or the reply to a bid shows up here. The bid history and the options open as modals.
 */
import { observer } from 'mobx-react';
import { useContext, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { serverIcon } from '@/constants/IconName';
import { CardWidth } from '@/constants/LayoutSizes';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { MomentTools } from '@/core/tools/MomentTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { readAsOne } from '@/platform/input/readingOrder';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CountdownTimer } from './CountdownTimer';
import { ListingFace } from './ListingFace';
import type { ListingModel } from './ListingModel';

interface CardMarketplaceListingProps {
  listing: ListingModel;
  /**
   * Takes the card's width from WindowStore in place of the fixed CardWidth, and lets the main
   * button shrink with it.
   */
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a running auction has above and below its card. */
export const ListingFrameHeight = 96;

/** One auction: the time left, what is listed, its price, and the way to bid. */
export const CardMarketplaceListing = observer(function CardMarketplaceListing(
  props: CardMarketplaceListingProps,
) {
  const { listing, isCompact, style } = props;
  const { id: listingId, Record: record } = listing;
  // canBid decides whether there is a row of buttons at all. Within it, the listing's own user
  // gets "View", which opens the bids, where others get "Bid".
  const { endsAt, bidCountDisplay, currentBidPriceIcon, isTopBidder, canBid, isListingUser } = record;
  const theme = useContext(ThemeContext);
  // Covers the block from the countdown to the winner. The row of buttons lies outside, so it is
  // not in the picture.
  const picture = useRef<ViewInstance>(null);
  // While true, the pictured block has padding and the theme's background, so that it does not
  // depend on what lies behind it on the screen.
  const [isScreenshotting, setScreenshotting] = useState(false);
  const isOpen = record.status === 'open';
  // Once there is a winner, their name is shown and the mark of the top bidder goes.
  const winner = record.winnerInfo?.user;
  // The record's own text comes first. Without one, an open auction shows nothing here, as its
  // countdown already tells the time, and any other shows when it ended. An empty text counts as
  // none.
  const detail = record.detailDisplay || (isOpen ? null : MomentTools.GetReadableTimestamp(endsAt));

  const showBids = () => void ModalStore.Modals.CardMarketplaceBidHistory({ listingId });

  // Waits until the menu has closed. The look for the picture is switched on only when the menu
  // asks for the ref, and switched off at the end whether or not it did.
  async function showOptions() {
    // TakeCancellation is handed over detached from its model, so it must not rely on being called
    // as a method.
    await ModalStore.Modals.CardMarketplaceListingMenu({
      listingId,
      onCancelled: listing.TakeCancellation,
      getScreenshotRef() {
        setScreenshotting(true);
        return picture;
      },
    });
    setScreenshotting(false);
  }

  // Built once for two places: beside the main button when canBid holds, and otherwise in the
  // right corner of the price line.
  const menuButton = (
    <TouchableIcon
      name="ellipsis"
      size={16}
      fill={theme.secondaryTextColor}
      aria-label="Listing options"
      onPress={() => void showOptions()}
      style={[styles.menu, theme.itemBackground]}
    />
  );

  // The inner view is marked as not collapsable because Android may flatten a view that only
  // groups others, and the ref would then have no native view to picture.
  return (
    <View
      role="article"
      testID="listing"
      style={[{ width: isCompact ? WindowStore.CompactCardWidth : CardWidth }, style]}
    >
      <View ref={picture} collapsable={false} style={isScreenshotting && [styles.pictured, theme.background]}>
        <View style={[styles.line, styles.auction]}>
          {isOpen && <CountdownTimer dateTime={endsAt} color="secondary" />}
          {bidCountDisplay ? (
            <KivoTouchable aria-label={`Bids: ${bidCountDisplay}`} onPress={showBids} style={styles.bids}>
              <Icon name="gavel" size={12} fill={theme.primaryColor} />
              <RotatingText text={bidCountDisplay} color="primary" bold />
            </KivoTouchable>
          ) : null}
        </View>
        <ListingFace listing={record} isCompact={isCompact} />
        {detail ? (
          <KivoText type="timestamp" color="secondary" centered numberOfLines={null} style={styles.detail}>
            {detail}
          </KivoText>
        ) : null}
        <View style={[styles.line, styles.price]}>
          <VirtualCurrencyAmountDisplay
            amountDisplay={record.currentBidPriceDisplay}
            icon={currentBidPriceIcon ? serverIcon(currentBidPriceIcon) : null}
            color={isTopBidder ? 'green' : undefined}
            type="header"
            size={12}
            isDynamic
          />
          {isTopBidder && !winner && (
            <View {...readAsOne} role="img" aria-label="You are the top bidder">
              <UserAvatar user={AuthStore.Info} size={20} />
            </View>
          )}
          {!canBid && <View style={styles.corner}>{menuButton}</View>}
        </View>
        {winner && <UserNameAvatarDisplay user={winner} size={20} isClickable style={styles.winner} />}
      </View>
      {canBid && (
        <View style={[styles.line, styles.buttons]}>
          <View style={styles.balance} />
          <PrimaryButton
            text={isListingUser ? 'View' : 'Bid'}
            size="sm"
            isNarrow
            onPress={isListingUser ? showBids : () => void listing.Bid()}
            style={isCompact ? styles.narrow : styles.wide}
          />
          {menuButton}
        </View>
      )}
    </View>
  );
});

/**
 * ListingFrameHeight is the sum of the fixed parts: 24 + 4 for the auction line, 36 for the price
 * and 32 for the buttons make 96. Changing one of them means changing the constant too; detail and
 * winner are not counted in it. The width of balance has to equal that of menu, or the main button
 * moves off centre.
 */
const styles = StyleSheet.create({
  pictured: { paddingVertical: 8 },
  line: { ...StyleConstants.Row, justifyContent: 'center' },
  auction: { height: 24, marginBottom: 4, gap: 10 },
  bids: { ...StyleConstants.Row, gap: 4 },
  detail: { marginTop: 6 },
  price: { height: 36, gap: 6 },
  winner: { alignSelf: 'center', maxWidth: '100%' },
  buttons: { height: 32, justifyContent: 'space-between', gap: 4 },
  /** Holds the button in the middle. */
  balance: { width: 32 },
  narrow: { flex: 1, maxWidth: 80 },
  wide: { minWidth: 140 },
  corner: { position: 'absolute', right: 0 },
  menu: { width: 32, height: 32, borderRadius: 16 },
});
