/*
 * Draws a strip for the field with a coloured bar for the play's yards and a caret at the end it
 * moved to. The strip measures itself first; its width then goes to `placeOnField`, which returns
 * the bar's place and the marker width. Until then only the plain track shows.
 */
import { memo, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayAdditionalInfo } from '@/api/records/playDetails';
import { FootballYardLines } from '@/shared/games/FootballYardLines';
import { Icon } from '@/ui/icons/Icon';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { isFromScrimmage, placeOnField } from './placeOnField';

interface FootballFieldDisplayProps {
  additionalInfo: PlayAdditionalInfo;
  /** White and without markers, for the face of a card. */
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Where a football play began and how far it went. The offence drives to the right. */
export const FootballFieldDisplay = memo(function FootballFieldDisplay(props: FootballFieldDisplayProps) {
  const { additionalInfo, isCompact = false, style } = props;
  const { gray2, primaryColor, red, white } = useContext(ThemeContext);
  // Zero means not yet measured, and holds back the yard lines and the bar.
  const [stripWidth, setStripWidth] = useState(0);
  // This return must stay below the hooks, since React needs the same hooks on every draw.
  if (!isFromScrimmage(additionalInfo)) return null;

  // On a strip 330 wide, a gain of 10 with 75 yards to go gives a left of 90 and a width of 30. A
  // loss of 5 from there runs back from 90 to 75.
  const { hashWidth, left, width, isLoss } = placeOnField(additionalInfo, stripWidth);
  const gainColor = isCompact ? white : primaryColor;
  // A loss is red in the compact form too; only the gain's colour differs there.
  const color = isLoss ? red : gainColor;
  const track = isCompact ? styles.thinTrack : styles.track;
  return (
    <View
      style={[styles.strip, style]}
      onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
    >
      {stripWidth > 0 && !isCompact && <FootballYardLines hashWidth={hashWidth} />}
      <View
        style={[
          track,
          styles.whole,
          { backgroundColor: isCompact ? DefaultColors.TransparentWhiteBright : gray2 },
        ]}
      />
      {stripWidth > 0 && (
        <View style={[track, { left, width, backgroundColor: color }]}>
          <View style={[styles.caret, isLoss ? styles.back : styles.ahead]}>
            <Icon name={isLoss ? 'caretLeft' : 'caretRight'} size={isCompact ? 20 : 28} fill={color} />
          </View>
        </View>
      )}
    </View>
  );
});

/**
 * The caret reaches 12 beyond the track above and below, which centres it on the bar, and 12 past
 * the bar's end. So a play of no yards, with a bar of zero width, still shows its caret.
 */
const styles = StyleSheet.create({
  strip: { height: 24 },
  track: { position: 'absolute', top: 4, height: 6, borderRadius: 3 },
  thinTrack: { position: 'absolute', top: 4, height: 4, borderRadius: 2 },
  whole: { left: 0, right: 0 },
  caret: { position: 'absolute', top: -12, bottom: -12, justifyContent: 'center' },
  ahead: { right: -12 },
  back: { left: -12 },
});
