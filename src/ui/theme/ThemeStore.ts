/*
 * Holds the chosen theme and colour as observables and derives every other value from them on
 * demand. The setters write the choice, PrimaryColor resolves it to a hex, Colors joins that with
 * the palette of the theme, and the style maps and ContextInfo are built from Colors. The struct
 * getters compare results by content, so an equal result keeps its old reference and observers
 * stay quiet. The exported store adds ready-made container styles and hands three of the fields to
 * StorageEnabled as keys with defaults.
 */
import { mapValues } from 'es-toolkit';
import { action, computed, computedStruct, observable, observableRef } from 'mobx';
import { type SportTypes, ThemeColors } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';
import { invariant } from '@/core/tools/invariant';
import {
  AllColorsToPrimaryColor,
  DarkColors,
  GrayColors,
  LightColors,
  PrimaryColors,
  PrimaryColorToTextOnPrimary,
  ThemeColorIsDark,
  ThemeColorToParent,
  ThemeColorToPrimaryColor,
} from './ColorPalettes';
import { ColorTools } from './ColorTools';

export const Themes = Object.freeze({ Light: 'light', Dark: 'dark', Gray: 'gray' } as const);
export type Themes = (typeof Themes)[keyof typeof Themes];

/** Above this distance from white, white text can be read on a colour. */
const ReadableDistance = 50;

const color = (value: string) => ({ color: value });

/** The user's look, and every colour and style that follows from it. */
export class ThemeInfo {
  @observable accessor theme: Themes = Themes.Dark;
  @observable accessor themeColor: ThemeColors = ThemeColors.Blue;
  /** Kept while another colour is chosen: a custom colour survives a switch away and back. */
  @observable accessor customThemeColorHex: string = PrimaryColors.Blue;
  /** Sports whose player photos are not shown. */
  @observableRef accessor fallbackSports: readonly SportTypes[] = [];

  /**
   * The web starts dark whatever the argument; elsewhere a missing or false argument gives light.
   * This replaces the initial value of the field.
   */
  constructor(isDark = false) {
    this.SetTheme(isDark || AppConfig.IsWeb ? Themes.Dark : Themes.Light);
  }

  /**
   * The palette is spread first, so the derived keys below win over palette keys of the same name.
   * Primary has to be a six-digit hex, because the translucent shades are made by appending two
   * alpha digits: '#123456' becomes '#123456BB', about 73% opaque. TextOnPrimary99 is picked for a
   * blend with the background at that same share, 0xbb / 0xff, since the background shows through.
   */
  @computedStruct get Colors() {
    // A theme with no entry in this table falls back to the dark palette.
    const palette = { light: LightColors, dark: DarkColors, gray: GrayColors }[this.theme] ?? DarkColors;
    const primary = this.PrimaryColor;
    const primaryDark = ColorTools.Darken(primary, 0.3);
    return {
      ...palette,
      TextOnPrimary: this.textOnPrimary,
      // On these shades the text of the full colour may be lost.
      TextOnPrimaryDark: ColorTools.GetTextOn(primaryDark),
      TextOnPrimary99: ColorTools.GetTextOn(ColorTools.Blend(palette.Background, primary, 0xbb / 0xff)),
      Primary: primary,
      Primary99: `${primary}BB`,
      Primary77: `${primary}77`,
      Primary33: `${primary}33`,
      Primary22: `${primary}1A`,
      PrimaryLight: ColorTools.Lighten(primary, 0.3),
      PrimaryDark: primaryDark,
    };
  }

  private get textOnPrimary(): string {
    if (!this.IsCustomTheme) return PrimaryColorToTextOnPrimary[this.PrimaryColor] ?? '#FFFFFF';
    // Despite its name, GetColorSimilarity gives a distance: the larger the result, the further
    // apart the colours. A custom colour more than 50 from white gets white text, and one at
    // exactly 50 or nearer gets black, as '#0483D7' does. Named colours skip this and use their
    // table, with white for those it lacks.
    const distance = ColorTools.GetColorSimilarity(this.PrimaryColor, '#FFFFFF');
    return distance > ReadableDistance ? '#FFFFFF' : '#000000';
  }

  /**
   * Every key of Colors gets a style under the same name, so a colour added there appears here and
   * in Borders without further work.
   */
  @computedStruct get Backgrounds() {
    return mapValues(this.Colors, (backgroundColor: string) => ({ backgroundColor }));
  }

  @computedStruct get Borders() {
    return mapValues(this.Colors, (borderColor: string) => ({ borderColor }));
  }

  @computed get IsLight() {
    return this.theme === Themes.Light;
  }

  @computed get Theme() {
    return this.theme;
  }

  @computed get ThemeColor() {
    return this.themeColor;
  }

