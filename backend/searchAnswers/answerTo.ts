/*
 * Builds the content nodes that answer a Question. answerTo tries a fixed list of answerers, and
 * one that returns undefined passes the question on to the next. Those about a season get their
 * lines from narrowed, which also puts the same limits into words, so that sentence and figures
 * agree. bestOfDay works from the matches of one day instead. Later answerers are less strict
 * about what they take, so their order decides what a question means.
 */
import { orderBy } from 'es-toolkit';
import type { ContentNode } from '../../src/api/records/documents';
import { InlineTypes, NodeTypes, RankingEntities, StatsModes } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { Performances } from '../performances/Performances';
import { Figures } from '../seasons/Figures';
import { measuresOf } from '../seasons/measuresOf';
import type { Line } from '../seasons/resultOf';
import { Seasons } from '../seasons/Seasons';
import type { World } from '../World';
import type { Question } from './Question';

/** Nothing for a question of another kind. */
type Answerer = (question: Question, world: World) => ContentNode[] | undefined;

/**
 * Equal values share a rank, so several may have rank 1.
 */
type Placed = { who: Player | Team; rank: number; value: string | number };

const mostLeaders = 10;
const mostCards = 5;

export const paragraph = (text: string): ContentNode => ({
  type: NodeTypes.Paragraph,
  children: [{ type: InlineTypes.Text, text }],
});

/**
 * This counts as an answer: being a list and not undefined, it stops answerTo from trying the next
 * answerer.
 */
const noGames = (when: string) => [paragraph(`There are no such games ${when}.`)];
/**
 * Only players have a position, and that tells the two types apart here and in leaderboard.
 */
const nameOf = (who: Player | Team) => ('position' in who ? who.displayName : who.name);
/**
 * Gives "1 win", "0 wins", and "2 losses" when the plural is passed in.
 */
const count = (number: number, one: string, many = `${one}s`) => `${number} ${number === 1 ? one : many}`;
const outcomes = (lines: readonly Line[], outcome: Line['outcome']) =>
  lines.filter((line) => line.outcome === outcome).length;

/** Who is first, in words, over the list. */
function leaderboard(
  leaders: Placed[],
  feat: (value: Placed['value']) => string,
  when: string,
  extreme = 'most',
): ContentNode[] {
  const first = leaders.filter(({ rank }) => rank === 1);
  if (first.length === 0) return noGames(when);
  // Up to three who are tied are named, as in "Ann and Bo: 7 wins each, the most this season.";
  // four become "4 are tied".
  const names =
    first.length > 3
      ? `${first.length} are tied`
      : new Intl.ListFormat('en').format(first.map(({ who }) => nameOf(who) ?? ''));
  return [
    paragraph(`${names}: ${feat(first[0].value)}${first.length > 1 ? ' each' : ''}, the ${extreme} ${when}.`),
    ...leaders
      .slice(0, mostLeaders)
      .map(
        ({ who, rank, value }): ContentNode =>
          'position' in who
            ? { type: NodeTypes.PlayerStatLeader, player: { ...who, rank, value } }
            : { type: NodeTypes.TeamStatLeader, team: { ...who, rank, value } },
      ),
  ];
}

/** The lines of the season that the question is about: of its team, at home or away, the last few of each. */
function narrowed<Who extends Player | Team>(figures: Figures<Who>, question: Question) {
  // Without a number of games the limit is Infinity, and slice(-Infinity) keeps all the lines.
  const { team, lastGames = Infinity } = question;
  const isHome = question.says(/ at home /);
  const isAway = question.says(/ (on the road|away) /);
  // "On the road" drops the home lines and "at home" the others. A question that says both is left
  // with no lines at all.
  const fitting = figures.where(
    (line) => (!team || line.team.id === team.id) && (line.isHome ? !isAway : !isHome),
  );
  // Parts that were not asked for are false and drop out, leaving for example "on the road over
  // the last 10 games this season".
  const words = [
    isHome && 'at home',
    isAway && 'on the road',
    question.lastGames && `over the last ${count(lastGames, 'game')}`,
    question.when,
  ];
  // The last games are taken after the filter and separately for each player or team, so "last 5
  // games on the road" means the latest five road games of each. This needs lines in order of
  // play, oldest first. The sums are then built anew from what is left.
  return {
    figures: new Figures(fitting.sums.flatMap(({ lines }) => lines.slice(-lastGames))),
    when: words.filter(Boolean).join(' '),
  };
}

