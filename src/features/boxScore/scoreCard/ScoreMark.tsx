/*
 * Draws a hole's score inside the outlines that its play type calls for. The table gives the
 * shape, the number of nested outlines and whether a slash crosses them; the component draws the
 * outer outline itself and recurses for the inner ones.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HoleRecord } from '@/api/records/scoreCards';
import { GolfPlayTypes } from '@/constants/SharedConstants';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface Mark {
  shape: 'ring' | 'square';
  /** How many more of them lie inside it. */
  inner?: number;
  isStruck?: boolean;
}

/**
 * A type that is not listed, such as par, gets no outline at all.
 */
const Marks: Partial<Record<GolfPlayTypes, Mark>> = {
  [GolfPlayTypes.Albatross]: { shape: 'ring', inner: 2 },
  [GolfPlayTypes.Eagle]: { shape: 'ring', inner: 1 },
  [GolfPlayTypes.Birdie]: { shape: 'ring' },
  [GolfPlayTypes.Bogey]: { shape: 'square' },
  [GolfPlayTypes.DoubleBogey]: { shape: 'square', inner: 1 },
  [GolfPlayTypes.TripleBogey]: { shape: 'square', isStruck: true },
  [GolfPlayTypes.QuadBogeyPlus]: { shape: 'square', isStruck: true },
};

/** A hole's score as golfers write it: in rings under par, in squares over it. */
export function ScoreMark({ hole }: { hole: HoleRecord }) {
  const { type, score, display, emojiId, isGreen, isRed } = hole;
  const { primaryBorder, secondaryBackground } = useContext(ThemeContext);
  const mark = type && Marks[type];
  const outline = mark && [styles[mark.shape], primaryBorder];

  // Each call draws one outline and leaves the rest to the next. An albatross has inner 2, so the
  // outer ring holds inside(2), then inside(1), then the score from inside(0): three rings in all.
  const inside = (outlines: number): ReactNode =>
    outlines === 0 ? (
      <KivoText bold>{score}</KivoText>
    ) : (
      <View testID={mark?.shape} style={[styles.inner, outline]}>
        {inside(outlines - 1)}
      </View>
    );

  // An emoji replaces the score in any mark. Nested marks show the plain score; otherwise a
  // non-empty display text comes first, and green wins if both colour flags are set.
  function renderContent() {
    if (emojiId) return <KivoImage emojiId={emojiId} size={16} />;
    if (mark?.inner) return inside(mark.inner);
    return (
      <KivoText bold color={isGreen ? 'green' : isRed ? 'red' : 'default'}>
        {display || score}
      </KivoText>
    );
  }

  // The slash comes before the content, so the score is drawn over it.
  return (
    <View testID={mark?.shape} style={[styles.box, outline]}>
      {mark?.isStruck && <View testID="slash" style={[styles.slash, secondaryBackground]} />}
      {renderContent()}
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * At the full width of 30, a radius of 15 makes the ring a circle. Border and padding take 4 from
 * each nested outline: 30, 26, 22.
 */
const styles = StyleSheet.create({
  // The smallest phone has less room.
  box: { ...centred, width: '100%', maxWidth: 30, aspectRatio: 1, marginVertical: 2 },
  inner: { ...centred, width: '100%', height: '100%' },
  ring: { borderWidth: 1, padding: 1, borderRadius: 15 },
  square: { borderWidth: 1, padding: 1 },
  slash: { position: 'absolute', width: '133%', height: 1, transform: [{ rotate: '-45deg' }] },
});