  /**
   * The keys are the names a text may ask for, and TextColor is derived from them, so removing one
   * breaks its users at compile time. Silver and bronze are fixed and do not change with the
   * theme.
   */
  @computedStruct get TextColorToStyle() {
    const { Colors } = this;
    return {
      default: color(Colors.Text),
      secondary: color(Colors.TextSecondary),
      tertiary: color(Colors.Gray2),
      inverse: color(Colors.TextInverse),
      primary: color(Colors.Primary),
      primaryDark: color(Colors.PrimaryDark),
      primaryLight: color(Colors.PrimaryLight),
      onPrimary: color(Colors.TextOnPrimary),
      onPrimaryDark: color(Colors.TextOnPrimaryDark),
      onPrimary99: color(Colors.TextOnPrimary99),
      black: color(Colors.Black),
      red: color(Colors.Red),
      blue: color(Colors.Blue),
      green: color(Colors.Green),
      yellow: color(Colors.Yellow),
      gold: color(Colors.Gold),
      silver: color('#C0C0C0'),
      bronze: color('#cd7f32'),
      white: color(Colors.White),
      court: color(Colors.CourtText),
    };
  }

  @computed get IsCustomTheme() {
    return this.themeColor === ThemeColors.Custom;
  }

  /**
   * A name missing from the table resolves to blue, so the shades built on this always have a
   * colour to start from.
   */
  @computed get PrimaryColor(): string {
    return (
      (this.IsCustomTheme ? this.customThemeColorHex : AllColorsToPrimaryColor[this.themeColor]) ??
      PrimaryColors.Blue
    );
  }

  /** What the server keeps of the choice. */
  @computed get ThemeInfo() {
    // Null stands for an incomplete choice. For a custom colour only the name Custom is given
    // here, not its hex.
    const { theme, themeColor } = this;
    return theme && themeColor ? { theme, themeColor } : null;
  }

  @computed get FallbackSports() {
    return this.fallbackSports;
  }

  /** The value of `ThemeContext`. */
  @computedStruct get ContextInfo() {
    const { Colors, Backgrounds, Borders } = this;
    // Blended once and used for both primaryGrayBackground and primaryGrayBorder, which therefore
    // match.
    const primaryGray = ColorTools.Blend(this.PrimaryColor, Colors.Gray1, 0.9);
    return {
      theme: this.theme,
      themeColor: this.themeColor,
      primaryColor: this.PrimaryColor,
      primary33: Colors.Primary33,
      primary77: Colors.Primary77,
      primaryDark: Colors.PrimaryDark,
      primaryLight: Colors.PrimaryLight,
      primaryDarkBackground: Backgrounds.PrimaryDark,
      primaryLightBackground: Backgrounds.PrimaryLight,
      primaryGrayBackground: { backgroundColor: primaryGray },
      backgroundColor: Colors.Background,
      inverseColor: Colors.Inverse,
      textInverse: Colors.TextInverse,
      textColor: Colors.Text,
      secondaryTextColor: Colors.TextSecondary,
      textOnPrimaryColor: Colors.TextOnPrimary,
      textOnPrimary99Color: Colors.TextOnPrimary99,
      textColorToStyle: this.TextColorToStyle,
      gray0: Colors.Gray0,
      gray1: Colors.Gray1,
      gray2: Colors.Gray2,
      yellow: Colors.Yellow,
      isLight: this.IsLight,
      /** Speaks of the colour, not of the theme. */
      isDark: ThemeColorIsDark[this.themeColor] ?? false,
      red: Colors.Red,
      white: Colors.White,
      green: Colors.Green,
      background: Backgrounds.Background,
      itemBackground: Backgrounds.Gray0,
      inverseBackground: Backgrounds.Inverse,
      gray1Background: Backgrounds.Gray1,
      gray2Background: Backgrounds.Gray2,
      primaryBackground: Backgrounds.Primary,
      primary33Background: Backgrounds.Primary33,
      primary77Background: Backgrounds.Primary77,
      primary99Background: Backgrounds.Primary99,
      transparentWhiteBackground: Backgrounds.TransparentWhite,
      textBackground: Backgrounds.Text,
      secondaryBackground: Backgrounds.TextSecondary,
      greenBackground: Backgrounds.Green,
      redBackground: Backgrounds.Red,
      blueBackground: Backgrounds.Blue,
      yellowBackground: Backgrounds.Yellow,
      backgroundBorder: Borders.Background,
      gray0Border: Borders.Gray0,
      gray1Border: Borders.Gray1,
      gray7border: Borders.Gray7,
      transparentWhiteBorder: Borders.TransparentWhite,
      primaryBorder: Borders.Primary,
      primaryDarkBorder: Borders.PrimaryDark,
      redBorder: Borders.Red,
      primaryGrayBorder: { borderColor: primaryGray },
      blazingColor: this.BlazingColor,
      isThemeGreen: this.ThemeColorParent === ThemeColors.Green,
      textOnPrimaryBorder: Borders.TextOnPrimary,
      textOnPrimaryBackground: Backgrounds.TextOnPrimary,
    };
  }

