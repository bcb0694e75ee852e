/*
 * Shows the app's version, which can be copied by touching it, and opens the terms and the privacy
 * policy in a browser drawer inside the app.
 */
import { StyleSheet } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { ClipboardService } from '@/core/ClipboardService';
import { PlatformInfo } from '@/core/PlatformInfo';
import { SettingsPage } from '@/features/settings/SettingsPage';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { MenuSection } from '@/ui/menus/MenuSection';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Called while rendering, it only returns a handler; the drawer opens when that handler runs on a
 * press.
 */
const read = (url: string) => () => void ModalStore.Modals.QuickBrowser({ url, isLargeDrawer: true });

export function AboutScreen() {
  // Version 2.1.0 with distribution beta reads 2.1.0-beta. The same string is shown and copied, so
  // the two can't differ.
  const version = `${PlatformInfo.Version}-${PlatformInfo.Distribution}`;
  // Wired to onPressIn, so it copies as the finger goes down and doesn't wait for the release.
  const copy = () => ClipboardService.Copy({ text: version, message: 'Version copied' });
  return (
    <SettingsPage>
      <KivoTouchable role="button" hitSlop={null} onPressIn={copy} style={styles.version}>
        <KivoText type="heading4" color="secondary">
          Version
        </KivoText>
        <KivoText type="heading4">{version}</KivoText>
      </KivoTouchable>
      <MenuSection
        hasChevron
        rows={[
          { label: 'Terms of use', value: 'Terms', onPress: read(AppConfig.TermsOfUseUrl) },
          { label: 'Privacy policy', value: 'Privacy', onPress: read(AppConfig.PrivacyPolicyUrl) },
        ]}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  version: { ...StyleConstants.Row, justifyContent: 'space-between', padding: StyleConstants.ScreenPadding },
});
