/*
 * Shows three ways of paging sideways: a carousel, a swipeable row that keeps three pages mounted,
 * and tabs with a page each. The month pager and each set of tabs hold their own position in
 * state, so they move independently. Pages take their width from WindowStore.
 */
import { range } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { Samples, Section } from '@/gallery/Sample';
import { Carousel, type CarouselRowProps } from '@/ui/tabs/Carousel';
import { SwipeableView } from '@/ui/tabs/SwipeableView';
import type { TabRecord } from '@/ui/tabs/Tab';
import { Tabs } from '@/ui/tabs/Tabs';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const plays = range(1, 8).map((id) => ({ id }));
const months = ['October', 'November', 'December', 'January'];
/**
 * The label is also the id, so labels must be unique within a set of tabs.
 */
const toTab = (label: string): TabRecord => ({ id: label, label });
const rounds = ['First round', 'Second round', 'Quarter-finals', 'Semi-finals', 'Final'].map(toTab);
const gameTabs: TabRecord[] = [
  { ...toTab('Feed'), detail: 'Top', hasOptions: true, secondaryIcon: 'caretDown' },
  ...['Markets', 'Game', 'ALD', 'FOX'].map(toTab),
];

/**
 * The sections are given null and serve as headings only; the pagers follow them as siblings
 * instead of children.
 */
export function PagerSamples() {
  return (
    <Samples>
      <Section title="Carousel">{null}</Section>
      <Carousel items={plays} component={PlayRow} />
      <Section title="Three pages at a time">{null}</Section>
      <Months />
      <Section title="Tabs">{null}</Section>
      <PlainTabs tabs={gameTabs} />
      <PlainTabs tabs={rounds} isSelectorScrollable />
    </Samples>
  );
}

const PlayRow = ({ play, style }: CarouselRowProps<{ id: number }>) => (
  <View style={[StyleConstants.ItemPadding, style]}>
    <KivoText>Play {play.id}</KivoText>
  </View>
);

/**
 * `text` may be undefined, which the month pager uses for the blank pages beyond its ends.
 */
const Page = observer(({ text }: { text?: string }) => (
  <View style={[styles.page, WindowStore.WidthStyle]}>
    <KivoText color="secondary">{text}</KivoText>
  </View>
));

/**
 * Three pages lie side by side, and the row is pulled left by one window width so that the middle
 * one is in view. At a width of 400 the row is 1200 wide with a left margin of -400. After a swipe
 * the index moves by one and the new middle page takes that place.
 */
const Months = observer(() => {
  const [index, setIndex] = useState(1);
  const { Width } = WindowStore;
  // The month number is the key, so going from index 1 to 2 keeps pages 1 and 2 mounted and swaps
  // only 0 for 3. At index 0 the left page reads `months[-1]`, which is undefined and leaves it
  // blank; the right page does the same at index 3.
  return (
    <SwipeableView
      offsetEnabled
      androidEnabled
      activeIndex={index}
      maxIndex={months.length - 1}
      onComplete={(isLeft) => setIndex(index + (isLeft ? -1 : 1))}
      style={[styles.months, { width: 3 * Width, marginLeft: -Width }]}
    >
      {[index - 1, index, index + 1].map((month) => (
        <Page key={month} text={months[month]} />
      ))}
    </SwipeableView>
  );
});

function PlainTabs(props: { tabs: TabRecord[]; isSelectorScrollable?: boolean }) {
  // Starts on the first tab, so `tabs` must not be empty. The pages are mapped from the same
  // array, which keeps them in the order of the tabs.
  const [value, setValue] = useState(props.tabs[0].id);
  return (
    <View style={styles.tabs}>
      <Tabs {...props} value={value} onChange={setValue}>
        {props.tabs.map(({ id }) => (
          <Page key={id} text={`The page of ${id}`} />
        ))}
      </Tabs>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: 70, alignItems: 'center', justifyContent: 'center' },
  months: { flexDirection: 'row' },
  tabs: { height: 112 },
});
