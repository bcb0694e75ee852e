/*
 * Holds the fixed colour tables and the three palettes built from them. `PrimaryColors` is the
 * source of the hex texts: the tables by theme colour point to it, and each palette spreads it in
 * whole. A new colour that can be chosen needs an entry there, in the table of text colours, in
 * the base or the extra table, and in `ThemeColorToParent`; the compiler does not report one left
 * out, as those tables allow gaps. Text colours are looked up by the exact hex text, so `#7856ff`
 * is found and `#7856FF` is not.
 */
import { RankToColor } from '@/constants/ProfileDisplay';
import { ThemeColors } from '@/constants/SharedConstants';

/** The colours that no theme changes. */
export const DefaultColors = Object.freeze({
  Transparent: 'rgba(0, 0, 0, 0)',
  TransparentWhite: 'rgba(256, 256, 256, 0.1)',
  TransparentVeryWhite: 'rgba(256, 256, 256, 0.15)',
  TransparentMidWhite: 'rgba(256, 256, 256, 0.5)',
  TransparentWhiteBright: '#FFFFFF22',
  TransparentBlackLight: 'rgba(0, 0, 0, 0.15)',
  TransparentBlack: 'rgba(0, 0, 0, 0.3)',
  TransparentBlackDark: 'rgba(0, 0, 0, 0.7)',
  TransparentBlackVeryDark: 'rgba(0, 0, 0, 0.95)',
  TransparentWhiteVeryDark: 'rgba(256, 256, 256, 0.95)',
  DarkGray: '#444444',
  White: '#FFFFFF',
  Black: '#040615',
  Discord: '#7289da',
  CourtText: '#252829',
  FieldColor: '#14452F',
  FieldStripeColor: '#18392B',
});

/** The colours that a person can choose as their own. */
export const PrimaryColors = Object.freeze({
  Blue: '#0483D7',
  Green: '#00A163',
  Yellow: '#CCA100',
  Red: '#E31C25',
  Purple: '#7856ff',
  Orange: '#E66200',
  Pink: '#E00067',
  DarkBlue: '#0363A3',
  LightBlue: '#47A1DD',
  BrightBlue: '#1FA5FF',
  DarkGreen: '#006E44',
  LightGreen: '#47EDAE',
  BrightGreen: '#18ED9B',
  DarkYellow: '#997800',
  LightYellow: '#D5B440',
  BrightYellow: '#FFCD19',
  DarkRed: '#8F0000',
  LightRed: '#DF7272',
  BrightRed: '#F01D27',
  DarkPink: '#AD0051',
  LightPink: '#E64590',
  BrightPink: '#FF1985',
  DarkPurple: '#462BB3',
  LightPurple: '#B6A3FF',
  BrightPurple: '#8D70FF',
  DarkOrange: '#B34D00',
  LightOrange: '#EA8D46',
  BrightOrange: '#FF7D19',
});

/** By hex text, exactly as it stands in `PrimaryColors`. */
export const PrimaryColorToTextOnPrimary: Readonly<Record<string, string | undefined>> = Object.freeze({
  [PrimaryColors.Blue]: '#FFFFFF',
  [PrimaryColors.Green]: '#000000',
  [PrimaryColors.Yellow]: '#000000',
  [PrimaryColors.Red]: '#FFFFFF',
  [PrimaryColors.Purple]: '#FFFFFF',
  [PrimaryColors.Orange]: '#000000',
  [PrimaryColors.Pink]: '#FFFFFF',
  [PrimaryColors.DarkBlue]: '#FFFFFF',
  [PrimaryColors.LightBlue]: '#FFFFFF',
  [PrimaryColors.BrightBlue]: '#FFFFFF',
  [PrimaryColors.DarkGreen]: '#000000',
  [PrimaryColors.LightGreen]: '#000000',
  [PrimaryColors.BrightGreen]: '#000000',
  [PrimaryColors.DarkYellow]: '#000000',
  [PrimaryColors.LightYellow]: '#000000',
  [PrimaryColors.BrightYellow]: '#000000',
  [PrimaryColors.DarkRed]: '#FFFFFF',
  [PrimaryColors.LightRed]: '#FFFFFF',
  [PrimaryColors.BrightRed]: '#FFFFFF',
  [PrimaryColors.DarkPink]: '#FFFFFF',
  [PrimaryColors.LightPink]: '#FFFFFF',
  [PrimaryColors.BrightPink]: '#FFFFFF',
  [PrimaryColors.DarkPurple]: '#FFFFFF',
  [PrimaryColors.LightPurple]: '#FFFFFF',
  [PrimaryColors.BrightPurple]: '#FFFFFF',
  [PrimaryColors.DarkOrange]: '#000000',
  [PrimaryColors.LightOrange]: '#000000',
  [PrimaryColors.BrightOrange]: '#000000',
});

