/*
 * Renders one golf stroke as a row: number, distance with a location tag, arc, and the distance
 * left. A penalty takes its texts from other fields and has neither golfer nor arc. The arc needs
 * pixels, so the row is laid out first, its middle is measured, and the drawing follows in a
 * second render.
 */
import { clamp } from 'es-toolkit';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { StrokeRecord, StrokeTexts } from '@/api/records/golf';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GolfShotArc } from './GolfShotArc';

/**
 * The stroke brings its own figures, while words such as the suffix after the remaining distance
 * come from the expanded texts. Those may be missing, hence the optional reads below.
 */
interface GolfShotDisplayProps {
  stroke: StrokeRecord;
  expandedInfo?: StrokeTexts | null;
}

const Golfer = '\u{1F3CC}\uFE0F';
/**
 * Used both for the drawing and for the box around it, so that the curve fits the height it is
 * given.
 */
const ArcHeight = 40;

/** One stroke: how far and from where, its arc, and what is left. */
export function GolfShotDisplay({ stroke, expandedInfo }: GolfShotDisplayProps) {
  // Used as a share from 0 to 1: with 200 measured, 0.5 draws an arc 100 wide, and 1.5 is cut to
  // 200. The default covers a missing value and gives a width of 0.
  const { isPenaltyStroke: isPenalty, arcWidthPercent = 0 } = stroke;
  // Null until the first layout, and the arc is left out as long as this is null or 0. The first
  // width above 0 then stays: a later layout does not replace it.
  const [arcWidth, setArcWidth] = useState<number | null>(null);
  // The tag gives the reason for a penalty, or else the place the ball was played from. Without a
  // text there is no tag.
  const location = isPenalty ? stroke.penaltyStrokeReason : stroke.kivoFromLocation;
  // An empty string falls back to the dark grey as well, which ?? would let through.
  const backgroundColor = stroke.locationBackgroundColor || DefaultColors.DarkGray;
  return (
    <View style={styles.row}>
      <KivoText color="secondary" bold disableFontSizeScaling style={styles.number}>
        {stroke.strokeNumberDisplay}
      </KivoText>
      <View style={styles.shot}>
        <View style={styles.distance}>
          <KivoText type="heading4" bold>
            {isPenalty ? expandedInfo?.penaltyDisplay : stroke.distanceDisplay}
          </KivoText>
          {location ? (
            <View style={[styles.location, { backgroundColor }]}>
              {/* The tag is dark in every theme. */}
              <KivoText type="fine" color="white" bold>
                {location}
              </KivoText>
            </View>
          ) : null}
        </View>
        {!isPenalty && (
          <>
            <KivoText type="comment" bold aria-hidden style={styles.golfer}>
              {Golfer}
            </KivoText>
            {/* A browser measures a hidden screen as nothing. */}
            <View
              style={styles.arc}
              onLayout={({ nativeEvent: { layout } }) => setArcWidth((known) => known || layout.width)}
            >
              {arcWidth ? (
                <GolfShotArc
                  width={arcWidth * clamp(arcWidthPercent, 0, 1)}
                  height={ArcHeight}
                  isFlat={stroke.isPutt}
                />
              ) : null}
            </View>
          </>
        )}
      </View>
      {stroke.finalStroke && !isPenalty ? (
        <KivoText bold>{expandedInfo?.finalShotDisplay}</KivoText>
      ) : (
        <View style={StyleConstants.Row}>
          <KivoText type="bigBody" bold style={styles.left}>
            {isPenalty ? stroke.penaltyStrokeDistanceRemaining : stroke.distanceRemainingDisplay}
          </KivoText>
          <KivoText color="secondary" style={styles.suffix}>
            {expandedInfo?.remainingSuffix}
          </KivoText>
        </View>
      )}
    </View>
  );
}

/**
 * The least widths of number and distance keep the arcs of neighbouring rows in line when their
 * texts differ in length.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8 },
  number: { minWidth: 16, marginRight: 8 },
  shot: { ...StyleConstants.Row, flex: 1 },
  distance: { minWidth: 73, alignItems: 'flex-start' },
  location: { marginTop: 2, borderRadius: 4, paddingHorizontal: 4, paddingVertical: 1 },
  golfer: { transform: [{ scaleX: -1 }] },
  arc: { flex: 1, height: ArcHeight, marginHorizontal: 8, overflow: 'hidden' },
  // A browser drops the blank that the suffix begins with.
  left: { marginRight: Platform.OS === 'web' ? 3 : 0 },
  suffix: { lineHeight: 23 },
});
