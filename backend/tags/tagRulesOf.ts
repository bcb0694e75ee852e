import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Match } from '../games/simulator/Match';
import type { Play, Tally } from '../games/simulator/played';
import { doubleFigures, earned, feats, tags, teamAndGameTags, toTag } from './seedTags';

/** A tag is either of plays or of performances. */
export interface TagRule {
  tag: TagRecord;
  fitsPlay?(play: Play, match: Match): unknown;
  fitsPerformance?(rating: number, tally: Tally): unknown;
}

const { NBA, WNBA, NCAAM, NFL, NCAAF, MLB, NCAABB, NHL, Soccer, UFC, Golf } = SportTypes;
const basketball = [NBA, WNBA, NCAAM];
const football = [NFL, NCAAF];
const baseball = [MLB, NCAABB];
const goalSports = [NHL, Soccer];
const teamSports = [...basketball, ...football, ...baseball, ...goalSports];

const ofType = (type: string) => ({ fitsPlay: (play: Play) => play.type === type });
const saying = (words: RegExp) => ({
  fitsPlay: (play: Play) => play.points > 0 && words.test(play.label ?? ''),
});
const reaching = (stat: string, least: number) => ({
  fitsPerformance: (_: number, tally: Tally) => (tally[stat] ?? 0) >= least,
});

function takesLead({ teamId, homeTeamId, homeTeamScore, awayTeamScore, points }: Play) {
  const lead = (homeTeamScore - awayTeamScore) * (teamId === homeTeamId ? 1 : -1);
  return lead > 0 && lead <= points;
}

const winsGame = (play: Play, match: Match) =>
  match.isOver &&
  takesLead(play) &&
  match.leader?.team.id === play.teamId &&
  match.plays.findLast(takesLead) === play;

/** What people search for by name. No play or performance shows these among its own. */
const kinds: ({ id: number; label: string; sports: SportTypes[] } & Omit<TagRule, 'tag'>)[] = [
  { id: 301, label: 'Go ahead', sports: teamSports, fitsPlay: takesLead },
  { id: 302, label: 'Game winner', sports: teamSports, fitsPlay: winsGame },
  {
    id: 303,
    label: 'Walk off',
    sports: [...baseball, ...basketball],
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
    fitsPerformance: (_, tally) => doubleFigures(tally) === 3,
  },
];

/** Every tag that can be found in a sport, with what it stands for. */
export function tagRulesOf(sport: SportTypes): TagRule[] {
  const tagOf = ({ id, label }: { id: number; label: string }, isOfPerformances = false) =>
    toTag({ id, label, sport }, isOfPerformances ? ActivityEntities.PlayerBoxScore : ActivityEntities.Play);
  return [
    ...kinds
      .filter(({ sports }) => sports.includes(sport))
      .map((kind) => ({ ...kind, tag: tagOf(kind, !kind.fitsPlay) })),
    ...earned.map((each) => ({ tag: tagOf(each), fitsPlay: each.fits })),
    ...feats.map((each) => ({ tag: tagOf(each, true), fitsPerformance: each.fits })),
    ...tags
      .filter((tag) => tag.sport === sport)
      .map((tag) => ({ tag, fitsPlay: (play: Play) => play.tags?.includes(tag.id) })),
  ];
}

/** Every tag that has a page in this sport. */
export const tagsOf = (sport: SportTypes): TagRecord[] => [
  ...tagRulesOf(sport).map(({ tag }) => tag),
  ...teamAndGameTags(sport),
];
