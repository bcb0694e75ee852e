import { pick } from 'es-toolkit';
import type { CardAttribution } from '../../src/api/records/cards';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Game, Play } from '../games/simulator/played';
import { playerBoxScoreOf } from '../games/stats/boxScores';
import { type Line, resultOf } from '../seasons/resultOf';
import { shortDay } from '../wording';
import { type Category, categoryOf, performanceCategories } from './categories';
import { type Trait, traitsOfLine, traitsOfPlay } from './traits';

/** What cards are minted from: a play, or a player's game. */
export interface Moment {
  entityType: ActivityEntities;
  entityId: number;
  sport: SportTypes;
  season: number;
  game: Game;
  player: Player;
  secondPlayer?: Player;
  team: Team;
  /** Its rating, up to 10. */
  value: number;
  category: Category;
  traits: Trait[];
  attribution: CardAttribution;
}

const leastValue = 2;
const bigGameRating = 5;
const anyPlay: Category = { id: 99, label: 'Plays' };
const scoreFields = ['homeTeamScore', 'awayTeamScore'] as const;

const sidesOf = ({ homeTeam, awayTeam }: Game) => ({
  homeTeam,
  awayTeam,
  homeTeamId: homeTeam.id,
  awayTeamId: awayTeam.id,
});

const headOf = (match: Match, player: Player) => ({
  sport: match.game.sport,
  season: Number(match.game.season),
  game: match.game,
  player,
  team: match.sideOf(player.teamId).team,
});

/** Of any play that a player made, also one that no pack would hold. */
export function momentOfPlay(play: Play, match: Match): Moment | undefined {
  if (!play.primaryPlayer) return undefined;
  const { game } = match;
  return {
    ...headOf(match, play.primaryPlayer),
    entityType: ActivityEntities.Play,
    entityId: play.id,
    secondPlayer: play.secondaryPlayer ?? undefined,
    value: play.value,
    category: categoryOf(play) ?? anyPlay,
    traits: traitsOfPlay(play, match),
    attribution: {
      ...pick(play, [...scoreFields, 'id', 'gameId', 'sport', 'teamId', 'points', 'value', 'kivoCreatedAt']),
      // No callout: a card's line has no room for it, and its traits say the same.
      ...pick(play, ['metricLabel', 'smallContextDetail']),
      ...sidesOf(game),
      ...pick(play.additionalInfo ?? {}, ['down', 'distanceToGo', 'yardsToEndzone', 'totalYardsGained']),
      label: play.label ?? '',
      display: pick(play.display, ['clock', 'hideScoreDisplay', 'detail']),
    },
  };
}

function momentOfLine(line: Line<Player>, match: Match): Moment {
  const { game, who, rating, boxScoreId } = line;
  const { topStats, hideScoreDisplay } = playerBoxScoreOf(match, who);
  const statValues = topStats ?? [];
  return {
    ...headOf(match, who),
    entityType: ActivityEntities.PlayerBoxScore,
    entityId: boxScoreId,
    value: rating,
    category: rating >= bigGameRating ? performanceCategories.best : performanceCategories.others,
    traits: traitsOfLine(line),
    attribution: {
      ...pick(game, [...scoreFields, 'sport']),
      ...sidesOf(game),
      gameId: game.id,
      teamId: who.teamId,
      label: statValues.map(({ value, label }) => `${value} ${label}`).join(', '),
      statValues,
      dayDisplay: shortDay.format(new Date(game.day)),
      display: { hideScoreDisplay },
    },
  };
}

/** What is worth a card in a game so far. Performances count once it is over. */
export function momentsOf(match: Match): Moment[] {
  const plays = match.plays.filter((play) => play.value >= leastValue && categoryOf(play));
  const lines = match.isOver ? resultOf(match).players.filter(({ rating }) => rating >= leastValue) : [];
  return [
    ...plays.flatMap((play) => momentOfPlay(play, match) ?? []),
    ...lines.map((line) => momentOfLine(line, match)),
  ];
}

/** Whether a player or a team, as a filter or a pass names one, is the moment's. */
export const isOf = ({ player, team }: Moment, entityType: string, entityId: string | number) =>
  (entityType === ActivityEntities.Team ? team : player).id === Number(entityId);
