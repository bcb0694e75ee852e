/*
 * Lists the themes and the ready-made primary colours, with the custom chooser between the two
 * colour menus. The options are built once at load, and the current choice is read from ThemeStore
 * at each render. Confirming calls a function of chooseTheme, and the store's change then redraws
 * the marks.
 */
import { observer } from 'mobx-react';
import { ThemeColors } from '@/constants/SharedConstants';
import { SettingsPage } from '@/features/settings/SettingsPage';
import { Menu } from '@/ui/menus/Menu';
import { SectionHeader } from '@/ui/menus/SectionHeader';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { ThemeStore, Themes } from '@/ui/theme/ThemeStore';
import { CustomColor } from './CustomColor';
import { chooseColor, chooseTheme } from './chooseTheme';

/**
 * The order here is the order on screen.
 */
const families = ['Blue', 'Red', 'Green', 'Yellow', 'Purple', 'Orange', 'Pink'] as const;
const shades = ['Dark', 'Light', 'Bright'] as const;

const themes = Object.entries(Themes).map(([label, value]) => ({ label, value }));
const primaryColors = families.map((name) => ({
  label: name,
  value: ThemeColors[name],
  color: PrimaryColors[name],
}));
/**
 * Seven families with three shades give 21 options, beginning Dark Blue, Light Blue, Bright Blue.
 */
const extraColors = families.flatMap((family) =>
  shades.map((shade) => {
    // The literal type lets TypeScript check that a name such as DarkBlue exists in both tables.
    const name = `${shade}${family}` as const;
    return { label: `${shade} ${family}`, value: ThemeColors[name], color: PrimaryColors[name] };
  }),
);

/** The menus are keyed by what they mark, which they read only once. */
export const ThemeScreen = observer(function ThemeScreen() {
  // A new value changes the keys and so mounts the menus afresh. The prefixes keep the two colour
  // menus, which share ThemeColor, from having the same key.
  const { Theme, ThemeColor } = ThemeStore;
  return (
    <SettingsPage>
      <SectionHeader>Theme</SectionHeader>
      <Menu key={Theme} options={themes} selectedValue={Theme} onConfirm={chooseTheme} />
      <SectionHeader>Primary color</SectionHeader>
      <Menu
        key={`primary ${ThemeColor}`}
        options={primaryColors}
        selectedValue={ThemeColor}
        onConfirm={chooseColor}
      />
      <SectionHeader>Custom primary color</SectionHeader>
      <CustomColor />
      <Menu
        key={`extra ${ThemeColor}`}
        options={extraColors}
        selectedValue={ThemeColor}
        onConfirm={chooseColor}
      />
    </SettingsPage>
  );
});
