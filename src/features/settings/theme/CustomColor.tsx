/*
 * Offers a free choice of primary colour and sends each route, whether wheel, browser input or
 * typed text, to chooseCustomColor. The result comes back through ThemeStore, which this observer
 * reads. The browser input is throttled to one call per 200 milliseconds, its last value included;
 * the wheel needs no such limit, as it reports only once per gesture.
 */
import throttle from 'es-toolkit/compat/throttle';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ColorWheel } from './ColorWheel';
import { chooseCustomColor, isCustomColor } from './chooseTheme';

/** The browser's input reports every move of the mouse. */
const chooseInBrowser = throttle(chooseCustomColor, 200);

async function typeColor() {
  const { text } = await ModalStore.Modals.Content({
    defaultText: ThemeStore.customThemeColorHex,
    hideAddEmoji: true,
  });
  // Nothing typed, or the modal closed, changes nothing and shows no message.
  if (!text) return;
  // Lower case is the form the wheel's toHex produces, so #12C4A0 and #12c4a0 don't count as two
  // colours there.
  if (isCustomColor(text)) chooseCustomColor(text.toLowerCase());
  else ToastStore.Info({ message: 'Color must start with a # and have 6 digits' });
}

/** Any primary colour: from a wheel, from the browser's own chooser, or typed. */
export const CustomColor = observer(function CustomColor() {
  // The wheel gets the hex only while a custom theme is on; otherwise undefined lets it fall back
  // to its own white. The browser input shows the stored hex in either case.
  const { IsCustomTheme, customThemeColorHex: hex, Colors } = ThemeStore;
  return (
    <>
      <View style={styles.row}>
        <KivoText type="heading4" bold color={IsCustomTheme ? 'primary' : 'default'} style={styles.label}>
          Custom
        </KivoText>
        {IsCustomTheme && <TextButton text={hex} size="lg" onPress={() => void typeColor()} />}
        {IsCustomTheme && <Icon name="checkmark" size={18} fill={Colors.Primary} />}
        {AppConfig.IsWeb && (
          <input
            type="color"
            aria-label="Custom primary color"
            value={hex}
            onChange={({ target }) => chooseInBrowser(target.value)}
          />
        )}
      </View>
      {!AppConfig.IsWeb && (
        <ColorWheel color={IsCustomTheme ? hex : undefined} onChange={chooseCustomColor} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 44, gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  label: { flex: 1 },
});