/**
 * For wins, W W L W becomes "xx x", whose runs are 2 and 1 long, so the result is 2. No lines give
 * one empty run and so 0.
 */
function longestStreak(lines: readonly Line[], outcome: Line['outcome']): number {
  const runs = lines
    .map((line) => (line.outcome === outcome ? 'x' : ' '))
    .join('')
    .split(' ');
  return Math.max(...runs.map((run) => run.length));
}

/**
 * Takes any question with one of these day words. Within it a named player comes first, then
 * plays, then performances, and otherwise the games of the day are listed.
 */
const bestOfDay: Answerer = (question, world) => {
  if (!question.says(/ (today|tonight|yesterday|last night) /)) return;
  const { schedule } = world;
  const when = question.says(/ (today|tonight) /) ? 'today' : 'yesterday';
  const day = addDays(sportsDayOf(Date.now()), when === 'today' ? 0 : -1);
  // A player narrows the day to the matches of his team. With neither player nor team, all matches
  // of the sport count.
  const teamId = question.player?.teamId ?? question.team?.id;
  const matches = schedule
    .matchesOn(question.sport, day, Date.now())
    .filter(({ home, away }) => !teamId || home.team.id === teamId || away.team.id === teamId);
  if (matches.length === 0) return noGames(when);
  const performances = world.of(Performances);

  if (question.player) {
    // Only the first match of the day is used. If it has no box score for the player, the result
    // is undefined and playerForm answers from the season instead.
    const [playerBoxScore] = matches.map(
      (match) => question.player && performances.ofPlayer(match, question.player),
    );
    return (
      playerBoxScore && [
        paragraph(`${nameOf(question.player)} ${when}:`),
        { type: NodeTypes.PlayerBoxScore, playerBoxScore },
      ]
    );
  }
  if (question.says(/ (plays|highlights) /)) {
    // Highest value first, cut to mostCards before anything is copied.
    const plays = orderBy(schedule.shown(matches.flatMap((match) => match.plays)), ['value'], ['desc']).slice(
      0,
      mostCards,
    );
    // Copies: a saved answer shows things as they stood.
    return [
      paragraph(`The best plays ${when}:`),
      ...plays.map((play) => ({ type: NodeTypes.Play, play: structuredClone(play) })),
    ];
  }
  if (question.says(/ (best|top) /)) {
    const best = performances.best(matches, mostCards);
    return [
      paragraph(`The best performances ${when}:`),
      ...best.map((playerBoxScore) => ({ type: NodeTypes.PlayerBoxScore, playerBoxScore })),
    ];
  }
  return [
    paragraph(`The games ${when}:`),
    ...matches.map(({ game }) => ({ type: NodeTypes.Game, game: structuredClone(game) })),
  ];
};

/**
 * Takes every question that names a player, whatever else it says, so the answerers after it never
 * see one.
 */
const playerForm: Answerer = (question, world) => {
  const { player, sport } = question;
  if (!player) return;
  const { figures, when } = narrowed(world.of(Seasons).players(question.span), question);
  const sum = figures.of(player.id);
  if (!sum) return noGames(when);
  const { lines, total } = sum;
  // A measure without positions is for everybody; one with positions is kept only if the player's
  // is among them.
  const measures = measuresOf(sport, RankingEntities.Player).filter(
    ({ positions }) => positions?.includes(player.position) ?? true,
  );
  // Rates are left out of both tables. The others are worded from the same totals and number of
  // games, and only the mode differs.
  const statsIn = (mode: StatsModes) =>
    measures
      .filter(({ isRate }) => !isRate)
      .map(({ type, label, textOf }) => ({ type, label, value: textOf(total, lines.length, mode) }));
  // The measure that the question names, else the first one that fits the player's position.
  const measure = question.measureFor(RankingEntities.Player) ?? measures[0];
  const figure = (mode: StatsModes) => measure.textOf(total, lines.length, mode) ?? 'no';
  // A rate is not added up over games, so it gets no "a game" part.
  const average = measure.isRate ? '' : `, ${figure(StatsModes.Averages)} a game`;
  const [best] = orderBy(lines, ['rating'], ['desc']);
  return [
    paragraph(
      `${nameOf(player)} ${when}: ${figure(StatsModes.Totals)} ${measure.name.toLowerCase()} in ${count(lines.length, 'game')}${average}.`,
    ),
    {
      type: NodeTypes.PlayerStretchStats,
      playerStretchStats: {
        player,
        firstSectionTitle: 'Averages',
        averageStats: statsIn(StatsModes.Averages),
        secondSectionTitle: 'Totals',
        totalStats: statsIn(StatsModes.Totals),
      },
    },
    paragraph('The best of these games:'),
    { type: NodeTypes.PlayerBoxScore, playerBoxScore: world.of(Performances).player(best.boxScoreId) },
  ];
};

