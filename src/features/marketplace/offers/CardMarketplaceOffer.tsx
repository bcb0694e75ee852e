/*
 * Draws a whole offer from top to bottom: time left, the card or pass, when it was made, its
 * state, the amount, who made it and the buttons to act on it. What appears follows from the
 * offer's own fields; no state is kept here. Presses either lead elsewhere, to the auction, a pass
 * or the form for a new offer, or go through OfferButtons, which calls onComplete so that the host
 * can fetch the offer again.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CardOffer } from '@/api/records/marketplace';
import { CardMarketplaceOfferStatuses } from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { CountdownTimer } from '@/shared/cards/marketplace/CountdownTimer';
import { pressTradedPass } from '@/shared/cards/marketplace/pressTradedPass';
import { UserPassCard } from '@/shared/cards/UserPassCard';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { TextColor } from '@/ui/theme/ThemeStore';
import { OfferButtons } from './OfferButtons';

interface CardMarketplaceOfferProps {
  offer: CardOffer;
  /** An action has changed the offer. The card never loads it again by itself. */
  onComplete?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The type demands an offer already known to be for a pass, which the isUserPass check at the call
 * provides. The collection it passes on is that of the offer's receiver, not of the one who made
 * it.
 */
function openOfferedPass(offer: CardOffer & { isUserPass: true }) {
  const { id: offerId, to, cardId, listingType } = offer;
  return pressTradedPass(offer, {
    collection: { userId: to.userId, offerId, source: 'marketplacelisting' },
    // Wrapped in a function, so the market data modal opens when pressTradedPass calls for it and
    // not while the options are built.
    openMarketData: () => ModalStore.Modals.CardMarketplaceFmv({ cardId, listingType }),
  });
}

/**
 * Empty text yields nothing, so the three notes can be passed without checks of their own. A null
 * line limit lets long server texts wrap in full.
 */
const renderNote = (text?: string | null) =>
  text ? (
    <KivoText type="timestamp" color="secondary" centered numberOfLines={null}>
      {text}
    </KivoText>
  ) : null;

/** What somebody would pay for another's card or pass. */
export const CardMarketplaceOffer = memo(function CardMarketplaceOffer(props: CardMarketplaceOfferProps) {
  // The memo compares offer and onComplete by reference. A host therefore has to pass a new offer
  // object after a change, and a stable callback if it wants to avoid needless redraws.
  const { offer, onComplete, style } = props;
  const { listingId, listingType, cardId, timestamp, detailDisplay, copy, from } = offer;
  // Opens the form for a new offer on the same card and does not touch this one; onComplete is not
  // called afterwards.
  const offerMore = () =>
    void ModalStore.Modals.CreateCardMarketplaceListing({ listingType, cardId, type: 'offer' });
  // The countdown shows just while the offer is open. "Auction" and "Offer more" sit inside the
  // detail line, so without a detailDisplay neither appears, even if listingId or canOfferAgain is
  // set.
  return (
    <View role="article" testID="offer" style={[styles.offer, style]}>
      {offer.status === CardMarketplaceOfferStatuses.Open && (
        <CountdownTimer dateTime={offer.expiresAt} color="secondary" />
      )}
      {offer.isUserPass ? (
        <UserPassCard pass={offer.card} hideUser onPress={() => openOfferedPass(offer)} />
      ) : (
        <EntityCardDisplay card={offer.card} canTransfer={false} canToggleUntouchable={false} />
      )}
      {renderNote(timestamp && MomentTools.GetReadableTimestamp(timestamp))}
      {detailDisplay ? (
        <View style={styles.detail}>
          <KivoText bold color={(offer.detailDisplayColor || 'secondary') as TextColor} style={styles.status}>
            {detailDisplay}
          </KivoText>
          {listingId ? (
            <TextButton
              text="Auction"
              onPress={() => void Navigation.CardMarketplaceListing.Push({ listingId })}
            />
          ) : null}
          {offer.canOfferAgain && <TextButton text="Offer more" onPress={offerMore} />}
        </View>
      ) : null}
      <VirtualCurrencyAmountDisplay amountDisplay={offer.amountDisplay} size={14} type="heading2" isDynamic />
      {renderNote(copy?.subtext)}
      {from.user && <UserNameAvatarDisplay user={from.user} size={20} isClickable />}
      <OfferButtons offer={offer} onComplete={onComplete} />
      {renderNote(copy?.pendingText)}
    </View>
  );
});

/**
 * The status text may shrink within the full-width limit, so a long one makes way for the buttons
 * beside it.
 */
const styles = StyleSheet.create({
  offer: { alignItems: 'center', gap: 6, paddingHorizontal: StyleConstants.ScreenPadding },
  detail: { ...StyleConstants.Row, gap: 12, maxWidth: '100%' },
  status: { flexShrink: 1, lineHeight: 28 },
});
