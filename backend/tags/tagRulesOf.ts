/*
 * Pairs each tag of a sport with the test that decides what belongs to it. The tests come from the
 * tables in seedTags and from `kinds`, whose entries exist to be looked up. tagPageRoutes finds a
 * tag with `tagsOf`, then its rule with `tagRulesOf`, and runs the test over plays, performances
 * or games. Team tags are listed by `tagsOf` but have no rule, as their page judges them by
 * rating.
 */
import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Match } from '../games/simulator/Match';
import type { Play, Tally } from '../games/simulator/played';
import { doubleFigures, earned, endings, feats, gameTags, tags, teamTagsOf, toTag } from './seedTags';

/** A tag is of plays, of performances or of games. */
export interface TagRule {
  /**
   * The tests return unknown because only truthiness matters: some give a boolean, others a number
   * or undefined.
   */
  tag: TagRecord;
  fitsPlay?(play: Play, match: Match): unknown;
  fitsPerformance?(rating: number, tally: Tally): unknown;
  fitsGame?(match: Match): unknown;
}

const { NBA, WNBA, NCAAM, NFL, NCAAF, MLB, NCAABB, NHL, Soccer, UFC, Golf } = SportTypes;
const basketball = [NBA, WNBA, NCAAM];
const football = [NFL, NCAAF];
const baseball = [MLB, NCAABB];
const goalSports = [NHL, Soccer];
/**
 * UFC and golf are left out, so tags about leads and winning plays are not offered there.
 */
const teamSports = [...basketball, ...football, ...baseball, ...goalSports];

const ofType = (type: string) => ({ fitsPlay: (play: Play) => play.type === type });
/**
 * The points keep out a play whose label has the word but which scored nothing, such as a missed
 * dunk.
 */
const saying = (words: RegExp) => ({
  fitsPlay: (play: Play) => play.points > 0 && words.test(play.label ?? ''),
});
/**
 * A stat missing from the tally counts as 0. The least itself is enough: two home runs fit a least
 * of 2.
 */
const reaching = (stat: string, least: number) => ({
  fitsPerformance: (_: number, tally: Tally) => (tally[stat] ?? 0) >= least,
});

/**
 * The lead after the play, seen from one team, by default the play's own. At home 3, away 5 it is
 * 2 for the away team and -2 for the home team.
 */
const leadOf = (play: Play, teamId = play.teamId) =>
  (play.homeTeamScore - play.awayTeamScore) * (teamId === play.homeTeamId ? 1 : -1);

/**
 * A lead no larger than the play's own points means the team was level or behind before it. A
 * three that makes 98-100 into 101-100 leads by 1 and fits; one that makes it 103-98 leads by 5
 * and does not. A play without points never fits.
 */
const takesLead = (play: Play) => leadOf(play) > 0 && leadOf(play) <= play.points;

/**
 * The last change of lead in the finished game, made by the side that ended ahead. It can come
 * early: a team that scores first and is never caught has its winner there.
 */
const winsGame = (play: Play, match: Match) =>
  match.isOver &&
  takesLead(play) &&
  match.leader?.team.id === play.teamId &&
  match.plays.findLast(takesLead) === play;

/**
 * The last score of either team, so a later one by the other side rules the play out.
 */
const isLastScore = (play: Play, match: Match) =>
  match.isOver && match.plays.findLast(({ points }) => points > 0) === play;

function followsSteal(play: Play, { plays }: Match) {
  // The play has to be the same object as in the match. For the first play the index is -1, which
  // gives undefined and so no steal.
  const before = plays[plays.indexOf(play) - 1];
  return before?.type === 'Steal' && before.teamId === play.teamId;
}

