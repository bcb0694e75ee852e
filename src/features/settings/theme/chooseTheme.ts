/*
 * Applies a theme choice to ThemeStore at once, then saves it for a logged-in account.
 */
import { Api } from '@/api/Api';
import type { ThemeColors } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { save } from '@/core/screens/send';
import { ThemeStore, type Themes } from '@/ui/theme/ThemeStore';

/**
 * Exactly six digits in either case: #fff and #12345678 both fail.
 */
export const isCustomColor = (text: string) => /^#[\da-f]{6}$/i.test(text);

function persist() {
  // Without a login the choice stays in ThemeStore alone.
  if (!AuthStore.LoggedIn) return;
  // Read from the store, so callers must set their value before calling persist.
  const { theme, themeColor, IsCustomTheme } = ThemeStore;
  const themeInfo = {
    theme,
    themeColor,
    customThemeColorHex: IsCustomTheme ? ThemeStore.customThemeColorHex : null,
  };
  // In the account's record too: the app follows that.
  const shown = AuthStore.ShowInfo(({ additionalInfo }) => ({
    additionalInfo: { ...additionalInfo, themeInfo },
  }));
  void save(shown, () => Api.User.PersistTheme(themeInfo));
}

export function chooseTheme(theme: Themes) {
  ThemeStore.SetTheme(theme);
  persist();
}

export function chooseColor(themeColor: ThemeColors) {
  ThemeStore.SetThemeColor(themeColor);
  persist();
}

export function chooseCustomColor(hex: string) {
  // A malformed hex is dropped silently; callers who want a message must test first.
  if (!isCustomColor(hex)) return;
  ThemeStore.SetCustomThemeColorHex(hex);
  persist();
}
