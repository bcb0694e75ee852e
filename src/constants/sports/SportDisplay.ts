/*
 * Holds the words, image paths, emojis and icons that sports are shown with, as tables frozen when
 * the module loads and only looked up afterwards. `displayOf` builds each entry of
 * `SportTypeDisplay` from a sport, an image file name and its texts; the other tables are written
 * out directly. Tables typed `SportTable` or `Table` may lack an entry, so a lookup can give
 * undefined, while the two typed `Record` must cover their whole enumeration to compile. Freezing
 * reaches the outer object only, so nested entries are mostly protected by their readonly types
 * alone.
 */
import { AllEmojis } from '@/constants/Emojis';
import type { IconName } from '@/constants/IconName';
import {
  ActivityEntities,
  BaseballPitchCalls,
  BaseballPositions,
  BasketballPositions,
  GameStatuses,
  HockeyPositions,
  NFLPositions,
  SeasonTypes,
  SoccerPositions,
  SportTypes,
} from '@/constants/SharedConstants';
import type { SportTable, Table } from '@/constants/Table';

/**
 * Local names for the computed keys below. `All` is a sport value with a display entry of its own,
 * and is not the `All` of `SeasonTypes`.
 */
const { All, NBA, WNBA, NFL, NCAAM, MLB, NCAABB, NHL, F1, EPL, UCL, NCAAF, UFC, FIFA, WBC, Golf, Soccer } =
  SportTypes;

/**
 * What a reader gets for one sport. Optional fields are left undefined rather than empty, so a
 * fallback such as `gameDisplay ?? 'game'` works, whereas the image paths can be empty strings and
 * need a check for that.
 */
export interface SportDisplay {
  readonly label: string;
  /**
   * Repeats the key that the entry is stored under, so an entry passed around alone still tells
   * its sport.
   */
  readonly value: SportTypes;
  /** The name without a league. */
  readonly safeLabel?: string;
  /**
   * Required, so that even `All` and sports without playoffs carry some wording, for example 'Main
   * Event' and 'Main Card' for UFC.
   */
  readonly championshipLabel: string;
  readonly postseasonLabel: string;
  /**
   * Both sizes use the same file name in different folders, so a new image has to be added to
   * each. Both are empty for `All`, which has no image.
   */
  readonly imageSourceSmall: string;
  readonly imageSourceLarge: string;
  /**
   * An entry with an `emojiId` also has an `emojiUnicode`, but not the reverse: F1 has only the
   * character, and `All` has neither.
   */
  readonly emojiId?: string;
  readonly emojiUnicode?: string;
  /** Who is credited for the sport's data. */
  readonly attributions: readonly { readonly image: string; readonly label: string; readonly link: string }[];
  /**
   * Set for NFL and MLB only.
   */
  readonly website?: string;
  /**
   * Free text for display, not a date that can be parsed or compared.
   */
  readonly coming?: string;
  /** What a game, a team and teams are called where "game", "team" and "teams" do not fit. */
  readonly gameDisplay?: string;
  /**
   * UFC's word is written a second time in `SportToActivityEntityDisplay`; change both together,
   * or the two lookups will disagree.
   */
  readonly teamDisplay?: string;
  readonly pluralTeamDisplay?: string;
}

/**
 * Fills in what can be derived or defaulted, so an entry states only what is particular to it.
 * With 'nba.png' the paths become 'assets/sports/small/nba.png' and 'assets/sports/large/nba.png';
 * with null both become ''. The `Omit` keeps `value` and the two paths out of `display`, because
 * the spread would otherwise let them replace the derived ones.
 */
function displayOf(
  value: SportTypes,
  image: string | null,
  display: Omit<SportDisplay, 'value' | 'imageSourceSmall' | 'imageSourceLarge' | 'attributions'> &
    Partial<Pick<SportDisplay, 'attributions'>>,
): SportDisplay {
  // The spread has to come after `attributions: []`: NBA's two credits then replace the empty
  // default, while a sport that passes none still gets an array that can be looped over.
  return {
    value,
    imageSourceSmall: image ? `assets/sports/small/${image}` : '',
    imageSourceLarge: image ? `assets/sports/large/${image}` : '',
    attributions: [],
    ...display,
  };
}