  /** The family of the colour; a custom one belongs to that of the nearest base colour. */
  @computed get ThemeColorParent(): ThemeColors | undefined {
    if (!this.IsCustomTheme) return ThemeColorToParent[this.themeColor];
    // Measures the custom hex against each base colour; the family is then looked up by the name
    // of the closest. '#E00068' ends up in the red family this way, and '#0483D7' in the blue one.
    const distances = Object.entries(ThemeColorToPrimaryColor).map(([name, hex]) => ({
      name: name as ThemeColors,
      distance: ColorTools.GetColorSimilarity(this.customThemeColorHex, hex),
    }));
    // The strict comparison keeps the earlier entry when two are equally near. There is no initial
    // value, so the table must hold at least one colour, or reduce throws.
    const nearest = distances.reduce((held, each) => (each.distance < held.distance ? each : held));
    return ThemeColorToParent[nearest.name];
  }

  /** The colour of flames, which are orange in an ordinary picture. */
  @computed get BlazingColor(): ThemeColors | undefined {
    // LightOrange belongs to the orange family and so gets blue flames, while DarkRed gets its own
    // family, red. An undefined family is passed on as it is.
    return this.ThemeColorParent === ThemeColors.Orange ? ThemeColors.Blue : this.ThemeColorParent;
  }

  /**
   * Takes any string and narrows it by looking it up among the known values. An unknown one such
   * as 'blue' throws before the assignment, so the former theme stays in force.
   */
  @action SetTheme(theme: string) {
    const known = Object.values(Themes).find((each) => each === theme);
    invariant(known, 'valid theme is required');
    this.theme = known;
  }

  /**
   * Custom is accepted too, and brings back the hex that was last kept.
   */
  @action SetThemeColor(themeColor: string) {
    const known = Object.values(ThemeColors).find((each) => each === themeColor);
    invariant(known, 'valid themeColor is required');
    this.themeColor = known;
  }

  /**
   * The hex is stored as given, and callers must pass the '#RRGGBB' form that Colors relies on.
   * Both writes sit in one action, so observers react once, to the new hex and the switch to
   * Custom together.
   */
  @action SetCustomThemeColorHex(hex: string) {
    this.customThemeColorHex = hex;
    this.themeColor = ThemeColors.Custom;
  }

  /**
   * Null and undefined both clear the list. The array is observed by reference only, so pass a new
   * one to make a change; pushing to the held array would notify nobody.
   */
  @action SetFallbackSports(sports?: readonly SportTypes[] | null) {
    this.fallbackSports = sports ?? [];
    return this.fallbackSports;
  }
}

/**
 * Taken from the getter itself, so the type of the context follows whatever ContextInfo returns.
 */
export type ThemeContextInfo = ThemeInfo['ContextInfo'];
export type TextColor = keyof ThemeInfo['TextColorToStyle'];

class ThemeStoreClass extends ThemeInfo {
  @computedStruct get ScreenHeaderStyle() {
    // The web header is set off by a bottom line, the others by a filled background. The spread
    // gives a copy, so the entry in Backgrounds is not shared.
    return AppConfig.IsWeb ? this.ItemBorderedStyle : { ...this.Backgrounds.Gray0 };
  }

  @computedStruct get ItemBorderedStyle() {
    return { borderColor: this.Colors.Gray0, borderBottomWidth: 1 };
  }

  @computedStruct get BackgroundBorderStyle() {
    return { ...this.Backgrounds.Background };
  }

  @computedStruct get FullWidthItemStyle() {
    return { backgroundColor: this.Colors.Gray0 };
  }

  @computedStruct get ItemStyle() {
    return { backgroundColor: this.Colors.Gray0 };
  }

  @computedStruct get LightBottomBorderStyle() {
    return { borderBottomColor: this.Colors.Gray0, borderBottomWidth: 1 };
  }

  @computedStruct get InputStyle() {
    return { backgroundColor: this.Colors.Gray0 };
  }

  @computedStruct get ReplyBarStyle() {
    return { borderLeftColor: this.Colors.Gray1, borderBottomColor: this.Colors.Gray1 };
  }
}
/**
 * Merges with the class of the same name, so that the type checker knows the storage members. It
 * adds nothing at run time, where StorageEnabled has to supply them.
 */
interface ThemeStoreClass extends StorageMembers {}

/**
 * Each key is the name of an observable field of ThemeInfo, so renaming a field means changing its
 * key as well. The fallback sports are not listed.
 */
export const ThemeStore = new (StorageEnabled<ThemeStoreClass>([
  { key: 'theme', defaultValue: Themes.Dark },
  { key: 'themeColor', defaultValue: ThemeColors.Blue },
  { key: 'customThemeColorHex', defaultValue: PrimaryColors.Blue },
])(ThemeStoreClass))();
