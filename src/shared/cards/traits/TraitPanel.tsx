/*
 * Stacks a picture window from back to front: the tinted ground, the design's picture, the traits
 * with an optional label strip under them, a thin edge, the rarity tab, and last whatever the
 * caller passes as children. The inner window clips its own content to the rounded corners, while
 * the later layers stand outside it.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoosterCard, UnmintedCard } from '@/api/records/cards';
import { CardWidth } from '@/constants/LayoutSizes';
import { CardText } from '@/shared/cards/face/CardText';
import { CardInset, RarityTabHeight } from '@/shared/cards/face/cardStyles';
import { RarityTab } from '@/shared/cards/face/RarityTab';
import { rarityTint } from '@/shared/cards/rarityTint';
import { KivoImage } from '@/ui/images/KivoImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { EntityCardTraitArea } from './EntityCardTraitArea';

interface TraitPanelProps {
  card: UnmintedCard | BoosterCard;
  isCompact?: boolean;
  /** For the strip at its foot. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const Height = 140;
/**
 * Shared by the panel, its window and its edge, so that their corners coincide.
 */
const Radius = 14;

/** The picture window of a card or a booster: its rarity, its traits, and what it is of. */
export function TraitPanel({ card, isCompact, label, style, children }: TraitPanelProps) {
  const { gray2 } = useContext(ThemeContext);
  // The tint is the colour with alpha digits appended: '#102030' becomes '#10203033'. A card
  // without a colour falls back to the theme.
  const backgroundColor = rarityTint(card.rarityColor, 'ground') ?? gray2;
  // Later styles win: the compact form lowers the height from 140 to 68, and the caller's `style`
  // can override even the ground. The picture keeps its height of 140, and the window cuts off
  // what is too much.
  return (
    <View style={[styles.panel, isCompact && styles.compact, { backgroundColor }, style]}>
      <View style={styles.window}>
        <KivoImage
          source={card.design.trait}
          width={CardWidth - 2 * CardInset}
          height={Height}
          resizeMode="cover"
          style={styles.picture}
        />
        <EntityCardTraitArea card={card} isCompact={isCompact} />
        {label === undefined ? null : (
          <View style={styles.strip}>
            <CardText type="fine" bold uppercase centered numberOfLines={2} style={styles.label}>
              {label}
            </CardText>
          </View>
        )}
      </View>
      <View style={styles.edge} />
      <RarityTab rarityLabel={card.rarityLabel} rarityColor={card.rarityColor} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: Height, borderRadius: Radius },
  compact: { height: 68 },
  // Apart from the panel, whose shadow would be clipped with the picture.
  window: { flex: 1, paddingTop: RarityTabHeight, borderRadius: Radius, overflow: 'hidden' },
  edge: {
    position: 'absolute',
    inset: 0,
    borderRadius: Radius,
    borderWidth: 1,
    borderColor: DefaultColors.TransparentVeryWhite,
  },
  picture: { position: 'absolute', top: 0, left: 0 },
  strip: {
    justifyContent: 'center',
    minHeight: 26,
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: DefaultColors.TransparentWhiteBright,
  },
  label: { lineHeight: 13 },
});
