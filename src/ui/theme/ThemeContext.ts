import { createContext } from 'react';
import type { ThemeContextInfo } from './ThemeStore';

/** The theme as the root hands it down. Above the root there is no more than a plain light one. */
export const ThemeContext = createContext({ theme: 'light', isLight: true } as ThemeContextInfo);