/** What people search for by name. No play, performance or game shows these among its own. */
const kinds: ({ id: number; label: string; sports: SportTypes[] } & Omit<TagRule, 'tag'>)[] = [
  { id: 301, label: 'Go ahead', sports: teamSports, fitsPlay: takesLead },
  { id: 302, label: 'Game winner', sports: teamSports, fitsPlay: winsGame },
  {
    id: 303,
    label: 'Walk off',
    sports: [...baseball, ...basketball],
    // The winning play must also be the last one with a player, so closing entries without a
    // player do not spoil it.
    fitsPlay: (play, match) =>
      winsGame(play, match) && match.plays.findLast(({ primaryPlayer }) => primaryPlayer) === play,
  },
  { id: 304, label: 'Dunk', sports: basketball, ...saying(/dunk/i) },
  {
    id: 305,
    label: 'Three',
    sports: basketball,
    fitsPlay: ({ type, points }) => type === 'FieldGoalMade' && points === 3,
  },
  { id: 306, label: 'Touchdown', sports: football, ...ofType('Touchdown') },
  { id: 307, label: 'Interception', sports: football, ...ofType('PassIntercepted') },
  { id: 308, label: 'Home run', sports: baseball, ...ofType('HomeRun') },
  { id: 309, label: 'Triple', sports: baseball, ...ofType('Triple') },
  { id: 310, label: 'Goal', sports: goalSports, ...ofType('Goal') },
  { id: 311, label: 'Fight', sports: [NHL], ...ofType('Fight') },
  { id: 312, label: 'Knockout', sports: [UFC], ...saying(/knockout/) },
  { id: 313, label: 'Eagle', sports: [Golf], ...ofType('Eagle') },
  { id: 314, label: 'Hat trick', sports: goalSports, ...reaching('pts', 3) },
  { id: 315, label: 'Multi homer', sports: baseball, ...reaching('hr', 2) },
  {
    id: 316,
    label: 'Triple double',
    sports: basketball,
    // All three of points, rebounds and assists must reach ten, so such a performance is a double
    // double too.
    fitsPerformance: (_, tally) => doubleFigures(tally) === 3,
  },
  { id: 317, label: '40 bomb', sports: basketball, ...reaching('pts', 40) },
  { id: 318, label: '50 bomb', sports: basketball, ...reaching('pts', 50) },
  { id: 319, label: 'Marksman', sports: basketball, ...reaching('tpm', 5) },
  {
    id: 320,
    label: 'Fast break',
    sports: basketball,
    fitsPlay: (play, match) => play.type === 'FieldGoalMade' && followsSteal(play, match),
  },
  { id: 321, label: 'Hundo', sports: football, ...reaching('recYds', 100) },
  {
    id: 322,
    label: 'Dime',
    sports: football,
    // A label such as "24-yard catch" gives 24 and fits. One without a leading number gives NaN,
    // which fails the comparison, and a null label stops at the first test.
    fitsPlay: ({ label = '' }) => label?.endsWith('catch') && Number.parseInt(label, 10) >= 20,
  },
  {
    id: 323,
    label: 'Dagger',
    sports: goalSports,
    // The last goal has to leave its team exactly two ahead: one that makes it 3-1 fits, one that
    // makes it 4-1 does not.
    fitsPlay: (play, match) => leadOf(play) === 2 && isLastScore(play, match),
  },
  { id: 324, label: 'Top class', sports: [Soccer], fitsPerformance: (rating) => rating >= 6 },
  { id: 325, label: 'Skull crusher', sports: [UFC], ...reaching('kd', 2) },
  {
    id: 326,
    label: 'Thriller',
    sports: teamSports,
    // The end of the game is not asked for, so a game still going on can fit as soon as the lead
    // changes late.
    fitsGame: (match) => match.plays.some((play) => play.display.clock?.isClutchTime && takesLead(play)),
  },
  {
    id: 327,
    label: 'Choke',
    sports: goalSports,
    // Measured from the final leader's side, whoever made the play: a team that was 0-2 down and
    // won 3-2 makes the game fit. A game without a leader does not.
    fitsGame: ({ isOver, leader, plays }) =>
      isOver && leader && plays.some((play) => leadOf(play, leader.team.id) <= -2),
  },
];

/**
 * The type follows from which test is present, so a rule with neither of these two is taken to be
 * of a player's performance.
 */
function typeOf({ fitsPlay, fitsGame }: Omit<TagRule, 'tag'>) {
  if (fitsPlay) return ActivityEntities.Play;
  return fitsGame ? ActivityEntities.Game : ActivityEntities.PlayerBoxScore;
}

/** Every tag that can be found in a sport, with what it stands for. */
export function tagRulesOf(sport: SportTypes): TagRule[] {
  // An entry of `kinds` is passed as both arguments, since it carries its label and its test
  // together.
  const ruleOf = ({ id, label }: { id: number; label: string }, fits: Omit<TagRule, 'tag'>) => ({
    ...fits,
    tag: toTag({ id, label, sport }, typeOf(fits)),
  });
  // Endings ask gameTags again instead of their own test, because the margin has to be worked out
  // from the match first. People's labels cannot be worked out from a play, so they fit when the
  // play already carries the id.
  return [
    ...kinds.filter(({ sports }) => sports.includes(sport)).map((kind) => ruleOf(kind, kind)),
    ...earned.map((each) => ruleOf(each, { fitsPlay: each.fits })),
    ...feats.map((each) => ruleOf(each, { fitsPerformance: each.fits })),
    ...endings.map((each) =>
      ruleOf(each, { fitsGame: (match) => gameTags(match).some(({ id }) => id === each.id) }),
    ),
    ...tags
      .filter((tag) => tag.sport === sport)
      .map((tag) => ({ tag, fitsPlay: (play: Play) => play.tags?.includes(tag.id) })),
  ];
}

/** Every tag that has a page in this sport. */
export const tagsOf = (sport: SportTypes): TagRecord[] => [
  ...tagRulesOf(sport).map(({ tag }) => tag),
  ...teamTagsOf(sport),
];
