/*
 * Lists a play's pitches from `play.mlbInfo` as rows, each with a marker, a label and an optional
 * line of detail. The list opens cut to `pitchesToShow`, and the button under it, if the host asks
 * for one, brings in the rest. The cut takes the front of the array, so the order of `pitches`
 * decides which ones show first. A press on a row passes its pitch up to the host and changes
 * nothing here.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { AnimationTools } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BaseballPitchDisplay, type BaseballPitchDisplayProps } from './BaseballPitchDisplay';

interface BaseballPitchesListProps {
  play: PlayModel;
  pitchesToShow?: number;
  /** Offers the rest, if there are more. */
  showAllButton?: boolean;
  /** In two columns. */
  wrap?: boolean;
  onPitchPress?: BaseballPitchDisplayProps['onPress'];
  style?: StyleProp<ViewStyle>;
}

/** The pitches of an at-bat, the latest first. */
export const BaseballPitchesList = observer(function BaseballPitchesList(props: BaseballPitchesListProps) {
  const { play, pitchesToShow = 4, showAllButton, wrap, onPitchPress, style } = props;
  // Goes from false to true and not back: once opened, the list stays whole until it is mounted
  // again, even as new pitches arrive.
  const [showAllPitches, setShowAllPitches] = useState(false);
  const { pitches } = play.mlbInfo;
  const shown = showAllPitches ? pitches : pitches.slice(0, pitchesToShow);
  const showAll = () => {
    // The animation is requested before the state changes, so that it is in place when the longer
    // list renders.
    AnimationTools.LayoutDefault();
    setShowAllPitches(true);
  };
  return (
    <View style={style}>
      {pitches.length === 0 && <KivoText color="secondary">No pitches yet</KivoText>}
      <View style={wrap && styles.columns}>
        {shown.map((pitch, index) => (
          <BaseballPitchDescription
            key={pitch.number ?? index}
            pitch={pitch}
            onPress={onPitchPress}
            style={wrap && styles.half}
          />
        ))}
      </View>
      {showAllButton && shown.length < pitches.length && (
        <TextButton text="View all pitches" type="label" onPress={showAll} style={styles.showAll} />
      )}
    </View>
  );
});

function BaseballPitchDescription(props: Pick<BaseballPitchDisplayProps, 'pitch' | 'onPress' | 'style'>) {
  const { pitch, onPress } = props;
  const { label, type, speed } = pitch;
  // `compact` drops false, undefined and 0. A 'Slider' at 88 reads as its type, the bullet and "88
  // mph"; a plain 'Pitch' without a speed leaves nothing, and the second line is not drawn.
  const detail = compact([type !== 'Pitch' && type, speed && `${speed} mph`]).join(
    StyleConstants.BulletSpaced,
  );
  const style = [styles.row, props.style];
  const content = (
    <>
      <BaseballPitchDisplay pitch={pitch} size={18} style={styles.marker} />
      <View style={styles.texts}>
        <KivoText>{label}</KivoText>
        {detail ? (
          <KivoText type="fine" color="secondary" numberOfLines={2}>
            {detail}
          </KivoText>
        ) : null}
      </View>
    </>
  );
  // A row can be pressed if there is a handler and the pitch has an arc; without an arc there is
  // no flight to show.
  if (!onPress || !pitch.arc) return <View style={style}>{content}</View>;
  return (
    <KivoTouchable hitSlop={null} style={style} onPress={() => onPress(pitch)}>
      {content}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { flexDirection: 'row', paddingRight: 8, marginBottom: 4 },
  half: { width: '50%', marginBottom: 8 },
  marker: { marginTop: 1, marginRight: 6 },
  texts: { flex: 1 },
  showAll: { alignSelf: 'flex-start', marginLeft: 24 },
});
