/*
 * Draws a tile with a picture, the boosts written over it and a badge with the count. The rarity
 * group supplies the picture and the multiplier, while the stat supplies the boost lines and the
 * count. Selection, loading and the press handler all come from the caller, as the tile keeps no
 * state.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoosterRarityGroup, BoosterStat } from '@/api/records/passes';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface UserPassBoosterCardButtonProps {
  stat: BoosterStat;
  rarityGroup: BoosterRarityGroup;
  /** It is the one on the pass. */
  isSelected?: boolean;
  /**
   * Loading replaces the boosts with a spinner and hides the checkmark. It does not block presses
   * here, so the caller has to ignore the ones it does not want.
   */
  isLoading?: boolean;
  /** Without it the tile is only shown. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The picture and the face both take this size, so the stretched art fills the face exactly.
 */
const Size = { width: 80, height: 92 };
const { White, DarkGray } = DefaultColors;

/** One kind of booster card, with how many of it are held. */
export function UserPassBoosterCardButton(props: UserPassBoosterCardButtonProps) {
  const { stat, rarityGroup, isSelected, isLoading, onPress, style } = props;
  const { gray1Background, backgroundBorder, primaryBackground, textOnPrimaryColor } =
    useContext(ThemeContext);
  // A stat entry with label "pts" and boostValue 2 reads as 2, the currency icon, then "pts". The
  // label is also the React key, so labels must differ within one stat.
  const boosts = (
    <>
      {rarityGroup.multiplierDisplay ? (
        <KivoText bold style={styles.white}>
          {rarityGroup.multiplierDisplay}
        </KivoText>
      ) : null}
      {stat.info?.map(({ label, boostValue }) => (
        <View key={label} style={styles.boost}>
          <KivoText type="fine" bold style={styles.white}>
            {boostValue}
          </KivoText>
          <Icon name="virtualCurrency" size={8} fill={White} />
          <KivoText type="fine" style={styles.white}>
            {label}
          </KivoText>
        </View>
      ))}
    </>
  );
  // The badges are siblings of the face, not children. The face clips its overflow to round the
  // picture's corners, and would cut off badges that stick out 8 above it and 6 to the side.
  const tile = (
    <>
      <View style={styles.face}>
        <KivoImage source={rarityGroup.bgSource} {...Size} resizeMode="stretch" style={styles.picture} />
        {isLoading ? <Spinner /> : boosts}
      </View>
      <View style={[styles.badge, styles.count, gray1Background, backgroundBorder]}>
        <KivoText type="fine" bold>{`x${stat.count}`}</KivoText>
      </View>
      {isSelected && !isLoading ? (
        <View style={[styles.badge, styles.mark, primaryBackground, backgroundBorder]}>
          <Icon name="checkmark" size={10} fill={textOnPrimaryColor} />
        </View>
      ) : null}
    </>
  );
  // Without a handler there is no touchable and no selected state for a screen reader, though the
  // checkmark still shows.
  if (!onPress) return <View style={style}>{tile}</View>;
  return (
    <KivoTouchable aria-selected={isSelected} onPress={onPress} style={style}>
      {tile}
    </KivoTouchable>
  );
}

/**
 * The const assertion keeps the literal types; widened to string, these values would not fit the
 * style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * A badge 22 high with a radius of 11 is a circle at its least width. A longer count such as x100
 * widens it into a pill.
 */
const styles = StyleSheet.create({
  face: {
    ...Size,
    ...centred,
    borderRadius: StyleConstants.BorderRadius,
    overflow: 'hidden',
    backgroundColor: DarkGray,
  },
  picture: { position: 'absolute' },
  white: { color: White },
  boost: { ...StyleConstants.Row, gap: 2 },
  badge: {
    ...centred,
    position: 'absolute',
    top: -8,
    minWidth: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
  },
  count: { left: -6, paddingHorizontal: 4 },
  mark: { right: -6 },
});
