/*
 * Draws the strike zone, home plate, the batter and the pitches over one another in a frame that
 * first measures itself. The measured size is merged into the props and handed to the layers,
 * which turn feet into pixels with it. `Pitches` is keyed by that size, so a new size mounts its
 * markers and the flight afresh. One flight is drawn at a time: that of the selected pitch or,
 * without one, of the latest.
 */
import { chunk, range } from 'es-toolkit';
import { useContext, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { AtBatInfo, PitchRecord } from '@/api/records/playDetails';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { BaseballBatterIcon } from './BaseballBatterIcon';
import { BaseballPitchArcAnimation } from './BaseballPitchArcAnimation';
import { cascadeDelay } from './BaseballPitchDisplay';
import { BaseballStrikezonePitch, isLocated } from './BaseballStrikezonePitch';

interface BaseballStrikezoneDisplayProps
  extends Pick<AtBatInfo, 'strikezone' | 'hotColdZoneMap' | 'batSide'> {
  pitches?: readonly PitchRecord[];
  hidePitchNumbers?: boolean;
  /** The markers appear one after another. */
  cascadeAnimation?: boolean;
  onPitchPress?: (pitch: PitchRecord) => unknown;
  /** Flies in place of the latest; again whenever `arcReplayCount` changes. */
  selectedArcPitch?: PitchRecord | null;
  arcReplayCount?: number;
  style?: StyleProp<ViewStyle>;
}

type Measured = BaseballStrikezoneDisplayProps & { width: number; height: number };

/** The window around the plate, in feet. */
const mappedWidth = 4;
/**
 * Heights count from the bottom of the frame: in one 240 high, a pitch 2.4 feet up lies at the
 * middle.
 */
const mappedHeight = 4.8;

/** The share of the window on either side of the plate, which is 17 inches wide. */
const BesidePlate = 15.5 / 48;

/**
 * [1, 2, 3], [4, 5, 6] and [7, 8, 9], from the top row down. The numbers are also the keys of
 * `hotColdZoneMap`.
 */
const ZoneRows = chunk(range(1, 10), 3);

/** A batter's strike zone from behind the pitcher, with a marker where each pitch crossed the plate. */
export function BaseballStrikezoneDisplay(props: BaseballStrikezoneDisplayProps) {
  const { gray1Border } = useContext(ThemeContext);
  // Zero means not yet measured. The layers wait for both sides to be above zero, since their
  // positions derive from them.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: Math.floor(layout.width), height: Math.floor(layout.height) });
  const measured = { ...props, width, height };
  return (
    <View style={[styles.frame, gray1Border, props.style]} onLayout={measure} testID="strikezone">
      {width > 0 && height > 0 && (
        <>
          <Zone {...measured} />
          <HomePlate width={width} />
          {props.batSide ? <Batter {...measured} /> : null}
          <Pitches key={`${width} ${height}`} {...measured} />
        </>
      )}
    </View>
  );
}

function Zone({ strikezone, hotColdZoneMap, width, height }: Measured) {
  const { gray1, itemBackground } = useContext(ThemeContext);
  // A missing or zero edge falls back to 3.5 or 1.5 feet. In a frame 200 high these give a top of
  // 54 and a bottom of 62, each measured from its own side of the frame, which leaves a zone 84
  // high.
  const strikezoneStyle = {
    left: BesidePlate * width,
    width: (1 - 2 * BesidePlate) * width,
    top: Math.floor((1 - (strikezone?.top || 3.5) / mappedHeight) * height),
    bottom: Math.floor(((strikezone?.bottom || 1.5) / mappedHeight) * height),
  };
  return (
    <View style={[styles.zone, itemBackground, strikezoneStyle]}>
      {ZoneRows.map((zones) => (
        <View key={zones[0]} style={styles.zoneRow}>
          {zones.map((zone) => (
            <View
              key={zone}
              style={[styles.cell, { backgroundColor: hotColdZoneMap?.[zone]?.color ?? gray1 }]}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

function HomePlate({ width }: { width: number }) {
  const { gray1 } = useContext(ThemeContext);
  const left = BesidePlate * width;
  const right = width - left;
  // One line runs from each bottom corner up to the plate's side. The plate's tip points up, and
  // its lower edge at 24 lies beyond the 20 high drawing.
  const foulLines = `M0 20L${left} 8M${width} 20L${right} 8`;
  return (
    <View style={styles.plate}>
      <Svg width={width} height={20}>
        <Path d={`M${width / 2} 0L${right} 7V24H${left}V7z${foulLines}`} fill={gray1} stroke={gray1} />
      </Svg>
    </View>
  );
}

function Batter({ batSide, height }: Measured) {
  // Half the frame's height hangs past the side, where the frame's hidden overflow cuts it off. In
  // a frame 240 high that is 120 pixels.
  const beyond = -Math.floor(height / 2);
  // 'R' stands at the right edge; another side takes the mirrored icon at the left.
  const batterIconStyle = batSide === 'R' ? { right: beyond } : [styles.mirrored, { left: beyond }];
  return (
    <View style={[styles.placed, { top: height / 12 }, batterIconStyle]}>
      <BaseballBatterIcon size={height / 1.1} />
    </View>
  );
}

function Pitches(props: Measured) {
  const {
    pitches = [],
    selectedArcPitch,
    arcReplayCount = 0,
    cascadeAnimation = true,
    width,
    height,
  } = props;
  // From the twentieth pitch on the markers shrink. The size is part of their key, so they all
  // mount again at that point.
  const size = pitches.length < 20 ? 16 : 12;
  // The latest is found by number and not by position, so the order of the list does not matter:
  // among five pitches it is number 5. If no number equals the count, nothing flies until a pitch
  // is selected.
  const arcPitch = selectedArcPitch ?? pitches.find(({ number }) => number === pitches.length);
  // A selected pitch flies at once; the latest waits for its turn in the cascade of markers.
  const arcDelay = selectedArcPitch || !cascadeAnimation ? 0 : cascadeDelay(pitches.length);
  // A new key mounts a new animation. Pressing pitch 3 twice goes from `arc_3_tap_1` to
  // `arc_3_tap_2` and flies again, while a correction to the latest pitch keeps its `init` key and
  // does not restart the flight.
  const arcKey = `arc_${arcPitch?.number}_${selectedArcPitch ? `tap_${arcReplayCount}` : 'init'}`;
  const zoneWindow = { mappedWidth, mappedHeight, containerWidth: width, containerHeight: height };
  return (
    <View style={StyleSheet.absoluteFill}>
      {pitches.filter(isLocated).map((pitch, index) => (
        <BaseballStrikezonePitch
          key={`${pitch.number ?? index} ${size}`}
          pitch={pitch}
          size={size}
          cascadeAnimation={cascadeAnimation}
          {...zoneWindow}
          hidePitchNumbers={props.hidePitchNumbers}
          onPress={props.onPitchPress}
        />
      ))}
      {arcPitch?.arc && isLocated(arcPitch) && (
        <ErrorBoundary key={arcKey}>
          <BaseballPitchArcAnimation pitch={arcPitch} arc={arcPitch.arc} delay={arcDelay} {...zoneWindow} />
        </ErrorBoundary>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: 180, borderWidth: 1, overflow: 'hidden' },
  placed: { position: 'absolute' },
  zone: { position: 'absolute', gap: 1 },
  zoneRow: { flex: 1, flexDirection: 'row', gap: 1 },
  cell: { flex: 1, opacity: 0.5 },
  plate: { position: 'absolute', bottom: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
