/*
 * Lays a passer's chart out in layers over a football field: the density of incomplete passes,
 * that of complete ones, then pressable emoji for single plays, with a row of pass figures below.
 * One pixel size is worked out first and handed to the field and both densities, so that they
 * cover each other exactly. Places are in per cent, with y counted up from the bottom, in the
 * passes and the events alike.
 */
import { observer } from 'mobx-react';
import { type ComponentProps, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FootballPlayHeatMapInfo } from '@/api/records/performanceCharts';
import type { SportTypes } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { Navigation } from '@/navigation/Navigation';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { HeatColors } from './densityRegions';
import { FootballField } from './FootballField';
import { PlayerLocationHeatMap } from './PlayerLocationHeatMap';

interface FootballPlayHeatMapProps {
  footballPlayHeatMapInfo: FootballPlayHeatMapInfo;
  sport: SportTypes;
  /**
   * Width to fill, screen padding included; when missing or zero the window's width is taken.
   */
  viewWidth?: number;
}

interface PassLayerProps
  extends Pick<
    ComponentProps<typeof PlayerLocationHeatMap>,
    'width' | 'height' | 'bandwidth' | 'colorScheme'
  > {
  /**
   * May be missing or empty, and then the layer draws nothing.
   */
  passes: FootballPlayHeatMapInfo['completePasses'];
}

/**
 * From sparse to dense: the middle colour is reached at a quarter of the top level. Complete
 * passes name no scheme and so get the heat map's own default.
 */
const ColdColors: HeatColors = ['#1C75E3', '#00A5FF', '#00B3B3'];
/**
 * The event style pulls back by half of this, 8 pixels, to centre the emoji on its place instead
 * of starting there.
 */
const EmojiSize = 16;

function PassLayer({ passes, bandwidth, ...map }: PassLayerProps) {
  // The heat map is memoised and compares its list by identity, so the pairs are rebuilt only when
  // the passes change; otherwise each redraw would estimate the density again. The hook has to
  // stay above the early return, since hooks must run on every render.
  const points = useMemo(() => passes?.map(({ x, y }) => [x, y] as const) ?? [], [passes]);
  if (points.length === 0) return null;
  return (
    <PlayerLocationHeatMap
      {...map}
      playCoordinates={points}
      isHome
      bandwidth={bandwidth || 8}
      thresholds={12}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** Where a player's passes went: the incomplete in cold colours, the complete in warm ones over them. */
export const FootballPlayHeatMap = observer(function FootballPlayHeatMap(props: FootballPlayHeatMapProps) {
  const { footballPlayHeatMapInfo: info, sport, viewWidth } = props;
  // The padding comes off twice because the chart is padded on both sides. Reading the window's
  // width inside the observer is what lets the chart follow it if that value is observable, and a
  // height of 0 falls back to 280.
  const size = {
    width: (viewWidth || WindowStore.Width) - 2 * StyleConstants.ScreenPadding,
    height: info.height || 280,
  };
  // A partition count of 0 or null becomes undefined, as only undefined brings in the field's
  // default of seven bands. Events without an emoji are left out, and those without an id are
  // shown but can't be pressed.
  return (
    <View style={styles.chart}>
      <View style={[styles.field, size]}>
        <FootballField {...size} numberOfPartitions={info.numberOfPartitions || undefined} />
        <PassLayer
          {...size}
          passes={info.incompletePasses}
          bandwidth={info.incompleteBandwidth}
          colorScheme={ColdColors}
        />
        <PassLayer {...size} passes={info.completePasses} bandwidth={info.completeBandwidth} />
        {info.events?.map(({ id: playId, emojiId, x, y }) =>
          emojiId ? (
            <KivoTouchable
              key={playId ?? `${x} ${y}`}
              aria-label="Open the play"
              isDisabled={!playId}
              hitSlop={StyleConstants.DefaultSmallHitSlop}
              onPress={() => playId && Navigation.Play.Push({ playId, sport })}
              style={[styles.event, { left: `${x}%`, bottom: `${y}%` }]}
            >
              <KivoImage emojiId={emojiId} size={EmojiSize} />
            </KivoTouchable>
          ) : null,
        )}
      </View>
      <View style={styles.buckets}>
        {info.passBuckets?.map((stat) => (
          <ChartStatValue
            key={stat.label}
            stat={stat}
            value={stat.value}
            size={stat.size}
            isVerticallySpaced
            isDynamic
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  chart: { paddingHorizontal: StyleConstants.ScreenPadding },
  field: { borderRadius: StyleConstants.BorderRadius, overflow: 'hidden' },
  event: { position: 'absolute', marginLeft: -EmojiSize / 2, marginBottom: -EmojiSize / 2 },
  buckets: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 8 },
});
