/*
 * Turns player records into feed rows, and offers pills to choose a category if there are any. The
 * category is the parent's to hold: a press only reports it, and the rows change when it comes
 * back as a prop.
 */
import { observer } from 'mobx-react';
import { type Ref, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerRecord, RosterInfo } from '@/api/records/stats';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { Feed, type FeedProps } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface PlayerFeedProps extends Omit<FeedProps, 'items'> {
  ref?: Ref<Feed>;
  /**
   * Wins over items when both are given.
   */
  players?: readonly PlayerRecord[] | null;
  /** The name under which a tab hands over its players. */
  items?: readonly PlayerRecord[] | null;
  info?: RosterInfo | null;
  category?: string | null;
  onCategoryChange?: (category: string) => unknown;
  /** What stands before each name, if not the jersey. */
  numberType?: string;
}

/** Players in the order given; with `info`, those of one category under the choice of it. */
export const PlayerFeed = observer(function PlayerFeed(props: PlayerFeedProps) {
  const { players: given, items, info, category, onCategoryChange, numberType, style, ...feed } = props;
  const all = given ?? items;
  // Undefined means no filter, so without a category, or with one that info doesn't map, all
  // players are shown.
  const positions = category ? info?.categoryToPositions?.[category] : undefined;
  // Rebuilt only when the list, the positions or the number type is another one; the list is
  // compared by identity, so a changed list must be a new array.
  const rows = useMemo(() => {
    // A player without a position counts as '' and drops out unless the category lists that too.
    const players = positions ? all?.filter(({ position = '' }) => positions.includes(position)) : all;
    return FeedTools.AggregatePlayersForFeed({ players, numberType });
  }, [all, positions, numberType]);
  // The pills also need a current category and a handler, else they stay hidden.
  const pills = info?.categories?.map((id) => ({ id, label: id })) ?? [];
  return (
    <View style={[styles.feed, style]}>
      {pills.length > 0 && category && onCategoryChange ? (
        <PillToggle
          tabs={pills}
          value={category}
          onChange={onCategoryChange}
          isCentered
          style={ThemeStore.LightBottomBorderStyle}
        />
      ) : null}
      <Feed {...feed} items={rows} />
    </View>
  );
});

const styles = StyleSheet.create({ feed: { flex: 1 } });
