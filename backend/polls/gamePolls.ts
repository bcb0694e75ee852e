import { round } from 'es-toolkit';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { bestPlayers } from '../performances/bestPlayers';
import { playerChoice, teamChoice, textChoices } from './choices';
import type { Choice, Outcome, PollDraft } from './Poll';

export interface Question {
  text: string;
  poll: PollDraft;
}

type Terms = Omit<PollDraft, 'locksAt' | 'outcome'>;

const hourMs = 3_600_000;

/** It locks when the game begins; a live one stays open to the end. Either is decided then. */
function about(match: Match, terms: Terms, decide: () => Outcome): PollDraft {
  const { game } = match;
  const liveUntil = new Date(Date.now() + (1 + Math.round(2 * (1 - match.progress))) * hourMs).toISOString();
  return {
    ...terms,
    gameId: game.id,
    sport: game.sport,
    day: game.day,
    locksAt: () => (terms.kind === 'live' ? (game.gameEndDateTime ?? liveUntil) : game.dateTime),
    outcome: () => (match.isOver ? decide() : null),
  };
}

function priced(choice: Choice, chance: number): Choice {
  const multiplier = round((1 - chance) / chance, 2);
  const odds = multiplier >= 1 ? `+${Math.round(multiplier * 100)}` : `-${Math.round(100 / multiplier)}`;
  return { ...choice, multiplier, odds, weight: chance };
}

/** The wider the game's spread, the surer its favourite. */
function homeChanceOf({ game, closeLead }: Match) {
  const edge = closeLead > 0 ? (0.1 * Number(game.pointSpread)) / closeLead : 0.05;
  return 0.5 + (game.spreadTeamId === game.homeTeamId ? edge : -edge);
}

const teamsOf = (match: Match, homeChance: number) => [
  priced(teamChoice(match.away.team), 1 - homeChance),
  priced(teamChoice(match.home.team), homeChance),
];

const winnerOf = ({ leader }: Match) => (leader ? [leader.team.id] : []);

const bestOf = (match: Match) => bestPlayers(match)[0]?.player.id;

/** What is asked before a game. Of a tournament or a fight only what makes sense there. */
export function questionsBefore(match: Match): Question[] {
  const { game, home, away } = match;
  const question = (text: string, terms: Terms, decide: () => Outcome) => ({
    text,
    poll: about(match, terms, decide),
  });
  if (game.sport === SportTypes.Golf) return [];

  const winner = question(
    'Who wins?',
    {
      kind: 'winner',
      choices: teamsOf(match, homeChanceOf(match)),
      canWager: true,
      isOnThisDayEligible: true,
    },
    () => winnerOf(match),
  );
  if (game.sport === SportTypes.UFC) return [winner];

  const [favourite, other] = homeChanceOf(match) >= 0.5 ? [home, away] : [away, home];
  const line = Number(game.pointSpread);
  const spread = question(
    'Who covers?',
    {
      kind: 'spread',
      choices: teamsOf(match, 0.52).map((choice) => ({ ...choice, odds: '-110', multiplier: 0.91 })),
      spreadDisplay: `${favourite.team.shortName} by ${line}`,
      secondarySpreadDisplay: `${favourite.team.key} -${line}`,
      canWager: true,
      minWager: 50,
      maxWager: 250,
    },
    () => {
      const margin = (favourite === home ? match.lead : -match.lead) - line;
      return [(margin > 0 ? favourite : other).team.id];
    },
  );
  const player = question(
    'Who will be the player of the game?',
    {
      kind: 'player',
      choices: [...away.players, ...home.players].map((each, index) => ({
        ...playerChoice(each),
        weight: 1 / (1 + (index % away.players.length)) ** 1.5,
      })),
      isSearched: true,
      additionalInfo: { entityType: ActivityEntities.Player, gameId: game.id, detail: 'By the final rating' },
    },
    () => [bestOf(match)],
  );
  return [player, spread, winner];
}

/** Who wins, with no odds and no wager. */
export function plainWinner(match: Match): PollDraft {
  const choices = [match.away, match.home].map(({ team }) => teamChoice(team));
  return about(match, { kind: 'general', choices }, () => winnerOf(match));
}

/** The odds follow the score as it stands. */
export function whoTakesIt(match: Match, homeLead: number): PollDraft {
  const homeChance = 0.5 + 0.3 * Math.tanh(homeLead / (match.closeLead * 2));
  const terms: Terms = { kind: 'live', choices: teamsOf(match, homeChance), canWager: true };
  return about(match, terms, () => winnerOf(match));
}

export function endsAsBest(match: Match, player: Player): PollDraft {
  const [yes, no] = textChoices('Yes', 'No');
  const terms: Terms = { kind: 'live', choices: [priced(yes, 0.4), priced(no, 0.6)], canWager: true };
  return about(match, terms, () => [bestOf(match) === player.id ? yes.id : no.id]);
}