/** A sport without an entry is one that this client does not know yet, and is not offered. */
export const SportTypeDisplay: SportTable<SportDisplay> = Object.freeze({
  [All]: displayOf(All, null, {
    label: 'All',
    championshipLabel: 'Finals',
    postseasonLabel: 'Playoffs',
  }),
  [NBA]: displayOf(NBA, 'nba.png', {
    label: 'NBA',
    safeLabel: 'Basketball',
    championshipLabel: 'Finals',
    postseasonLabel: 'Playoffs',
    emojiId: AllEmojis.Basketball,
    emojiUnicode: '🏀',
    attributions: [
      { image: 'assets/sports/large/nba.png', label: 'nba.com', link: 'https://www.nba.com' },
      {
        image: 'assets/attribution/youtube.png',
        label: 'youtube.com/nba',
        link: 'https://www.youtube.com/nba',
      },
    ],
  }),
  [WNBA]: displayOf(WNBA, 'wnba.png', {
    label: 'WNBA',
    safeLabel: 'Basketball',
    championshipLabel: 'Finals',
    postseasonLabel: 'Playoffs',
    emojiId: AllEmojis.Basketball,
    emojiUnicode: '🏀',
  }),
  [NFL]: displayOf(NFL, 'nfl.png', {
    label: 'NFL',
    safeLabel: 'Football',
    championshipLabel: 'Super Bowl',
    postseasonLabel: 'Playoffs',
    emojiId: AllEmojis.Football,
    emojiUnicode: '🏈',
    website: 'https://www.nfl.com',
  }),
  [NCAAM]: displayOf(NCAAM, 'ncaam.png', {
    label: 'CBB',
    championshipLabel: 'Final Four',
    postseasonLabel: 'Madness',
    emojiId: AllEmojis.GraduationCap,
    emojiUnicode: '🎓',
  }),
  [MLB]: displayOf(MLB, 'mlb.png', {
    label: 'MLB',
    safeLabel: 'Baseball',
    championshipLabel: 'World Series',
    postseasonLabel: 'Playoffs',
    emojiId: AllEmojis.Baseball,
    emojiUnicode: '⚾️',
    website: 'https://www.mlb.com',
    coming: 'Spring 2022',
  }),
  [NCAABB]: displayOf(NCAABB, 'mlb.png', {
    label: 'CWS',
    safeLabel: 'Baseball',
    championshipLabel: 'College World Series',
    postseasonLabel: 'Tournament',
    emojiId: AllEmojis.Baseball,
    emojiUnicode: '⚾️',
  }),
  [NHL]: displayOf(NHL, 'nhl.png', {
    label: 'NHL',
    safeLabel: 'Hockey',
    championshipLabel: 'Stanley Cup',
    postseasonLabel: 'Playoffs',
    emojiId: AllEmojis.Hockey,
    emojiUnicode: '🏒',
  }),
  [F1]: displayOf(F1, 'f1.png', {
    label: 'F1',
    championshipLabel: 'Finals',
    postseasonLabel: 'Championships',
    emojiUnicode: '🏎',
  }),
  [EPL]: displayOf(EPL, 'epl.png', {
    label: 'EPL',
    championshipLabel: 'Finals',
    postseasonLabel: 'Tournaments',
    emojiUnicode: '⚽️',
  }),
  [UCL]: displayOf(UCL, 'ucl.png', {
    label: 'UCL',
    championshipLabel: 'Finals',
    postseasonLabel: 'Tournaments',
    emojiUnicode: '⚽️',
  }),
  [NCAAF]: displayOf(NCAAF, 'ncaaf.png', {
    label: 'CFB',
    championshipLabel: 'CFP',
    postseasonLabel: 'Bowl games',
    emojiUnicode: '🎓',
  }),
  [UFC]: displayOf(UFC, 'ufc.png', {
    label: 'UFC',
    championshipLabel: 'Main Event',
    postseasonLabel: 'Main Card',
    emojiUnicode: '🥊',
    gameDisplay: 'fight',
    teamDisplay: 'fighter',
    pluralTeamDisplay: 'fighters',
  }),
  [FIFA]: displayOf(FIFA, 'fifa.png', {
    label: 'WC',
    championshipLabel: 'Championship',
    postseasonLabel: 'Knock out',
    emojiUnicode: '⚽️',
  }),
  [WBC]: displayOf(WBC, 'wbc.png', {
    label: 'WBC',
    championshipLabel: 'Championship',
    postseasonLabel: 'Knock out',
    emojiUnicode: '⚾️',
  }),
  [Golf]: displayOf(Golf, 'pga.png', {
    label: 'Golf',
    championshipLabel: 'Tour Championship',
    postseasonLabel: 'Majors',
    emojiUnicode: '⛳️',
    gameDisplay: 'tournament',
  }),
  [Soccer]: displayOf(Soccer, 'epl.png', {
    label: 'FC',
    championshipLabel: 'Championship',
    postseasonLabel: 'Tournaments',
    emojiUnicode: '⚽️',
  }),
});

/** A sport's own words for kinds of things, in place of those in `ActivityEntityDisplay`. */
export const SportToActivityEntityDisplay: SportTable<Table<string, ActivityEntities>> = Object.freeze({
  [UFC]: { [ActivityEntities.Team]: 'fighter' },
});

// The value of a position is its abbreviation, so that an enumeration of positions serves as its own labels.
export const PositionDisplay: SportTable<Table<string>> = Object.freeze({
  [NBA]: BasketballPositions,
  [WNBA]: BasketballPositions,
  [NCAAM]: BasketballPositions,
  [NFL]: NFLPositions,
  [NCAAF]: NFLPositions,
  [NHL]: HockeyPositions,
  [MLB]: BaseballPositions,
  [NCAABB]: BaseballPositions,
  [FIFA]: Object.freeze({
    [SoccerPositions.G]: SoccerPositions.G,
    [SoccerPositions.F]: SoccerPositions.F,
    [SoccerPositions.D]: SoccerPositions.D,
    [SoccerPositions.M]: SoccerPositions.M,
  }),
  [Soccer]: SoccerPositions,
  [Golf]: {},
});

