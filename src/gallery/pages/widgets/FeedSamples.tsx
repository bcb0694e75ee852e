/*
 * Fills a Feed with 5000 rows of five alternating kinds and offers a button that puts new rows on
 * top, to try out a long, mixed list.
 */
import { range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { longText } from '@/gallery/sampleData';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

const avatarSource = 'assets/user/default/Medium/1001_mara.webp';
/**
 * Eight values between -5 and 17 that depend on the row: for id 3 the first is 3 % 23 - 5 = -2 and
 * the last 52 % 23 - 5 = 1.
 */
const bars = (id: number) =>
  range(8).map((bar) => ({ primaryLabel: `G${bar + 1}`, value: ((id + bar * 7) % 23) - 5 }));

/**
 * Picked by id % 5, so row 7 is built by the third entry.
 */
const kinds: ((id: number) => FeedItem)[] = [
  (id) => ({ type: 'EphemeralInfo', id, info: { display: `Row ${id}` } }),
  (id) => ({ type: 'EphemeralInfo', id, info: { display: `Row ${id}. ${longText}`, avatarSource } }),
  (id) => ({ type: 'GeneralListItem', id, label: `Row ${id}` }),
  (id) => ({ type: 'BarChartItem', id, header: `Row ${id}`, data: [{ title: 'Points', data: bars(id) }] }),
  (id) => ({ type: 'TextButtonItem', id, text: `Row ${id} opens a screen`, screen: 'Theme' }),
];

const news = (id: number): FeedItem => ({
  type: 'EphemeralInfo',
  id,
  info: { display: `News ${id}`, color: 'primary' },
});

export function FeedSamples() {
  // Passing a function builds the rows on the first render only. Their ids are 0 to 4999, so
  // items.length is the next free id: the first news row gets 5000, the second 5001.
  const [items, setItems] = useState(() => range(5000).map((id) => kinds[id % kinds.length](id)));
  return (
    <>
      <View style={styles.controls}>
        <PrimaryButton size="sm" text="Add a row" onPress={() => setItems([news(items.length), ...items])} />
      </View>
      <Feed testID="feed" items={items} showFeedBuffer feedBufferDisplay="New rows" />
    </>
  );
}

const styles = StyleSheet.create({ controls: { alignItems: 'center', padding: 8 } });
