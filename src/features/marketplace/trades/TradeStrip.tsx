/*
 * Lays out both sides of a trade in one horizontal row, with an arrow icon between them. When one
 * side has many cards, the second side's cards and boosters are held back at first. Either a
 * scroll or a measurement showing that the content fits the strip releases them, and they then
 * stay for as long as the strip is mounted.
 */
import { useContext, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CardTrade, CardTradeSide } from '@/api/records/cards';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { Icon } from '@/ui/icons/Icon';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PrestigedPlaceholder } from './PrestigedPlaceholder';

const MaxCompactCards = 5;

/** What both sides give. Of a large trade the second side is drawn only once it could come into view. */
export function TradeStrip({ trade: { from, to }, canTransfer }: { trade: CardTrade; canTransfer: boolean }) {
  const { gray2 } = useContext(ThemeContext);
  // Cards alone count here, not boosters or burned cards. Five cards a side keep the normal size;
  // a sixth on either side makes every tile ultra compact and allows the cap.
  const isUltraCompact = Math.max(from.cards.length, to.cards.length) > MaxCompactCards;
  // Goes from true to false and never back, so tiles that have been drawn don't vanish again.
  const [isCapped, setIsCapped] = useState(true);
  // A ref and not state, since storing a width should not cause a render by itself. The same
  // object is written to throughout the strip's life.
  const widths = useRef({ strip: 0, content: 0 }).current;

  // What fits the strip cannot be scrolled, so no scroll would ever bring the rest.
  const measure = (which: keyof typeof widths, width: number) => {
    widths[which] = width;
    // The two widths arrive in separate events, so the test runs after each. Zero content means
    // nothing is measured yet. With a strip of 390, content of 300 lifts the cap, while content of
    // 700 leaves it to the first scroll.
    if (widths.content > 0 && widths.content <= widths.strip) setIsCapped(false);
  };

  // A side without burned cards gives undefined, which draws nothing. These tiles come before the
  // side's own cards and are not held back by the cap.
  const renderBurned = ({ burned }: CardTradeSide) =>
    burned?.map(({ cardId, newCardId }) => <PrestigedPlaceholder key={cardId} newCardId={newCardId} />);

  const renderTiles = ({ user, userLabel, cards, boosters }: CardTradeSide) => {
    const tile = { user, userLabel, canTransfer, isUltraCompact, showUserInfo: true };
    return (
      <>
        {cards.map((card) => (
          <CompactEntityCardDisplay key={card.id} card={card} {...tile} />
        ))}
        {boosters.map((booster) => (
          <CompactEntityCardDisplay key={booster.id} card={booster} isBooster {...tile} />
        ))}
      </>
    );
  };

  return (
    <HorizontalScrollView
      testID="trade-strip"
      alwaysBounceHorizontal
      contentContainerStyle={styles.content}
      onScroll={() => setIsCapped(false)}
      onLayout={({ nativeEvent }) => measure('strip', nativeEvent.layout.width)}
      onContentSizeChange={(width) => measure('content', width)}
    >
      {renderBurned(from)}
      {renderTiles(from)}
      <Icon name="arrowLeftRight" fill={gray2} style={styles.swap} />
      {renderBurned(to)}
      {!(isCapped && isUltraCompact) && renderTiles(to)}
    </HorizontalScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 6, paddingTop: 6, paddingHorizontal: StyleConstants.ScreenPadding },
  swap: { alignSelf: 'center', marginHorizontal: 2, marginBottom: 18 },
});
