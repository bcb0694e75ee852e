/*
 * Lays out the choices of a ListingDraft: prices, bidding, duration and notifications. It keeps no
 * state of its own; inputs call the draft's actions, and the observers redraw from the draft. An
 * offer shows one price section, for its amount. A listing shows its price and the bidding switch,
 * and the starting bid once bids are allowed.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { ListingDraft } from './ListingDraft';
import { FmvMedianPreview } from './marketData/FmvMedianPreview';
import { NotificationMenu } from './NotificationMenu';

/**
 * The heading of a section, which PriceSection passes on untouched.
 */
interface Words {
  label: string;
  description?: string;
}

/**
 * An empty description yields null instead of the empty string, since React Native expects strings
 * to sit inside a text component. Without children it is just a heading, as for the duration,
 * whose toggle follows outside the section's padding.
 */
function Section({ label, description, children }: Words & { children?: ReactNode }) {
  return (
    <View style={styles.section}>
      <KivoText bold>{label}</KivoText>
      {description ? (
        <KivoText color="secondary" numberOfLines={null}>
          {description}
        </KivoText>
      ) : null}
      {children}
    </View>
  );
}

/**
 * Edits whichever of the draft's two prices it is given. It is an observer of its own, so dragging
 * a slider redraws this section and not the whole form, which itself reads neither price.
 */
const PriceSection = observer(function PriceSection(
  props: Words & { draft: ListingDraft; price: 'minBidPrice' | 'buyNowPrice'; hasMedian: boolean },
) {
  // What is left after taking out the three named props is the label and the description. The
  // label also names the slider for screen readers.
  const { draft, price, hasMedian, ...words } = props;
  // Both prices share the same minimum, maximum and steps. The median needs hasMedian as well as
  // the card's permission to show market data; the form sets hasMedian on the price of a listing
  // or the amount of an offer, so it appears at most once.
  const { info } = draft;
  return (
    <Section {...words}>
      <VirtualCurrencyAmountDisplay amountDisplay={draft[price]} type="heading2" style={styles.price} />
      <RangeInput
        aria-label={words.label}
        min={info.minBidPrice}
        max={info.maxBidPrice}
        increment={info.bidIncrement}
        incrementRanges={info.bidIncrementRanges}
        defaultValue={draft[price]}
        isLabelExternal
        yieldsToScroll
        onChange={(value) => draft.SetPrice(price, value)}
      />
      {hasMedian && info.card.showMarketData && <FmvMedianPreview {...draft.subject} />}
    </Section>
  );
});

/** The choices of a listing or an offer, under its card. */
export const ListingForm = observer(function ListingForm({ draft }: { draft: ListingDraft }) {
  // Switching bids off removes the starting bid from view but not from the draft, so switching
  // them on again brings back the amount chosen before. Notifications get a heading only if the
  // terms offer options.
  const { info, isOffer, allowBids, notificationOptions } = draft;
  return (
    <>
      <CompactEntityCardDisplay
        card={info.card}
        isUserPass={info.isUserPass}
        canInteract={false}
        canNavigate={false}
        hideUser
        hideEarningDisplay
        style={styles.card}
      />
      {!isOffer && (
        <>
          <PriceSection
            draft={draft}
            price="buyNowPrice"
            label="Price"
            description={info.buyNowDescription}
            hasMedian
          />
          <SwitchInput
            label="Bidding"
            labelType="default"
            labelBold
            description="Allow bids for less than the target price"
            isEnabled={allowBids}
            onToggle={draft.ToggleBids}
          />
        </>
      )}
      {(isOffer || allowBids) && (
        <PriceSection
          draft={draft}
          price="minBidPrice"
          label={isOffer ? 'Offer amount' : 'Starting bid'}
          description={info.bidDescription}
          hasMedian={isOffer}
        />
      )}
      <Section
        label={isOffer ? 'Offer duration' : 'Listing duration'}
        description={info.listingDurationDescription}
      />
      <PillToggle
        options={info.durationOptions}
        value={draft.durationInHours}
        type="heading4"
        onChange={draft.SetDuration}
      />
      {notificationOptions.length > 0 && (
        <>
          <Section label="Notifications" />
          <NotificationMenu
            options={notificationOptions}
            settings={draft.notificationSettings}
            onToggle={draft.ToggleNotification}
          />
        </>
      )}
    </>
  );
});

/**
 * The horizontal padding matches the screen's, so headings and sliders line up with the rest.
 */
const styles = StyleSheet.create({
  card: { marginTop: StyleConstants.ScreenPadding },
  section: { paddingHorizontal: StyleConstants.ScreenPadding, paddingTop: 16, paddingBottom: 4, gap: 2 },
  price: { marginTop: 6 },
});
