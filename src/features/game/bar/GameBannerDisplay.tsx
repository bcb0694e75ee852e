/*
 * Draws a thin, pressable line with an event's badge and name, which opens the event's details in
 * a modal.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GameEventInfo } from '@/api/records/gameDetails';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Names the event that a game belongs to. */
export function GameBannerDisplay({ info, style }: { info: GameEventInfo; style?: StyleProp<ViewStyle> }) {
  // The whole line is the button. An event without a badge shows its name alone.
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => ModalStore.Modals.GameEventInfo({ info })}
      style={[styles.banner, style]}
    >
      {info.badgeAvatar ? <KivoImage source={info.badgeAvatar} size={15} /> : null}
      <KivoText type="timestamp" bold disableFontSizeScaling style={styles.name}>
        {info.name}
      </KivoText>
    </KivoTouchable>
  );
}

/**
 * The name may shrink, so a long one gives way inside the row and does not push the badge out.
 */
const styles = StyleSheet.create({
  banner: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    gap: 6,
    height: 22,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  name: { flexShrink: 1, fontSize: 13 },
});
