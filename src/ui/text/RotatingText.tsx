import { memo, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { unspoken } from '@/platform/input/rowActions';
import { KivoText, type KivoTextProps, typeStyles } from './KivoText';
import { Roll } from './Roll';
import { getIsFalling, getRollingPieces, type RollingPiece, RollMs } from './rolling';

type Look = 'type' | 'color' | 'bold' | 'centered' | 'numberOfLines' | 'disableFontSizeScaling';

interface RotatingTextProps extends Pick<KivoTextProps, Look | 'role' | 'testID'> {
  text?: string | number | null;
  /** What it rolls from when it is first shown. */
  defaultText?: string;
  /** Rolls in when it is first shown. */
  rotateOnMount?: boolean;
  /** For counts that change many times a second: shows one change a second. */
  isThrottled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const ThrottleMs = 1000;

/** Neither the values that come meanwhile nor the device's clock, which may be set back, put the next change off. */
function useThrottled(value: string, isThrottled: boolean) {
  const [shown, setShown] = useState({ value, isNew: false });
  if (isThrottled && !shown.isNew && shown.value !== value) setShown({ value, isNew: true });
  useEffect(() => {
    if (!shown.isNew) return;
    const timer = setTimeout(() => setShown({ ...shown, isNew: false }), ThrottleMs);
    return () => clearTimeout(timer);
  }, [shown]);
  return isThrottled ? shown.value : value;
}

/** The change that is rolling; null at rest. */
function useChange(value: string, first: string) {
  const [change, setChange] = useState({ from: first, to: value });
  if (change.to !== value) setChange({ from: change.to, to: value });
  useEffect(() => {
    if (change.from === change.to) return;
    const timer = setTimeout(() => setChange({ from: change.to, to: change.to }), RollMs);
    return () => clearTimeout(timer);
  }, [change]);
  return change.from === change.to ? null : change;
}

/**
 * A text whose changes roll into place, digit by digit where it can: live scores, clocks, counts. At rest it is one
 * plain text. That text stays while its pieces roll over it, unseen: nothing around it moves, and screen readers
 * find the new value at once and nothing else.
 */
export const RotatingText = memo(function RotatingText(props: RotatingTextProps) {
  const { text, defaultText, rotateOnMount, isThrottled = false, textStyle, style, ...textProps } = props;
  const value = useThrottled(String(text ?? ''), isThrottled);
  const change = useChange(value, defaultText ?? (rotateOnMount ? '' : value));
  const drawn = { ...textProps, style: [styles.text, textStyle] };
  return (
    <View style={style}>
      <KivoText {...drawn} style={[drawn.style, change && styles.unseen]}>
        {value}
      </KivoText>
      {change && <RollingText key={`${change.from} ${change.to}`} {...change} drawn={drawn} />}
    </View>
  );
});

type Drawn = Omit<KivoTextProps, 'children' | 'style'> & { style: StyleProp<TextStyle> };

const justifications = { center: 'center', right: 'flex-end' } as const;

/** The pieces of a change, over the text and just where it has them. */
function RollingText({ from, to, drawn }: { from: string; to: string; drawn: Drawn }) {
  const textStyles = [typeStyles[drawn.type ?? 'default'], drawn.centered && styles.centered, drawn.style];
  const { fontSize = 16, lineHeight, textAlign }: TextStyle = StyleSheet.flatten(textStyles) ?? {};
  // A text of several lines breaks where it likes: there no piece has a place of its own.
  const isOneLine = (drawn.numberOfLines ?? 1) === 1 && drawn.numberOfLines !== null;
  const pieces = isOneLine ? getRollingPieces(from, to) : [{ from, to, place: 0 }];
  const isWhole = pieces.length === 1;
  const roll = { isFalling: getIsFalling(from, to), distance: lineHeight ?? fontSize * 1.2 };

  const renderPiece = (piece: RollingPiece) =>
    piece.from === piece.to ? (
      <KivoText key={piece.place} {...drawn} style={[drawn.style, styles.piece]}>
        {piece.to}
      </KivoText>
    ) : (
      <View key={piece.place} style={isWhole ? styles.whole : styles.piece}>
        <Roll {...roll}>
          <KivoText {...drawn}>{piece.to}</KivoText>
        </Roll>
        <Roll {...roll} isLeaving style={[styles.leaving, isWhole && styles.wide]}>
          <KivoText {...drawn}>{piece.from}</KivoText>
        </Roll>
      </View>
    );

  return (
    <View
      style={[styles.pieces, { justifyContent: justifications[textAlign as 'center' | 'right'] }]}
      pointerEvents="none"
      {...unspoken}
    >
      {pieces.map(renderPiece)}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontVariant: ['tabular-nums'] },
  centered: { textAlign: 'center' },
  unseen: { color: 'transparent', textShadowColor: 'transparent' },
  pieces: { ...StyleSheet.absoluteFill, flexDirection: 'row', overflow: 'hidden' },
  whole: { flex: 1 },
  piece: { flexShrink: 0 },
  leaving: { position: 'absolute', top: 0, left: 0 },
  wide: { right: 0 },
});
