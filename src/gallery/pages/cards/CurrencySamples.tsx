/*
 * Gathers the widgets that deal with currency: fees, offers and number entry first, then what
 * cards sell for, and last the upsell of a pass. The data is fixed and sits at the top of the
 * module. The keypad is the one live part: its handle is kept in state, and its value is read back
 * into the label above which it stands.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AllEmojis } from '@/constants/Emojis';
import { MinimalPlayerCard } from '@/features/marketplace/marketData/MinimalPlayerCard';
import { ZibPriceDisplay } from '@/features/marketplace/marketData/ZibPriceDisplay';
import { FeatureUpsell } from '@/features/passes/page/FeatureUpsell';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText, player } from '@/gallery/sampleData';
import { CurrencyOffer } from '@/shared/currency/purchase/CurrencyOffer';
import { VirtualCurrencyEntryFeeDisplay } from '@/shared/currency/VirtualCurrencyEntryFeeDisplay';
import { NumberEntryControl, type NumberEntryHandle } from '@/shared/numberEntry/NumberEntryControl';
import { BarLineChart } from '@/ui/charts/barLine/BarLineChart';

/**
 * The index starts at 0, so the labels run from `3/1` to `3/7`. The zero on the sixth day shows
 * how the chart treats an empty bar.
 */
const sales = [12, 30, 21, 40, 8, 0, 26].map((value, day) => ({
  value,
  primaryLabel: `3/${day + 1}`,
  displayValue: String(value),
}));
/**
 * Seven prices for seven bars: keep the two lists the same length, so that each day has both.
 */
const prices = [1200, 1350, 1280, 2100, 2500, 2500, 1900].map((value) => ({ value }));

/**
 * The three differ in what they carry besides the price: nothing, a discount, and a label for the
 * best offer.
 */
const products = [
  { priceId: 'price_500', amountLabel: '500', price: '4.99' },
  { priceId: 'price_1100', amountLabel: '1,100', price: '9.99', discountDisplay: '+10%' },
  { priceId: 'price_2400', amountLabel: '2,400', price: '19.99', bestLabel: 'Popular' },
];

/**
 * `Max` holds the same 500 as the `maxValue` given to the control below: change them together. It
 * alone has `isDirectSet`, as its value is a final amount and not a step.
 */
const presets = [
  { label: '+10', value: 10 },
  { label: '+100', value: 100 },
  { label: 'Max', value: 500, isDirectSet: true },
];

/**
 * Each line fills different optional fields: the first a description and a subtext, the second
 * custom emojis, the third none.
 */
const upsellInfo = {
  header: 'Get the pass',
  subHeader: 'Back your player for the whole season.',
  helpUrlType: 'virtualCurrency',
  upsells: [
    { emojiId: AllEmojis.Money, text: 'Earn Zib', description: longText, subtext: 'Paid once a day' },
    { emojiId: AllEmojis.Fire, text: 'Own emojis', customEmojis: [{ id: AllEmojis.Goat, name: 'goat' }] },
    { emojiId: AllEmojis.Star, text: 'A badge by your name' },
  ],
};

export const CurrencySamples = observer(function CurrencySamples() {
  // The setter itself is the ref, so mounting the control stores its handle and causes the render
  // that can read it; a `useRef` would fill silently. Before that the handle is null, and the
  // label says 0. Since the component is an observer, a later change of `value` redraws the label
  // if it is observable.
  const [keypad, setKeypad] = useState<NumberEntryHandle | null>(null);
  // Spread into both rows. In the second, `value={0}` comes after the spread and so wins over
  // 4.26; placed before it, it would be lost.
  const card = { value: 4.26, rarityLabel: 'Rare', serialDisplay: '#12' };
  return (
    <Samples>
      <Section title="Paying">
        <Sample label="an entry fee over the balance" isWide>
          <VirtualCurrencyEntryFeeDisplay zibEntry="250" zibEntryDetails="Paid back if it does not fill." />
        </Sample>
        <Sample label="topping up" isWide>
          <CurrencyOffer info={{ products }} messageLines={null} />
        </Sample>
        <Sample label={`a keypad up to 500, at ${keypad?.value ?? 0}`} isWide>
          <NumberEntryControl ref={setKeypad} presets={presets} maxValue={500} />
        </Sample>
      </Section>
      <Section title="What a card is worth">
        <Sample label="sales as bars, their price as a line" isWide>
          <BarLineChart
            barData={sales}
            lineData={prices}
            leftAxisIcon="virtualCurrency"
            rightAxisLabel="Sales"
            xAxisLabel="Day"
            style={styles.chart}
          />
        </Sample>
        <Sample label="a price">
          <ZibPriceDisplay amount="1,250" />
        </Sample>
        <Sample label="with that of a point">
          <ZibPriceDisplay amount="1,250" zibPerRating="293" color="primary" />
        </Sample>
        <Sample label="a card as a row" isWide>
          <MinimalPlayerCard {...card} player={{ ...player, displayName: longText }} prestige={3} />
        </Sample>
        <Sample label="without a player, of no value" isWide>
          <MinimalPlayerCard {...card} value={0} prestige={1} />
        </Sample>
      </Section>
      <FeatureUpsell upsellInfo={upsellInfo} />
    </Samples>
  );
});

const styles = StyleSheet.create({ chart: { height: 220 } });
