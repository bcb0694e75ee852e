/*
 * Draws one achievement as a pressable tile: a clipped background picture, a rim over it, then the
 * labels, a row of level dots and, once complete, a moving shine. The children are painted in that
 * order, which keeps the text above the picture. Pressing opens the leaderboard for the same
 * category and entity.
 */
import { round } from 'es-toolkit';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CollectionAchievement as Achievement } from '@/api/records/cards';
import { placesOf } from '@/core/tools/placesOf';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Shine } from './Shine';

interface CollectionAchievementProps {
  /**
   * Pass a new object to show a change: memo compares by reference, and a field altered in place
   * would go unnoticed.
   */
  achievement: Achievement;
  style?: StyleProp<ViewStyle>;
}

/** One for each level reached, brighter from left to right. */
export function dotOpacitiesOf({ level, maxLevel }: Pick<Achievement, 'level' | 'maxLevel'>): number[] {
  // Spreads the upper half of the opacity range over the levels: 0.5 / 3 gives 0.17. A maxLevel of
  // 0 would divide by zero, so it gets no step.
  const step = maxLevel > 0 ? round(0.5 / maxLevel, 2) : 0;
  // Places count from 0, so the first dot has 0.5, and level 2 of 4, with a step of 0.13, gives
  // 0.5 and 0.63. The second rounding trims floating-point remainders from the sum.
  return placesOf(level, 20).map((place) => round(0.5 + place * step, 2));
}

/** How far a collection has come with one player or team in one category. It opens who else has. */
export const CollectionAchievement = memo(function CollectionAchievement(props: CollectionAchievementProps) {
  const { achievement, style } = props;
  // An example is drawn fainter, has no value label and says "Now" instead of a time. The design
  // may be missing; the picture then sits at top -48 and left -24.
  const { isExample, categoryLabel, entityLabel, avatarSource, design } = achievement;

  const openLeaderboard = () => {
    // These names must match the leaderboard's props, which it passes on to its request. The
    // userId is left out, as the board lists people rather than one collection.
    const { sport, season, collectingCategoryId, entityType, entityId } = achievement;
    ModalStore.Modals.CollectionAchievementLeaderboard({
      ...{ sport, season, collectingCategoryId, entityType, entityId },
      header: entityLabel,
      headerDetail: categoryLabel,
    });
  };

  return (
    <KivoTouchable testID="achievement" hitSlop={null} onPress={openLeaderboard} style={style}>
      <View style={[styles.tile, isExample && styles.example]}>
        <KivoImage
          source={design?.background}
          resizeMode="cover"
          style={[styles.picture, { top: design?.top || -48, left: design?.left || -24 }]}
        />
        <View style={styles.border} />
        <View style={styles.line}>
          <KivoText type="timestamp" bold uppercase style={[styles.white, styles.wide]}>
            {categoryLabel}
          </KivoText>
          <Icon name="trophy" size={9} fill={White} />
          {!isExample && (
            <KivoText type="timestamp" bold uppercase style={styles.white}>
              {achievement.valueLabel}
            </KivoText>
          )}
        </View>
        <View style={[styles.line, styles.entity]}>
          {avatarSource ? <KivoImage source={avatarSource} size={16} /> : null}
          <KivoText type="label" bold style={[styles.white, styles.wide]}>
            {entityLabel}
          </KivoText>
        </View>
        <KivoText type="timestamp" bold style={styles.white}>
          {achievement.levelLabel}
          <KivoText type="fine" normal style={styles.white}>{`/${achievement.maxLevel}`}</KivoText>
        </KivoText>
        <View style={styles.dots}>
          {dotOpacitiesOf(achievement).map((opacity, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
            <View key={place} style={[styles.dot, { opacity }]} />
          ))}
        </View>
        <View style={styles.line}>
          <KivoText type="ultraFine" style={[styles.white, styles.wide]}>
            {achievement.infoLabel}
          </KivoText>
          {isExample ? (
            <KivoText type="ultraFine" style={styles.white}>
              Now
            </KivoText>
          ) : (
            <Timestamp timestamp={achievement.timestamp} shorthand type="ultraFine" style={styles.white} />
          )}
        </View>
        {achievement.isComplete ? <Shine /> : null}
      </View>
    </KivoTouchable>
  );
});

/**
 * The component reads these only when it renders, so they may follow it, but the style sheet uses
 * them while the module loads and must stay below.
 */
const { White, TransparentWhiteBright, DarkGray } = DefaultColors;
const { Row, BorderRadius } = StyleConstants;

/**
 * The tile clips what hangs over its edge, such as the larger picture. The dots share their row
 * and shrink below 6 wide when space is short; the row is 8 high, 6 plus a margin of 1 above and
 * below, and keeps that height at level 0 with no dots.
 */
const styles = StyleSheet.create({
  // Dark of its own: the text is white, also before the picture is there and beyond its edge.
  tile: { gap: 4, padding: 8, borderRadius: BorderRadius, overflow: 'hidden', backgroundColor: DarkGray },
  example: { opacity: 0.6 },
  // Its rim stays outside, also where a wide window makes the tile the wider one.
  picture: { position: 'absolute', right: -24, minWidth: 296, height: 390 },
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: BorderRadius,
    borderColor: TransparentWhiteBright,
  },
  line: { ...Row, gap: 4 },
  entity: { paddingBottom: 6, borderBottomWidth: 1, borderColor: TransparentWhiteBright },
  white: { color: White },
  wide: { flex: 1 },
  dots: { ...Row, height: 8 },
  dot: { flex: 1, maxWidth: 6, height: 6, margin: 1, borderRadius: 3, backgroundColor: White },
});
