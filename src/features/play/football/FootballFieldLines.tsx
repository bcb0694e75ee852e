/*
 * Paints a full field as one flex row: an end zone of fixed width, ten stripes sharing the rest
 * equally, and the other end zone, with a water mark added last. Since it fills its parent
 * absolutely, the parent sets its size. The team colours come from the play, everything else from
 * constants.
 */
import { range } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import type { PlayModel } from '@/models/sports/PlayModel';
import { FieldWaterMark } from '@/shared/visuals/football/FieldWaterMark';
import { TeamImage } from '@/ui/images/TeamImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface FootballFieldLinesProps {
  play: PlayModel;
  showHashes?: boolean;
  waterMarkSize?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * In pixels, whatever the field's width. FootballDriveDisplay subtracts it twice to find the room
 * between the goal lines, so both must use this one value.
 */
export const EndzoneWidth = 24;

const Stripes = 10;
const HashHeight = 8;

/**
 * The team's colour lies over a dark primer. Without a colour there is no primer either, and the
 * green of the field shows through. The logo is turned by a quarter, to opposite sides in the two
 * zones.
 */
function Endzone({ team, isLeft }: { team?: TeamRecord | null; isLeft?: boolean }) {
  const backgroundColor = team?.primaryColorKivo;
  return (
    <View style={[styles.endzone, backgroundColor ? styles.primer : null]}>
      <View style={[styles.paint, isLeft ? styles.left : styles.right, { backgroundColor }]}>
        <View style={{ transform: [{ rotate: isLeft ? '270deg' : '90deg' }] }}>
          <TeamImage team={team} size={18} />
        </View>
      </View>
    </View>
  );
}

/** A whole field from the side, filling its parent. The play's team has the right end zone. */
export const FootballFieldLines = observer(function FootballFieldLines(props: FootballFieldLinesProps) {
  const { play, showHashes = true, waterMarkSize = 80, style } = props;
  // The two rows of marks leave the logo free.
  const gap = waterMarkSize + 18 - HashHeight;
  // One set of elements serves all ten stripes. With the default mark of 80 the gap is 80 + 18 - 8
  // = 90 pixels. Without hashes the range is empty and the stripes stay bare.
  const hashes = range(showHashes ? 4 : 0).map((column) => (
    <View key={column} style={[styles.hashes, { gap }]}>
      <View style={styles.hash} />
      <View style={styles.hash} />
    </View>
  ));
  // Stripes 0 to 8 each draw a line at their right edge. The last one does not, because the end
  // zone beside it brings its own border as goal line.
  return (
    <View style={[StyleSheet.absoluteFill, styles.field, style]}>
      <Endzone team={play.expandedInfo?.opponentTeam} isLeft />
      {range(Stripes).map((stripe) => (
        <View key={stripe} style={[styles.stripe, stripe % 2 === 1 && styles.dark]}>
          {hashes}
          {stripe < Stripes - 1 && <View style={styles.line} />}
        </View>
      ))}
      <Endzone team={play.team} />
      <FieldWaterMark size={Math.max(waterMarkSize, 24)} />
    </View>
  );
});

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    borderRadius: StyleConstants.BorderRadius,
    backgroundColor: DefaultColors.FieldColor,
    overflow: 'hidden',
  },
  endzone: { width: EndzoneWidth },
  // A team's colour may be translucent.
  primer: { backgroundColor: '#15181c' },
  paint: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: DefaultColors.TransparentMidWhite,
  },
  left: { borderRightWidth: 2 },
  right: { borderLeftWidth: 2 },
  stripe: { flex: 1, flexDirection: 'row' },
  dark: { backgroundColor: DefaultColors.FieldStripeColor },
  line: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 2,
    backgroundColor: DefaultColors.TransparentVeryWhite,
  },
  hashes: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hash: {
    width: 1,
    height: HashHeight,
    borderRadius: 1,
    backgroundColor: DefaultColors.TransparentVeryWhite,
  },
});
