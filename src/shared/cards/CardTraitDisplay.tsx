/*
 * Draws one trait of a card as a bordered circle with the role of an image, named by the trait's
 * label. A picture takes the place of the icon, while letters are positioned over whichever of the
 * two is there, and children are added last. The active flag changes the colour of the border and
 * the icon only: the letters take the rarity's colour in both states, or white without one.
 */
import { memo, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CardTrait } from '@/api/records/cards';
import { readAsOne } from '@/platform/input/readingOrder';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { rarityTint } from './rarityTint';
import { TraitIcon } from './TraitIcon';

interface CardTraitDisplayProps {
  trait: CardTrait;
  /** In its rarity's colour, not in gray. */
  isActive?: boolean;
  /** Of the icon. */
  size?: number;
  /** Of the circle. */
  fullSize?: number;
  background?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Longer abbreviations get smaller letters to fit the same circle. At the default size of 28, up
 * to three letters are drawn at about 18.7, four at 14, and five or more at about 11.7.
 */
function letterSizeOf(abbr: string, size: number) {
  if (abbr.length >= 5) return size / 2.4;
  return abbr.length === 4 ? size / 2 : size / 1.5;
}

/** One trait in its circle: an icon or a picture, letters, or both. */
export const CardTraitDisplay = memo(function CardTraitDisplay(props: CardTraitDisplayProps) {
  const { trait, isActive, size = 28, fullSize = 56, background, style, children } = props;
  const { iconName, imageSrc, abbr, rarityColor } = trait;
  const { gray1, textColor, secondaryTextColor } = useContext(ThemeContext);
  // An active trait whose tint comes out empty falls back to the gray of an inactive one.
  const borderColor = (isActive && rarityTint(rarityColor, 'border')) || gray1;
  const circle = StyleCache.Get({ size: fullSize, circle: true });
  // A picture follows `fullSize`: 56 times 0.69 is 38.64, drawn at 39. The icon and the letters
  // follow `size` instead, so a caller that changes one of the two usually has to change the
  // other.
  return (
    <View
      {...readAsOne}
      role="img"
      aria-label={trait.label}
      style={[styles.circle, circle, { borderColor }, background, style]}
    >
      {iconName && !imageSrc ? (
        <TraitIcon
          name={iconName}
          size={size}
          fill={isActive ? rarityColor || textColor : secondaryTextColor}
        />
      ) : null}
      {imageSrc ? <KivoImage source={imageSrc} size={Math.round(fullSize * 0.69)} /> : null}
      {abbr ? (
        <KivoText
          bold
          disableFontSizeScaling
          style={[
            styles.letters,
            {
              color: rarityColor || DefaultColors.White,
              fontSize: letterSizeOf(abbr, size),
              lineHeight: size,
            },
          ]}
        >
          {abbr}
        </KivoText>
      ) : null}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  letters: { position: 'absolute' },
});
