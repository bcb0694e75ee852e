/*
 * Exercises a page that scrolls on command, refreshes and loads more rows, with a strip of cards
 * at its top that shrink away from the centre. Rows are only a count: loading raises it after a
 * pause, and refreshing sets it back. One loading state feeds the spinners and decides whether the
 * end of the page may ask for more.
 */
import { delay, range } from 'es-toolkit';
import { useContext, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewInstance } from 'react-native';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { TextButton } from '@/ui/buttons/TextButton';
import { DynamicCardScrollView } from '@/ui/lists/DynamicCardScrollView';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

const Scale = 0.65;
/**
 * Used for both the card's width and the scroll distances in `scaleOf`; if the two differed, a
 * card would reach full size away from its resting place.
 */
const TileWidth = CardWidth * Scale;
const PageSize = 8;
/**
 * Five pages of 8. The check only comes before a load, so a number that is no multiple of 8 would
 * be overshot.
 */
const LastRow = 40;
const LoadMs = 400;

function Cards() {
  const { primary33Background } = useContext(ThemeContext);
  // The initialiser runs once, so the same animated value lasts across renders and stays tied to
  // the scroll view.
  const [offset] = useState(() => new Animated.Value(0));
  // A card is full size when the offset equals its index times the tile width, and 0.8 one tile to
  // either side. Card index 2 at an offset of 1.5 tiles is halfway, so 0.9. Clamping holds cards
  // further off at 0.8 instead of letting them shrink on.
  const scaleOf = (index: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((each) => each * TileWidth),
      outputRange: [0.8, 1, 0.8],
      extrapolate: 'clamp',
    });
  return (
    <DynamicCardScrollView animatedValue={offset} scaleFactor={Scale} style={styles.cards}>
      {range(6).map((index) => (
        <Animated.View
          key={index}
          style={[styles.card, primary33Background, { transform: [{ scale: scaleOf(index) }] }]}
        >
          <KivoText bold>Card {index + 1}</KivoText>
        </Animated.View>
      ))}
    </DynamicCardScrollView>
  );
}

/** A page that refreshes and loads on, beginning with too little to fill it, under a strip of cards. */
export function ScrollFrameSamples() {
  const page = useRef<ScreenScrollView>(null);
  const middle = useRef<ViewInstance>(null);
  const [count, setCount] = useState(PageSize);
  // Undefined means idle; the two words tell loading on from refreshing, so that only the matching
  // indicator shows.
  const [loading, setLoading] = useState<'more' | 'anew'>();

  // 'anew' returns to 8 rows; 'more' adds 8 to the count of the render that created this function,
  // so 8 becomes 16.
  const load = async (what: typeof loading) => {
    // Set before the wait, so the next render takes the handler away from PageEnd and reaching the
    // end again asks for nothing.
    setLoading(what);
    await delay(LoadMs);
    setCount(what === 'anew' ? PageSize : count + PageSize);
    setLoading(undefined);
  };

  // Row 5 carries the ref the middle button scrolls to, and it is always there because the count
  // never drops below 8. PageEnd gets null while loading and once 40 rows are shown, which ends
  // the loading.
  return (
    <>
      <View style={styles.buttons}>
        <TextButton text="Top" onPress={() => page.current?.scrollToTop()} />
        <TextButton text="Row 5" onPress={() => page.current?.scrollChildIntoView(middle)} />
        <TextButton text="Bottom" onPress={() => page.current?.scrollToBottom()} />
      </View>
      <ScreenScrollView
        ref={page}
        contentContainerStyle={styles.content}
        isLoading={loading === 'more'}
        isRefreshing={loading === 'anew'}
        onRefresh={() => load('anew')}
      >
        <Cards />
        {range(1, count + 1).map((row) => (
          <View key={row} ref={row === 5 ? middle : undefined} style={StyleConstants.ItemPadding}>
            <KivoText>Row {row}</KivoText>
          </View>
        ))}
        <PageEnd onReached={!loading && count < LastRow ? () => load('more') : null} />
      </ScreenScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, justifyContent: 'space-between' },
  content: { paddingBottom: 48 },
  cards: { flexGrow: 0 },
  card: {
    width: TileWidth,
    height: CardHeight * Scale,
    borderRadius: StyleConstants.LargeBorderRadius,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