/** Medals: gold, silver and bronze. */
export const RankToBackgroundColor = Object.freeze(
  Object.fromEntries(
    Object.entries(RankToColor).map(([rank, backgroundColor]) => [rank, { backgroundColor }]),
  ),
);

/**
 * A table by theme colour that may have gaps. A lookup therefore gives the value or undefined, and
 * the caller has to handle both. This lets the base table hold seven colours and the extra one
 * only their variants, under one type.
 */
type ByThemeColor<Value> = Readonly<Partial<Record<ThemeColors, Value>>>;

/** The base colours. Of two that are equally near to a custom colour, the earlier names its family. */
export const ThemeColorToPrimaryColor: ByThemeColor<string> = Object.freeze({
  [ThemeColors.Blue]: PrimaryColors.Blue,
  [ThemeColors.Green]: PrimaryColors.Green,
  [ThemeColors.Yellow]: PrimaryColors.Yellow,
  [ThemeColors.Red]: PrimaryColors.Red,
  [ThemeColors.Purple]: PrimaryColors.Purple,
  [ThemeColors.Orange]: PrimaryColors.Orange,
  [ThemeColors.Pink]: PrimaryColors.Pink,
});

/**
 * The dark, light and bright variant of each of the seven base colours, 21 in all. They stand
 * apart from the base table so that code which goes through the base colours does not meet them;
 * `ThemeColorToParent` leads from a variant back to its family.
 */
export const ExtraThemeColorToPrimaryColor: ByThemeColor<string> = Object.freeze({
  [ThemeColors.DarkBlue]: PrimaryColors.DarkBlue,
  [ThemeColors.LightBlue]: PrimaryColors.LightBlue,
  [ThemeColors.BrightBlue]: PrimaryColors.BrightBlue,
  [ThemeColors.DarkGreen]: PrimaryColors.DarkGreen,
  [ThemeColors.LightGreen]: PrimaryColors.LightGreen,
  [ThemeColors.BrightGreen]: PrimaryColors.BrightGreen,
  [ThemeColors.DarkYellow]: PrimaryColors.DarkYellow,
  [ThemeColors.LightYellow]: PrimaryColors.LightYellow,
  [ThemeColors.BrightYellow]: PrimaryColors.BrightYellow,
  [ThemeColors.DarkRed]: PrimaryColors.DarkRed,
  [ThemeColors.LightRed]: PrimaryColors.LightRed,
  [ThemeColors.BrightRed]: PrimaryColors.BrightRed,
  [ThemeColors.DarkPink]: PrimaryColors.DarkPink,
  [ThemeColors.LightPink]: PrimaryColors.LightPink,
  [ThemeColors.BrightPink]: PrimaryColors.BrightPink,
  [ThemeColors.DarkPurple]: PrimaryColors.DarkPurple,
  [ThemeColors.LightPurple]: PrimaryColors.LightPurple,
  [ThemeColors.BrightPurple]: PrimaryColors.BrightPurple,
  [ThemeColors.DarkOrange]: PrimaryColors.DarkOrange,
  [ThemeColors.LightOrange]: PrimaryColors.LightOrange,
  [ThemeColors.BrightOrange]: PrimaryColors.BrightOrange,
});

/**
 * Base colours and variants in one table, 28 in all, for a lookup that need not know which kind it
 * has. No colour is in both sources, so the order of the two spreads does not decide any value.
 */
export const AllColorsToPrimaryColor: ByThemeColor<string> = Object.freeze({
  ...ThemeColorToPrimaryColor,
  ...ExtraThemeColorToPrimaryColor,
});

