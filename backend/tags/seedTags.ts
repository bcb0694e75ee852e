/*
 * Defines tags by tables of id, label and test, and turns the entries that fit into tag records.
 * Plays are judged by their own fields, performances by rating and tally, and finished games by
 * margin. `toTag` gives the records their shared shape, while the caller supplies the sport, so
 * one entry serves every sport under the same id. tagRulesOf reuses the tables to find what
 * belongs to a tag, so a changed test alters both the tags shown and the pages behind them.
 */
import type { TeamBoxScoreRecord } from '../../src/api/records/content';
import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Match } from '../games/simulator/Match';
import type { Play, Tally } from '../games/simulator/played';

/** Labels that people put on plays. */
const rows: { id: number; sport: SportTypes; label: string }[] = [
  { id: 1, sport: SportTypes.NBA, label: 'Posterized' },
  { id: 2, sport: SportTypes.NBA, label: 'Ankle breaker' },
  { id: 3, sport: SportTypes.NFL, label: 'One-handed catch' },
  { id: 4, sport: SportTypes.MLB, label: 'Bat flip' },
  { id: 5, sport: SportTypes.NHL, label: 'Top shelf' },
  { id: 6, sport: SportTypes.Soccer, label: 'Nutmeg' },
  { id: 7, sport: SportTypes.UFC, label: 'Slugfest' },
  { id: 8, sport: SportTypes.Golf, label: 'Pin seeker' },
  { id: 9, sport: SportTypes.NCAABB, label: 'Web gem' },
];

/**
 * Keyed by the exact label, so renaming a label in a table loses its description. A label without
 * an entry, such as Solid, gets undefined.
 */
const descriptions: Record<string, string | undefined> = {
  Posterized: 'A finish that somebody will want on their wall.',
  Highlight: 'Plays rated 6 or more.',
  'On fire': 'Plays of somebody who could not miss.',
  Clutch: 'Scores in the last minutes of a close game.',
  'Game tying': 'Scores that made it level.',
  Blunder: 'Plays that their makers would like to forget.',
  Masterclass: 'Performances rated 7 or more.',
  'Double double': 'Ten or more in two of points, rebounds and assists.',
  'Team effort': 'Team performances rated 4 or more.',
  'Nail-biter': 'Games that were close at the very end.',
  Blowout: 'Games that were over long before they ended.',
};

/**
 * The hashtag is the label in lower case without anything but letters, digits and underscores:
 * "One-handed catch" becomes "onehandedcatch".
 */
export const toTag = (
  row: (typeof rows)[number],
  type: ActivityEntities = ActivityEntities.Play,
): TagRecord => ({
  ...row,
  name: row.label,
  hashTag: row.label.toLowerCase().replace(/\W/g, ''),
  description: descriptions[row.label],
  type,
});

/**
 * No type is passed, so these are all tags of plays.
 */
export const tags = rows.map((row) => toTag(row));

/** Those that a play gets by itself, in every sport. */
export const earned: { id: number; label: string; fits: (play: Play) => unknown }[] = [
  { id: 101, label: 'Highlight', fits: ({ value }) => value >= 6 },
  { id: 102, label: 'On fire', fits: ({ display }) => display.isOnFire },
  { id: 103, label: 'Clutch', fits: ({ display, points }) => points > 0 && display.clock?.isClutchTime },
  {
    id: 104,
    label: 'Game tying',
    // The points are needed because a play that scores nothing at 0-0 also leaves the game level.
    fits: (play) => play.points > 0 && play.homeTeamScore === play.awayTeamScore,
  },
  { id: 105, label: 'Blunder', fits: ({ value }) => value <= -5 },
];

/**
 * The sport comes from the play. Id 101 therefore exists in many sports, and an id alone does not
 * tell which sport's tag is meant.
 */
export const earnedTags = (play: Play): TagRecord[] =>
  earned.filter(({ fits }) => fits(play)).map(({ id, label }) => toTag({ id, label, sport: play.sport }));

type Feat = Pick<TeamBoxScoreRecord, 'sport' | 'value'>;

/**
 * Counts how many of the three reach ten: 12 points, 10 rebounds and 4 assists give 2. A missing
 * stat counts as 0.
 */
export const doubleFigures = ({ pts = 0, reb = 0, ast = 0 }: Tally) =>
  [pts, reb, ast].filter((sum) => sum >= 10).length;

