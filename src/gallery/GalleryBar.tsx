/*
 * Draws a strip of controls above the gallery's pages that acts on the app as a whole. It keeps no
 * state of its own: the theme, the colour and the login are read from shared stores while it
 * renders, and a press on a theme or colour writes back to ThemeStore. As an observer it draws
 * again when an observable it has read changes, which moves the selected mark. The way to the
 * index is left to the parent, through `onIndex`.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { ThemeColors } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { ThemeColorToPrimaryColor } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore, Themes } from '@/ui/theme/ThemeStore';

/**
 * `Object.entries` types its keys as plain strings; the cast restores ThemeColors, which the
 * swatches hand to `SetThemeColor`. The second item of a pair is the colour painted.
 */
const colors = Object.entries(ThemeColorToPrimaryColor) as [ThemeColors, string][];

/** The way to the index, the themes and colours, and a sign-in for the samples that need an account. */
export const GalleryBar = observer(function GalleryBar({ onIndex }: { onIndex: () => void }) {
  return (
    <View style={[ThemeStore.Backgrounds.Gray0, WindowStore.TopInsetPadding]}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.bar}>
        <TouchableIcon name="bars" aria-label="All pages" onPress={onIndex} />
        {Object.values(Themes).map((theme) => (
          <PrimaryButton
            key={theme}
            size="sm"
            text={theme}
            isTertiary
            isTertiarySelected={theme === ThemeStore.Theme}
            onPress={() => ThemeStore.SetTheme(theme)}
          />
        ))}
        {!AuthStore.LoggedIn && <TextButton text="Sign in" onPress={AuthStore.VerifyLoggedIn} />}
        {colors.map(([name, backgroundColor]) => (
          <KivoTouchable
            key={name}
            aria-label={name}
            aria-selected={name === ThemeStore.ThemeColor}
            hitSlop={StyleConstants.DefaultSmallHitSlop}
            onPress={() => ThemeStore.SetThemeColor(name)}
            style={[styles.color, { backgroundColor }]}
          />
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * A radius of 12 is half of 24, which makes the swatch a circle: change the three numbers
 * together.
 */
const styles = StyleSheet.create({
  bar: { ...StyleConstants.ItemPadding, alignItems: 'center', gap: 10 },
  color: { width: 24, height: 24, borderRadius: 12 },
});
