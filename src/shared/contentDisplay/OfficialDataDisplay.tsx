/*
 * Draws a line of small text with a check badge, saying what data the page shows. The text is the
 * first that is not empty among the caller's label, the home store's message and a phrase built
 * from the sport's name. With a single sport the line can be pressed and asks `showDataDetail` for
 * more; otherwise it is a plain view.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { HomeStore } from '@/core/stores/HomeStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { showDataDetail } from './showDataDetail';

interface OfficialDataDisplayProps {
  sport?: SportTypes | null;
  dataLabel?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The small print under the games. Only that of a single sport has more to tell. */
export const OfficialDataDisplay = observer(function OfficialDataDisplay({
  sport,
  dataLabel,
  style,
}: OfficialDataDisplayProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // All sports together count as none, just as a missing sport does.
  const single = sport === SportTypes.All ? null : sport;
  // The store's message goes with the sport that the store holds. For another sport this is false,
  // and the built phrase takes over.
  const message = single === HomeStore.Sport && HomeStore.DataMessage;
  // Empty parts are dropped before the join, so no double space is left: without a sport it reads
  // "Official Data".
  const standard = ['Official', single && SportTypeDisplay[single]?.label, 'Data'].filter(Boolean).join(' ');
  const note = (
    <>
      <KivoText type="fine" color="secondary" bold numberOfLines={null} style={styles.text}>
        {dataLabel || message || standard}
      </KivoText>
      <Icon name="badgeCheck" size={10} fill={secondaryTextColor} />
    </>
  );
  return single ? (
    <KivoTouchable onPress={() => showDataDetail(single)} style={[styles.note, style]}>
      {note}
    </KivoTouchable>
  ) : (
    <View style={[styles.note, style]}>{note}</View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  note: {
    ...Row,
    alignSelf: 'flex-start',
    gap: 3,
    maxWidth: '100%',
    marginTop: 8,
    paddingHorizontal: ScreenPadding,
  },
  text: { flexShrink: 1 },
});
