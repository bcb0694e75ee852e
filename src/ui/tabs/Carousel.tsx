import { chunk, clamp } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type ComponentType, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlayerRecord } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { clipped } from '@/platform/views/clipped';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CarouselDots } from './CarouselDots';
import { PagerPage } from './PagerPage';
import { SwipeableView } from './SwipeableView';

interface CarouselItem {
  id: Id;
  player?: PlayerRecord | null;
  value?: number | string | null;
}

const RowFlags = { isCompact: true, hideTimestamp: true, hideDetailInfo: true, shouldAnimate: true };

/** Each kind of row finds the item under its own name. */
export interface CarouselRowProps<Item extends CarouselItem>
  extends Record<'play' | 'news' | 'playerBoxScore' | 'teamBoxScore', Item>,
    Record<keyof typeof RowFlags, boolean> {
  /** All performances of the carousel, for a row to open the switcher over them. */
  playerBoxScoreInfos: { player: Item['player']; value: Item['value']; playerBoxScoreId: Id }[] | null;
  style: StyleProp<ViewStyle>;
}

interface CarouselProps<Item extends CarouselItem> {
  items: readonly Item[];
  component: ComponentType<CarouselRowProps<NoInfer<Item>>>;
  /** Items on a page. */
  chunkSize?: number;
  entityType?: ActivityEntities;
  style?: StyleProp<ViewStyle>;
}

/** Compact cards on pages to swipe through. Only the pages reached or dragged towards are drawn. */
export const Carousel = observer(function Carousel<Item extends CarouselItem>(props: CarouselProps<Item>) {
  const { items, component: Row, chunkSize, entityType, style } = props;
  const chunks = chunk(items, chunkSize || 3);
  const maxIndex = Math.max(0, chunks.length - 1);
  const [chosenIndex, setChosenIndex] = useState(0);
  // Pages are reached one by one, so the furthest tells all that are drawn.
  const [lastLoaded, setLastLoaded] = useState(0);
  const activeIndex = Math.min(chosenIndex, maxIndex);

  const pager = useRef<SwipeableView>(null);
  useEffect(() => {
    if (chosenIndex <= maxIndex) return;
    // The page in view has gone with its items.
    setChosenIndex(maxIndex);
    pager.current?.animate({ navigate: true, toIndex: maxIndex, isImmediate: true });
  }, [chosenIndex, maxIndex]);

  const loadNeighbour = (isLeft: boolean) => {
    const index = clamp(activeIndex + (isLeft ? -1 : 1), 0, maxIndex);
    setLastLoaded((last) => Math.max(last, index));
    return index;
  };

  const playerBoxScoreInfos = useMemo(
    () =>
      entityType === ActivityEntities.PlayerBoxScore
        ? items.map(({ id, player, value }) => ({ player, value, playerBoxScoreId: id }))
        : null,
    [items, entityType],
  );
  const border = useContext(ThemeContext).gray0Border;
  const rowStyles = useMemo(
    () => ({ first: [styles.firstRow, border], other: [styles.row, border] }),
    [border],
  );
  const renderRow = (item: Item, index: number) => (
    <Row
      key={item.id}
      play={item}
      news={item}
      playerBoxScore={item}
      teamBoxScore={item}
      {...RowFlags}
      playerBoxScoreInfos={playerBoxScoreInfos}
      style={index === 0 ? rowStyles.first : rowStyles.other}
    />
  );

  return (
    <View style={[clipped, style]}>
      <SwipeableView
        ref={pager}
        androidEnabled
        activeIndex={activeIndex}
        maxIndex={maxIndex}
        onBeginDrag={(towardNext) => loadNeighbour(!towardNext)}
        onChange={(isLeft) => setChosenIndex(loadNeighbour(isLeft))}
        style={[styles.strip, { width: WindowStore.Width * chunks.length }]}
      >
        {chunks.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
          <PagerPage key={index} isActive={index === activeIndex}>
            {index <= lastLoaded && page.map(renderRow)}
          </PagerPage>
        ))}
      </SwipeableView>
      {chunks.length > 1 && (
        <CarouselDots amount={chunks.length} activeIndex={activeIndex} style={styles.dots} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  row: { borderBottomWidth: 1 },
  firstRow: { borderBottomWidth: 1, borderTopWidth: 1 },
  dots: { marginTop: StyleConstants.ScreenPadding },
});
