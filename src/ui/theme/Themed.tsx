/*
 * Reads ContextInfo inside an observer, so a new theme draws this again. The page gets its
 * background and lightness in a layout effect, before paint; the children get the whole object.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useLayoutEffect } from 'react';
import { setPageTheme } from '@/platform/app/pageTheme';
import { ThemeContext } from './ThemeContext';
import { ThemeStore } from './ThemeStore';

/** Hands the theme down to all that it holds. */
export const Themed = observer(function Themed({ children }: { children: ReactNode }) {
  const { backgroundColor, isLight } = ThemeStore.ContextInfo;
  useLayoutEffect(() => setPageTheme(backgroundColor, isLight), [backgroundColor, isLight]);
  return <ThemeContext value={ThemeStore.ContextInfo}>{children}</ThemeContext>;
});
