import { Children, memo, type ReactNode, useContext, useRef } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextInstance,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { useInnerButton } from '@/platform/input/rowActions';
import { guardPress } from '@/ui/buttons/doubleTap';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TextColor } from '@/ui/theme/ThemeStore';

export const typeStyles = StyleSheet.create({
  default: { fontSize: 16, lineHeight: 20 },
  defaultPlus: { fontSize: 17, lineHeight: 20 },
  bigBody: { fontSize: 17, lineHeight: 22 },
  comment: { fontSize: 18, lineHeight: 22 },
  label: { fontSize: 14, lineHeight: 18 },
  flair: { fontSize: 15, lineHeight: 18 },
  fine: { fontSize: 11 },
  ultraFine: { fontSize: 8, lineHeight: 11 },
  timestamp: { fontSize: 12 },
  header: { fontSize: 21, lineHeight: 23 },
  heading1: { fontSize: 34, lineHeight: 34 },
  heading1Light: { fontSize: 32, lineHeight: 32 },
  heading2: { fontSize: 28, lineHeight: 32 },
  heading3: { fontSize: 23 },
  heading4: { fontSize: 19, lineHeight: 23 },
  heading5: { fontSize: 17, lineHeight: 22 },
  statLabel: { fontSize: 11, lineHeight: 11, marginTop: 1, textTransform: 'uppercase' },
});

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  normal: { fontWeight: 'normal' },
  centered: { textAlign: 'center' },
  uppercase: { textTransform: 'uppercase' },
  android: { fontFamily: 'Roboto' },
  /** A press just above or below a low line counts too. */
  reach: { paddingVertical: 6, marginVertical: -6 },
  // Browsers cut what is too long on all sides, which takes accents and descenders off the tight headings.
  webLine: { overflowX: 'clip', overflowY: 'visible' } as TextStyle,
});

type Press = NonNullable<TextProps['onPress']>;

/** Browsers press a text by pointer alone: this lets the keyboard do so too. */
const pressByKey = (onPress: Press) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return;
    event.stopPropagation();
    onPress(event as never);
  },
});

function Link({ onPress, style, ...props }: TextProps & { onPress: Press }) {
  const view = useRef<TextInstance>(null);
  const press = guardPress(onPress);
  useInnerButton(view, props['aria-label'], press);
  return (
    <Text
      role="link"
      {...props}
      {...(Platform.OS === 'web' && pressByKey(onPress))}
      ref={view}
      // A browser would show the line after the last in the room below it.
      style={[style, (props.numberOfLines ?? 1) === 1 && styles.reach]}
      onPress={press}
    />
  );
}

const isText = (part: ReactNode) => typeof part === 'string' || typeof part === 'number';

/**
 * A browser that translates a page puts text nodes of its own in place of React's, which then changes or removes what is
 * no longer there. A text that fills an element is set anew by way of that element.
 */
function inWholeElements(children: ReactNode) {
  if (!Array.isArray(children)) return children;
  const parts = Children.toArray(children);
  if (parts.every(isText)) return parts.join('');
  return Children.map(children, (part) => (isText(part) ? <span>{part}</span> : part));
}

export type TextType = keyof typeof typeStyles;

export interface KivoTextProps extends Pick<TextProps, 'role' | 'aria-label' | 'testID'> {
  /** Of a heading, in browsers. */
  'aria-level'?: number;
  type?: TextType;
  color?: TextColor | '' | null;
  bold?: boolean;
  normal?: boolean;
  centered?: boolean;
  uppercase?: boolean;
  /** One line unless said otherwise; null means as many as it takes. */
  numberOfLines?: number | null;
  disableFontSizeScaling?: boolean;
  onPress?: TextProps['onPress'];
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export const KivoText = memo(function KivoText(props: KivoTextProps) {
  const { type = 'default', color, bold, normal, centered, uppercase, style, children, ...rest } = props;
  const { numberOfLines = 1, disableFontSizeScaling, ...passed } = rest;
  const { textColorToStyle } = useContext(ThemeContext);
  const Element = (passed.onPress ? Link : Text) as typeof Text;
  return (
    <Element
      {...passed}
      style={[
        typeStyles[type],
        textColorToStyle?.[color || 'default'],
        bold ? styles.bold : normal && styles.normal,
        centered && styles.centered,
        uppercase && styles.uppercase,
        Platform.OS === 'android' && styles.android,
        Platform.OS === 'web' && numberOfLines === 1 && styles.webLine,
        style,
      ]}
      numberOfLines={numberOfLines ?? undefined}
      textBreakStrategy={Platform.OS === 'android' ? 'simple' : 'highQuality'}
      maxFontSizeMultiplier={disableFontSizeScaling ? 1 : StyleConstants.MaxFontSizeMultiplier}
    >
      {Platform.OS === 'web' ? inWholeElements(children) : children}
    </Element>
  );
});
