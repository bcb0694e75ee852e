/*
 * Drives the shared ThemeStore through its setters and reads back what it derives, first as plain
 * values and then as the colour of a text drawn under ThemeContext. No test here resets the store,
 * so a choice made in one is still held when the next begins.
 */
import { act, render, screen } from '@testing-library/react';
import { observer } from 'mobx-react';
import { Profiler } from 'react';
import { ThemeColors } from '@/constants/SharedConstants';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from './ThemeContext';
import { ThemeStore } from './ThemeStore';

test.each([
  [ThemeColors.DarkRed, '#8F0000', '#FFFFFF', ThemeColors.Red, ThemeColors.Red],
  [ThemeColors.LightOrange, '#EA8D46', '#000000', ThemeColors.Orange, ThemeColors.Blue],
  [ThemeColors.BrightPink, '#FF1985', '#FFFFFF', ThemeColors.Red, ThemeColors.Red],
  ['#0483D7', '#0483D7', '#000000', ThemeColors.Blue, ThemeColors.Blue],
  ['#E00068', '#E00068', '#FFFFFF', ThemeColors.Red, ThemeColors.Red],
])('the colour %s', (chosen, primary, textOnPrimary, family, flames) => {
  // The leading # alone decides the path: '#E00068' is set as a custom hex, while a named colour
  // must pass the check in SetThemeColor.
  if (chosen.startsWith('#')) ThemeStore.SetCustomThemeColorHex(chosen);
  else ThemeStore.SetThemeColor(chosen);
  expect(ThemeStore.Colors).toMatchObject({ Primary: primary, TextOnPrimary: textOnPrimary });
  expect(ThemeStore.ThemeColorParent).toBe(family);
  expect(ThemeStore.BlazingColor).toBe(flames);
});

test('a custom colour comes back after another was chosen', () => {
  ThemeStore.SetCustomThemeColorHex('#123456');
  ThemeStore.SetThemeColor(ThemeColors.Green);
  ThemeStore.SetThemeColor(ThemeColors.Custom);
  expect(ThemeStore.PrimaryColor).toBe('#123456');
  expect(() => ThemeStore.SetTheme('blue')).toThrow('valid theme is required');
});

test('texts follow the theme, and are not drawn again for anything else', () => {
  let draws = 0;
  const count = () => {
    draws += 1;
  };
  const Page = observer(() => (
    <ThemeContext value={ThemeStore.ContextInfo}>
      <Profiler id="text" onRender={count}>
        <KivoText>Score</KivoText>
      </Profiler>
    </ThemeContext>
  ));
  ThemeStore.SetTheme('light');
  render(<Page />);
  const color = () => getComputedStyle(screen.getByText('Score')).color;
  expect(color()).toBe('rgb(37, 40, 41)');
  act(() => ThemeStore.SetTheme('gray'));
  expect(color()).toBe('rgb(217, 217, 217)');
  expect(draws).toBe(2);
  // Choosing the held colour again leaves ContextInfo the same object, so the count stays at two:
  // one draw on mount and one for the switch to gray.
  act(() => ThemeStore.SetThemeColor(ThemeStore.ThemeColor));
  expect(draws).toBe(2);
});