/**
 * Sports without an entry give undefined, so no icon can be assumed. The `IconName` type makes a
 * misspelt icon fail to compile.
 */
export const SportToPossessionIcon: SportTable<IconName> = Object.freeze({
  [NCAAM]: 'basketball',
  [NBA]: 'basketball',
  [WNBA]: 'basketball',
  [NHL]: 'hockeypuck',
});

/**
 * Labels for these four statuses only; any other status gives undefined, and the caller has to
 * word it in another way.
 */
export const GameStatusDisplay: Table<string, GameStatuses> = Object.freeze({
  [GameStatuses.Final]: 'Final',
  [GameStatuses.Postponed]: 'Postponed',
  [GameStatuses.Suspended]: 'Suspended',
  [GameStatuses.Canceled]: 'Canceled',
});

/**
 * Wording shared by all sports, so a postseason is 'Playoffs' here even for NCAAM, whose own
 * `postseasonLabel` is 'Madness'. A new member of `SeasonTypes` does not compile until it has a
 * label.
 */
export const SeasonTypeDisplay: Readonly<Record<SeasonTypes, string>> = Object.freeze({
  [SeasonTypes.RegularSeason]: 'Season',
  [SeasonTypes.Postseason]: 'Playoffs',
  [SeasonTypes.Preseason]: 'Preseason',
  [SeasonTypes.Offseason]: 'Offseason',
  [SeasonTypes.AllStar]: 'All-star',
  [SeasonTypes.Championship]: 'Championship',
  [SeasonTypes.All]: 'All season',
});

/**
 * Several calls share a label, so a label cannot be turned back into its call: `FoulTip` and
 * `FoulTipAlternate` both read 'Foul tip', and three kinds of automatic ball read 'Auto ball'.
 * Automatic strikes do keep their causes apart. A new call must be given a label before this
 * compiles.
 */
export const BaseballPitchCallToDisplay: Readonly<Record<BaseballPitchCalls, string>> = Object.freeze({
  [BaseballPitchCalls.CalledStrike]: 'Called strike',
  [BaseballPitchCalls.SwingingStrike]: 'Swinging strike',
  [BaseballPitchCalls.SwingingStrikeBlocked]: 'Swinging (in dirt)',
  [BaseballPitchCalls.AutomaticStrikeClockViolation]: 'Auto strike (clock)',
  [BaseballPitchCalls.AutomaticStrikeTimeoutViolation]: 'Auto strike (timeout)',
  [BaseballPitchCalls.Ball]: 'Ball',
  [BaseballPitchCalls.BallInDirt]: 'Ball in dirt',
  [BaseballPitchCalls.Foul]: 'Foul ball',
  [BaseballPitchCalls.FoulTip]: 'Foul tip',
  [BaseballPitchCalls.FoulTipAlternate]: 'Foul tip',
  [BaseballPitchCalls.FoulBunt]: 'Foul bunt',
  [BaseballPitchCalls.MissedBunt]: 'Missed bunt',
  [BaseballPitchCalls.HitByPitch]: 'Hit by pitch',
  [BaseballPitchCalls.InPlayOut]: 'In play, out',
  [BaseballPitchCalls.InPlayRuns]: 'In play, run(s)',
  [BaseballPitchCalls.InPlayNoOut]: 'In play, no out',
  [BaseballPitchCalls.AutomaticBall]: 'Auto ball',
  [BaseballPitchCalls.PitchOut]: 'Pitch out',
  [BaseballPitchCalls.AutomaticBallIntentional]: 'Auto ball',
  [BaseballPitchCalls.AutomaticBallClockViolation]: 'Auto ball',
});

/** By the rank status of a row of the standings, as the server words it. */
export const SoccerRankStatusToSymbol: Table<string> = Object.freeze({
  'UEFA Champions League': '🚀',
  'UEFA Champions League Qualifiers': '⚔️',
  'UEFA Europa League': '✈️',
  'UEFA Conference League Qualifiers': '⚔️',
  'Final Series': '🚀',
  'Final Series Play-offs': '⚔️',
  '8th Finals': '🚀',
  'Play-off': '⚔️',
  '16th Finals': '🚀',
  'Possible 16th Finals': '⚔️',
  'Relegation Play-off': '🔫',
  Relegation: '❌',
});

/**
 * Both keys also occur in `SoccerRankStatusToSymbol`, so one status finds its symbol and its
 * legend text: '16th Finals' gives 🚀 and 'Advance to knockout'. The match is exact, including case
 * and spaces, and any other status has no legend text.
 */
export const SoccerWCRankStatusToLegendLabel: Table<string> = Object.freeze({
  '16th Finals': 'Advance to knockout',
  'Possible 16th Finals': '3rd place wildcard',
});
