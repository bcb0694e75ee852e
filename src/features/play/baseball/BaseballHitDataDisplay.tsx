/*
 * Joins the flight of a batted ball with its measurements. WithStadium supplies the drawing of the
 * field, or null for a plain one, and hands it to the trajectory, over which the bases are laid;
 * the stats stand beside it.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { BaseballFieldDisplay } from '@/shared/visuals/baseball/BaseballFieldDisplay';
import { WithStadium } from '@/shared/visuals/baseball/field/WithStadium';
import { BaseballHitTrajectory } from './BaseballHitTrajectory';
import { HitStatDisplay } from './HitStatDisplay';

interface BaseballHitDataDisplayProps {
  play: PlayModel;
  stadiumCacheKey?: string | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * Spread after `size={36}`, so with a stadium drawing the bases shrink to 28 and lose their
 * background. Without one, null is spread and 36 stands.
 */
const overStadium = { size: 28, isCompressed: true, hideBaseBackground: true, style: { marginBottom: 16 } };

/** The batted ball in its stadium, beside what was measured of it. */
export const BaseballHitDataDisplay = observer(function BaseballHitDataDisplay(
  props: BaseballHitDataDisplayProps,
) {
  const { play, stadiumCacheKey, style } = props;
  const { hitData, hasPitchTracking } = play.additionalInfo ?? {};
  // Both come with the expanded info and may be missing while `hitData` is there; the field is
  // then drawn without runners or stats.
  const { runnerMap, hitStats } = play.expandedInfo ?? {};
  // The strict comparison matters: an undefined `hasPitchTracking` counts as tracked, and just an
  // explicit false hides the display.
  if (!hitData || hasPitchTracking === false) return null;
  // Used as the trajectory's key, because a ball flies once per mount. A hit corrected from 120,
  // 80 to 130, 80 changes the key from `120_80` to `130_80` and flies again.
  const landing = `${hitData.x || 'default'}_${hitData.y || 'default'}`;
  return (
    <WithStadium
      key={stadiumCacheKey}
      stadiumCacheKey={stadiumCacheKey}
      gameId={play.gameId}
      sport={play.sport}
    >
      {(svgData) => (
        <View style={[styles.row, style]}>
          <BaseballHitTrajectory key={landing} hitData={hitData} svgData={svgData}>
            <BaseballFieldDisplay playerMap={runnerMap} size={36} {...(svgData ? overStadium : null)} />
          </BaseballHitTrajectory>
          <View style={styles.stats}>
            {hitStats?.map((stat) => (
              <HitStatDisplay key={stat.label} {...stat} />
            ))}
          </View>
        </View>
      )}
    </WithStadium>
  );
});

const styles = StyleSheet.create({
  // On a narrow phone the stats stand below the field.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 16,
    marginTop: 12,
  },
  stats: { gap: 8, marginTop: 40 },
});
