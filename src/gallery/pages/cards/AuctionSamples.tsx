/*
 * Shows auction listings in their several states and countdowns at several distances from their
 * end. Each listing is a common running auction with a few fields laid over it, wrapped in a
 * ListingModel.
 */
import dayjs from 'dayjs';
import type { CardListing } from '@/api/records/marketplace';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { cardOf } from '@/gallery/sampleCards';
import { user } from '@/gallery/sampleData';
import { CardMarketplaceListing } from '@/shared/cards/marketplace/CardMarketplaceListing';
import { CountdownTimer } from '@/shared/cards/marketplace/CountdownTimer';
import { ListingModel } from '@/shared/cards/marketplace/ListingModel';

/**
 * Counts from the moment the module loads, so opening the page again does not restart the clocks.
 * A negative number gives a time in the past.
 */
const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').toISOString();

const running = {
  ...{ id: 1, card: cardOf(), status: 'open', endsAt: inMinutes(200) },
  ...{ canBid: true, currentBidPriceDisplay: '1,250', bidCountDisplay: '12' },
};
const over = { status: 'sold', canBid: false, endsAt: inMinutes(-90) };

/**
 * Later spreads win: `Won` becomes sold, closed to bids and ended 90 minutes ago, yet keeps the
 * price of 1,250 and the 12 bids from `running`.
 */
const listings = Object.entries({
  Running: {},
  Leading: { isTopBidder: true },
  'Own, for its target only': { isListingUser: true, bidCountDisplay: '', currentBidPriceIcon: 'lightning' },
  Won: { ...over, isTopBidder: true, winnerInfo: { user } },
  Cancelled: { ...over, detailDisplay: 'Cancelled' },
}).map(([label, fields]) => ({ label, listing: new ListingModel({ ...running, ...fields } as CardListing) }));

/**
 * 3190 minutes are 2 days, 5 hours and 10 minutes; 200 are 3 hours and 20 minutes. The times
 * differ, so they can serve as React keys.
 */
const ends = [3190, 200, 12, -1].map(inMinutes);

/**
 * The large sample takes `listings[0]`, so `Running` has to stay first.
 */
export function AuctionSamples() {
  return (
    <Samples>
      <Section title="Listings">
        {listings.map(({ label, listing }) => (
          <Sample key={label} label={label}>
            <CardMarketplaceListing listing={listing} isCompact />
          </Sample>
        ))}
        <Sample label="Large">
          <CardMarketplaceListing listing={listings[0].listing} />
        </Sample>
      </Section>
      <Section title="Countdowns">
        <Sample label="Days, hours, minutes, over">
          {ends.map((dateTime) => (
            <CountdownTimer key={dateTime} dateTime={dateTime} />
          ))}
        </Sample>
      </Section>
    </Samples>
  );
}