/** Those that a performance gets by itself. Only a player's has a tally. */
export const feats: { id: number; label: string; fits: (rating: number, tally: Tally) => unknown }[] = [
  { id: 201, label: 'Masterclass', fits: (rating) => rating >= 7 },
  { id: 202, label: 'Solid', fits: (rating) => rating >= 4 && rating < 7 },
  { id: 203, label: 'Off day', fits: (rating) => rating <= -2 },
  { id: 204, label: 'Double double', fits: (_, tally) => doubleFigures(tally) >= 2 },
  { id: 205, label: '20 points', fits: (_, { pts = 0 }) => pts >= 20 },
  { id: 206, label: 'Sharpshooter', fits: (_, { tpm = 0 }) => tpm >= 3 },
  { id: 207, label: '100 yards', fits: (_, { rushYds = 0, recYds = 0 }) => rushYds + recYds >= 100 },
  { id: 208, label: 'Went deep', fits: (_, { hr }) => hr },
];

/**
 * A missing value is rated 0, which fits none of the tests on rating. Without a tally the tests on
 * stats fail too, as their numbers default to 0 or are absent.
 */
export const performanceTags = ({ sport, value }: Feat, tally: Tally = {}): TagRecord[] =>
  feats
    .filter(({ fits }) => fits(value ?? 0, tally))
    .map(({ id, label }) => toTag({ id, label, sport }, ActivityEntities.PlayerBoxScore));

/**
 * Ratings above -2 and below 4 earn neither.
 */
const teamFeats = [
  { id: 501, label: 'Team effort', fits: (rating: number) => rating >= 4 },
  { id: 502, label: 'Flat', fits: (rating: number) => rating <= -2 },
];

/**
 * The rating is the only thing judged here, and a missing one counts as 0.
 */
export const teamPerformanceTags = ({ sport, value }: Feat): TagRecord[] =>
  teamFeats
    .filter(({ fits }) => fits(value ?? 0))
    .map(({ id, label }) => toTag({ id, label, sport }, ActivityEntities.TeamBoxScore));

const isBaseball = (sport: SportTypes) => sport === SportTypes.MLB || sport === SportTypes.NCAABB;

/** By the final margin, measured in what counts as a close lead in the sport. Three runs are soon made up for. */
export const endings: { id: number; label: string; fits: (margin: number, sport: SportTypes) => boolean }[] =
  [
    { id: 401, label: 'Nail-biter', fits: (margin) => margin <= 1 },
    { id: 402, label: 'Blowout', fits: (margin, sport) => margin >= (isBaseball(sport) ? 6 : 3) },
  ];

/**
 * A game gets at most one ending, and one that is still going on gets none.
 */
export function gameTags({ game, isOver, closeLead }: Match): TagRecord[] {
  // A close lead of 0 or none also stops here, which keeps the division below from being by zero.
  if (!isOver || !closeLead) return [];
  // The margin is a multiple of the close lead. With a close lead of 5, a game of 100-84 gives 16
  // / 5 = 3.2, a blowout outside baseball; 100-92 gives 1.6 and no ending; a draw gives 0, a
  // nail-biter.
  const margin = Math.abs((game.homeTeamScore ?? 0) - (game.awayTeamScore ?? 0)) / closeLead;
  return endings
    .filter(({ fits }) => fits(margin, game.sport))
    .map(({ id, label }) => toTag({ id, label, sport: game.sport }, ActivityEntities.Game));
}

/**
 * Lists the team tags without judging any performance, for looking a tag up by id.
 */
export const teamTagsOf = (sport: SportTypes): TagRecord[] =>
  teamFeats.map(({ id, label }) => toTag({ id, label, sport }, ActivityEntities.TeamBoxScore));

/** What Explore offers: of the feats, only those that every sport has. */
export function tagsOfSport(sport: SportTypes): TagRecord[] {
  // Each table lacks a type of its own, so it is given here along with the asked sport.
  const as = (type: ActivityEntities, kinds: { id: number; label: string }[]) =>
    kinds.map(({ id, label }) => toTag({ id, label, sport }, type));
  // The slice depends on the order of `feats`: its first three look at the rating alone, while the
  // later ones need stats such as points or yards. A new feat put among them would change what is
  // offered.
  return [
    ...as(ActivityEntities.Game, endings),
    ...as(ActivityEntities.PlayerBoxScore, feats.slice(0, 3)),
    ...as(ActivityEntities.Play, earned),
    ...tags.filter((tag) => sport === SportTypes.All || tag.sport === sport),
  ];
}
