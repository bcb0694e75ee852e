/*
 * Sorts plays into categories by testing an ordered table of patterns against the play's sport and
 * its type and label joined by a space. categoryOf takes the first row that fits, so a narrow
 * pattern has to stand above a wider one. Performances skip the table: their two categories stand
 * apart, and the code that makes the moment picks one by rating.
 */
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Play } from '../games/simulator/played';

/** Every card is of one category, and each category has its own slots and leaderboard. */
export interface Category {
  id: number;
  /**
   * Not enough to tell categories apart: "Defense" is both 4, in basketball, and 14, in football.
   */
  label: string;
}

const { NBA, WNBA, NCAAM, NFL, NCAAF, MLB, NCAABB, NHL, Soccer, UFC, Golf } = SportTypes;
/**
 * A basketball play whose text is "FieldGoalMade driving layup" fails the row for threes and stops
 * at id 2, although the mid-range row would fit it too. Moved to the top, that row would take
 * every made field goal.
 */
const basketball = [NBA, WNBA, NCAAM];
const football = [NFL, NCAAF];
const baseball = [MLB, NCAABB];

/** The first that fits a play's type and label is its category. */
const ofPlays: (Category & { sports: SportTypes[]; fits: RegExp })[] = [
  { id: 1, label: 'Threes', sports: basketball, fits: /^FieldGoalMade .*three/ },
  {
    id: 2,
    label: 'At the rim',
    sports: basketball,
    fits: /^FieldGoalMade .*(dunk|layup|alley|tip|putback)/i,
  },
  { id: 3, label: 'Mid-range', sports: basketball, fits: /^FieldGoalMade / },
  { id: 4, label: 'Defense', sports: basketball, fits: /^(Block|Steal) / },
  { id: 11, label: 'Touchdowns', sports: football, fits: /^Touchdown / },
  { id: 12, label: 'Catches', sports: football, fits: /^PassCompleted / },
  { id: 13, label: 'Rushes', sports: football, fits: /^Rush / },
  { id: 14, label: 'Defense', sports: football, fits: /^(Sack|PassIntercepted|Fumble) / },
  { id: 15, label: 'Field goals', sports: football, fits: /^FieldGoal / },
  { id: 21, label: 'Home runs', sports: baseball, fits: /^HomeRun / },
  { id: 22, label: 'Extra bases', sports: baseball, fits: /^(Double|Triple) / },
  { id: 23, label: 'Singles', sports: baseball, fits: /^Single / },
  { id: 31, label: 'Goals', sports: [NHL, Soccer], fits: /^(Shootout)?Goal / },
  { id: 32, label: 'Chances', sports: [NHL, Soccer], fits: /^ShotOnGoal / },
  { id: 33, label: 'Grit', sports: [NHL], fits: /^(Hit|Fight) / },
  { id: 41, label: 'Rounds', sports: [UFC], fits: /^Round / },
  { id: 51, label: 'Eagles', sports: [Golf], fits: /^Eagle / },
  { id: 52, label: 'Birdies', sports: [Golf], fits: /^Birdie / },
];

/**
 * satisfies checks the entries as categories yet keeps the keys known, so best and others can be
 * read without a test for undefined.
 */
export const performanceCategories = {
  best: { id: 91, label: 'Big games' },
  others: { id: 92, label: 'Solid games' },
} satisfies Record<string, Category>;

/** A play without one makes no card. */
export const categoryOf = ({ sport, type, label }: Play): Category | undefined =>
  ofPlays.find(({ sports, fits }) => sports.includes(sport) && fits.test(`${type} ${label}`));
