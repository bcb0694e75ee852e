/*
 * Lists the strokes of a golf play in the order the play gives them, and renders nothing when
 * there are none. The wrapper is a MobX observer, so it draws again when the observable play data
 * it reads changes.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GolfShotDisplay } from './GolfShotDisplay';

interface GolfShotByShotDisplayProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

/** The strokes of the hole that a play tells of. */
export const GolfShotByShotDisplay = observer(function GolfShotByShotDisplay(
  props: GolfShotByShotDisplayProps,
) {
  // The expanded texts belong to the play, not to a stroke, so every row gets the same ones and
  // picks what it needs.
  const { additionalInfo, expandedInfo } = props.play;
  if (!additionalInfo?.strokes?.length) return null;
  return (
    <View style={[styles.strokes, props.style]}>
      {additionalInfo.strokes.map((stroke, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a stroke is its place on the hole.
        <GolfShotDisplay key={index} stroke={stroke} expandedInfo={expandedInfo} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  strokes: { alignSelf: 'stretch', marginHorizontal: StyleConstants.ScreenPadding, marginBottom: 8 },
});