const teamRecords: Answerer = (question, world) => {
  const isStreak = question.says(/ streaks? /);
  // A named team is taken here only for streaks. Its wins or record are left to the answerers
  // below.
  if (!isStreak && (question.team || !question.says(/ (record|wins|losses|standings) /))) return;
  const { figures, when } = narrowed(world.of(Seasons).teams(question.span), question);
  const isOfLosses = question.says(/ (losing|losses|worst) /);
  // Both take lines and an outcome and return a number, so the rest works the same for streaks and
  // for totals.
  const figureOf = isStreak ? longestStreak : outcomes;
  const teams = orderBy(
    figures.sums.map(({ who, lines }) => ({ who, value: figureOf(lines, isOfLosses ? 'L' : 'W') })),
    ['value'],
    ['desc'],
  );
  // The rank is the place of the first team with the same value, which needs the sorted list: 7,
  // 7, 5 get ranks 1, 1, 3.
  const leaders = teams.map((team) => ({
    ...team,
    rank: teams.findIndex(({ value }) => value === team.value) + 1,
  }));
  const feat = (value: Placed['value']) =>
    (isOfLosses ? count(Number(value), 'loss', 'losses') : count(Number(value), 'win')) +
    (isStreak ? ' in a row' : '');
  // With a named team, narrowed has left only its own lines, so teams[0] is that team. If no lines
  // are left, leaderboard says that there are no such games.
  return question.team && teams[0]
    ? [paragraph(`${question.team.name} ${when}: ${feat(teams[0].value)} at the most.`)]
    : leaderboard(leaders, feat, when);
};

const statLeaders: Answerer = (question, world) => {
  // A named team means its players are ranked among themselves, even if the word "team" is in the
  // question.
  const isOfTeams = !question.team && question.says(/ teams? /);
  const measure = question.measureFor(isOfTeams ? RankingEntities.Team : RankingEntities.Player);
  if (!measure) return;
  const seasons = world.of(Seasons);
  const all: Figures<Player | Team> = isOfTeams
    ? seasons.teams(question.span)
    : seasons.players(question.span);
  const { figures, when } = narrowed(all, question);
  // A rate is ranked as it is, even when averages are asked for.
  const isAverage = question.says(/ (averages?|per game|a game) /) && !measure.isRate;
  const isLowBest = question.says(/ (fewest|least|lowest) /);
  // The wording of the question decides the direction, as isLowBest is set after the spread and
  // replaces any value from the measure.
  const leaders = figures.leaders(
    { ...measure, isLowBest },
    isAverage ? StatsModes.Averages : StatsModes.Totals,
  );
  const among = question.team ? `among the ${question.team.shortName} ` : '';
  return leaderboard(
    leaders,
    (value) => `${value} ${measure.name.toLowerCase()}${isAverage ? ' a game' : ''}`,
    among + when,
    isLowBest ? 'fewest' : 'most',
  );
};

/**
 * Comes last because a team's name is enough for it: it takes whatever the others left.
 */
const teamForm: Answerer = (question, world) => {
  const { team } = question;
  if (!team) return;
  const { figures, when } = narrowed(world.of(Seasons).teams(question.span), question);
  const lines = figures.of(team.id)?.lines;
  if (!lines) return noGames(when);
  // The results come in the order of the listed outcomes. Ties are mentioned only if there are
  // some.
  const [wins, losses, ties] = (['W', 'L', 'T'] as const).map((outcome) => outcomes(lines, outcome));
  return [
    paragraph(
      `${team.name} ${when}: ${count(wins, 'win')}, ${ties ? `${count(ties, 'tie')}, ` : ''}${count(losses, 'loss', 'losses')}. The latest:`,
    ),
    ...lines
      .slice(-mostCards)
      .toReversed()
      .map(({ game }) => ({ type: NodeTypes.Game, game })),
  ];
};

/** The first that knows the kind of question answers it. */
export function answerTo(question: Question, world: World): ContentNode[] | undefined {
  // The day comes before the player, so "How did Ann do today?" is about today and not the season.
  // Undefined after the loop means that nobody understood the question.
  for (const answerer of [bestOfDay, playerForm, teamRecords, statLeaders, teamForm]) {
    const nodes = answerer(question, world);
    if (nodes) return nodes;
  }
}
