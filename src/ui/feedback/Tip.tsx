/*
 * Draws a toast's message as a card and handles its dismissal. A press gives a light haptic tap
 * and then does one of two things: it calls `onGotIt`, or it removes the toast from `ToastStore`
 * by its id. No timer here takes the card away.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Toast, ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { toastCard } from './toastCard';

interface TipProps {
  /**
   * Only the message is required, so a screen can pass a tip that was never in the store. Without
   * an `id` there is nothing to remove, and such a tip needs `onGotIt` to go away.
   */
  toast: Pick<Toast, 'message'> & Partial<Toast>;
  /** Takes the place of removing the store's toast. */
  onGotIt?: () => void;
}

/** Advice that stays until it is tapped. Screens may show one of their own. */
export const Tip = observer(function Tip({ toast, onGotIt }: TipProps) {
  const { gray1Background, backgroundBorder } = useContext(ThemeContext);
  const handlePress = () => {
    HapticFeedbackTools.LightImpact();
    // With `onGotIt` the store is left alone even if the toast has an id, so whoever passes it
    // must take the tip away.
    if (onGotIt) onGotIt();
    else if (toast.id) ToastStore.Remove(toast.id);
  };
  // The whole card takes the press; "Got it" is plain text without a handler.
  return (
    <KivoTouchable onPress={handlePress} style={[toastCard, gray1Background, backgroundBorder]}>
      <View style={StyleConstants.Row}>
        <Icon name="kivo" size={14} style={styles.mark} />
        <KivoText bold>Kivo Tip</KivoText>
      </View>
      <KivoText type="bigBody" numberOfLines={null} style={styles.message}>
        {toast.message}
      </KivoText>
      <KivoText bold color="primary" style={styles.end}>
        Got it
      </KivoText>
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  mark: { marginRight: 6 },
  message: { marginVertical: 6 },
  end: { alignSelf: 'flex-end' },
});