/** The family of a colour; pinks belong to the reds. */
export const ThemeColorToParent: ByThemeColor<ThemeColors> = Object.freeze({
  [ThemeColors.Blue]: ThemeColors.Blue,
  [ThemeColors.Green]: ThemeColors.Green,
  [ThemeColors.Yellow]: ThemeColors.Yellow,
  [ThemeColors.Red]: ThemeColors.Red,
  [ThemeColors.Purple]: ThemeColors.Purple,
  [ThemeColors.Orange]: ThemeColors.Orange,
  [ThemeColors.Pink]: ThemeColors.Red,
  [ThemeColors.DarkBlue]: ThemeColors.Blue,
  [ThemeColors.LightBlue]: ThemeColors.Blue,
  [ThemeColors.BrightBlue]: ThemeColors.Blue,
  [ThemeColors.DarkGreen]: ThemeColors.Green,
  [ThemeColors.LightGreen]: ThemeColors.Green,
  [ThemeColors.BrightGreen]: ThemeColors.Green,
  [ThemeColors.DarkYellow]: ThemeColors.Yellow,
  [ThemeColors.LightYellow]: ThemeColors.Yellow,
  [ThemeColors.BrightYellow]: ThemeColors.Yellow,
  [ThemeColors.DarkRed]: ThemeColors.Red,
  [ThemeColors.LightRed]: ThemeColors.Red,
  [ThemeColors.BrightRed]: ThemeColors.Red,
  [ThemeColors.DarkPink]: ThemeColors.Red,
  [ThemeColors.LightPink]: ThemeColors.Red,
  [ThemeColors.BrightPink]: ThemeColors.Red,
  [ThemeColors.DarkPurple]: ThemeColors.Purple,
  [ThemeColors.LightPurple]: ThemeColors.Purple,
  [ThemeColors.BrightPurple]: ThemeColors.Purple,
  [ThemeColors.DarkOrange]: ThemeColors.Orange,
  [ThemeColors.LightOrange]: ThemeColors.Orange,
  [ThemeColors.BrightOrange]: ThemeColors.Orange,
});

/**
 * Lists only the seven dark variants. For the others a lookup gives undefined, not false, so test
 * whether the value is truthy and do not compare it with false. The type admits nothing but `true`
 * as an entry.
 */
export const ThemeColorIsDark: ByThemeColor<true> = Object.freeze({
  [ThemeColors.DarkBlue]: true,
  [ThemeColors.DarkGreen]: true,
  [ThemeColors.DarkYellow]: true,
  [ThemeColors.DarkRed]: true,
  [ThemeColors.DarkPink]: true,
  [ThemeColors.DarkPurple]: true,
  [ThemeColors.DarkOrange]: true,
});

/**
 * The three palettes have the same keys, so one can stand in for another; a key added here belongs
 * in the other two as well. The shared colours are spread last and would replace an entry of the
 * same name above them. The grays run from near the background towards the text: here `Gray0` is
 * the lightest and `Gray7` the darkest.
 */
export const LightColors = Object.freeze({
  Text: '#252829',
  TextSecondary: '#687475',
  TextInverse: '#d5dfe0',
  Primary: PrimaryColors.Blue,
  Background: '#FFFFFF',
  Inverse: '#040615',
  Gray0: '#F0F4F5',
  Gray1: '#d5dee0',
  Gray2: '#abb8ba',
  Gray7: '#565f61',
  Gold: '#ffad1f',
  ...DefaultColors,
  ...PrimaryColors,
});

/**
 * On a black ground the grays run the other way, from the darkest, `Gray0`, to the lightest,
 * `Gray7`. Code that picks a gray by its key thus keeps the same order of contrast with the
 * background as in the light palette.
 */
export const DarkColors = Object.freeze({
  Text: '#d9d9d9',
  TextSecondary: '#8a8e94',
  TextInverse: '#252829',
  Primary: PrimaryColors.Blue,
  Background: '#000000',
  Inverse: '#d9d9d9',
  Gray0: '#151515',
  Gray1: '#2f3336',
  Gray2: '#444a4d',
  Gray7: '#8b9799',
  Gold: '#ffad1f',
  ...DefaultColors,
  ...PrimaryColors,
});

/**
 * Differs from `DarkColors` only in `Background`, `Gray0` and `Gray1`, which are set for a dark
 * gray ground in place of black. A change to any other entry of one probably concerns both.
 */
export const GrayColors = Object.freeze({
  Text: '#d9d9d9',
  TextSecondary: '#8a8e94',
  TextInverse: '#252829',
  Primary: PrimaryColors.Blue,
  Background: '#1A1A1A',
  Inverse: '#d9d9d9',
  Gray0: '#222222',
  Gray1: '#333333',
  Gray2: '#444a4d',
  Gray7: '#8b9799',
  Gold: '#ffad1f',
  ...DefaultColors,
  ...PrimaryColors,
});
