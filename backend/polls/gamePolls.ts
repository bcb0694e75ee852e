/*
 * Drafts the polls about a game: their choices with odds, when they lock and how they are decided.
 * Each draft passes through about, which adds the game's own fields and turns lock and outcome
 * into functions that read the match whenever they are asked. The prices of the two sides come
 * from the game's market through sidesOf, before the game or after a given play.
 */
import { omit, round } from 'es-toolkit';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import { homeSpreadOf } from '../games/homeSpreadOf';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import { GameMarket } from '../markets/GameMarket';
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
  // An estimate for a live poll while the game has no end time yet. It is worked out once, when
  // the draft is made: at a progress of 0.5 it is 1 + 1, so two hours from then.
  const liveUntil = new Date(Date.now() + (1 + Math.round(2 * (1 - match.progress))) * hourMs).toISOString();
  return {
    ...terms,
    gameId: game.id,
    sport: game.sport,
    day: game.day,
    // Read anew on every call, so a changed start or a newly known end moves the lock without a
    // new draft.
    locksAt: () => (terms.kind === 'live' ? (game.gameEndDateTime ?? liveUntil) : game.dateTime),
    outcome: () => (match.isOver ? decide() : null),
  };
}

/**
 * The chance must lie strictly between 0 and 1, as both ends lead to a division by zero. A chance
 * of 0.4 gains 1.5 for each point staked and reads +150; 0.6 gains 0.67 and reads -150.
 */
function priced(choice: Choice, chance: number): Choice {
  const gain = (1 - chance) / chance;
  const odds = gain >= 1 ? `+${Math.round(100 * gain)}` : `-${Math.round(100 / gain)}`;
  return { ...choice, multiplier: round(gain, 2), odds, weight: chance };
}

/** By the price of the game's market, so that both say the same: before the game, or after a play. */
function sidesOf(match: Match, play?: Play) {
  // The market quotes the away side out of 100, and the home side takes the rest: 45 gives chances
  // of 0.45 and 0.55.
  const awayChance = new GameMarket(match, 'winner').priceAfter(play) / 100;
  return [
    priced(teamChoice(match.away.team), awayChance),
    priced(teamChoice(match.home.team), 1 - awayChance),
  ];
}

/**
 * Without a leader the list is empty: decided, but won by nobody. That differs from null, which
 * means not decided yet.
 */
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
      choices: sidesOf(match),
      canWager: true,
      isOnThisDayEligible: true,
    },
    () => winnerOf(match),
  );
  if (game.sport === SportTypes.UFC) return [winner];

  // A spread of zero makes the home side the favourite.
  const [favourite, other] = homeSpreadOf(game) <= 0 ? [home, away] : [away, home];
  const line = Number(game.pointSpread);
  const spread = question(
    'Who covers?',
    {
      kind: 'spread',
      choices: [away, home].map(({ team }) => ({ ...teamChoice(team), odds: '-110', multiplier: 0.91 })),
      spreadDisplay: `${favourite.team.shortName} by ${line}`,
      secondarySpreadDisplay: `${favourite.team.key} -${line}`,
      canWager: true,
      minWager: 50,
      maxWager: 250,
    },
    () => {
      // The favourite has to win by more than the line. Giving 6 and winning by 4 leaves a margin
      // of -2, so the other side covers.
      const margin = (favourite === home ? match.lead : -match.lead) - line;
      return [(margin > 0 ? favourite : other).team.id];
    },
  );
  // The weights fall with the place in the team's list: 1, then 0.35, and 0.125 for the fourth.
  // The remainder by the away team's size starts them again at 1 with the first home player.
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
  // The weights stay, so this poll still leans the way the market does.
  const choices = sidesOf(match).map((choice) => omit(choice, ['odds', 'multiplier']));
  return about(match, { kind: 'general', choices }, () => winnerOf(match));
}

/** The odds follow the score as it stood after the play. */
export function whoTakesIt(match: Match, play: Play): PollDraft {
  const terms: Terms = { kind: 'live', choices: sidesOf(match, play), canWager: true };
  return about(match, terms, () => winnerOf(match));
}

export function endsAsBest(match: Match, player: Player): PollDraft {
  const [yes, no] = textChoices('Yes', 'No');
  // These weights replace the 2 and 1 that textChoices gave.
  const terms: Terms = { kind: 'live', choices: [priced(yes, 0.4), priced(no, 0.6)], canWager: true };
  return about(match, terms, () => [bestOf(match) === player.id ? yes.id : no.id]);
}
