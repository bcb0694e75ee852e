/*
 * Defines the live data of the home tab and of the scores. A new connection gets today's games at
 * once, and after that sendGames forwards changes from the world's events to the topics concerned.
 * Topic names are built in two places, when subscribing and when sending, and both must produce
 * the same text.
 */
import { HomeSocketEvents, ScoresSocketEvents, SportTypes } from '../../src/constants/SharedConstants';
import { availableSports, fallbackSports, sportFeatureMap } from '../directory/seedSports';
import { sportsDayOf } from '../games/sportsDay';
import type { Game } from '../records';
import type { LiveType, Send } from '../server/liveTypes';
import type { World } from '../World';

/** The home tab of one sport. */
export const homeType: LiveType = {
  topics: ({ query }) => [`home ${query.sport}`],

  initialData: (world, { query }) => ({
    sport: query.sport,
    games: gamesToday(world, query.sport),
    actualLatestDay: sportsDayOf(Date.now()),
    latestWeek: null,
    updates: [],
    activityChallengeInfo: null,
    showThirdPartyContentAndroid: true,
    showThirdPartyContentIOS: true,
    liveMaintenance: false,
    superUpvoteAmount: 5,
    generalPollsUnseen: false,
    dataMessage: null,
    homeIconSource: null,
    availableSports,
    sportFeatureMap,
    showSignupLater: true,
    fallbackSports,
    isEmailSignupOnly: false,
    aprilFoolsMode: false,
  }),

  listen: (world, send) => sendGames(world, send, 'home', HomeSocketEvents.GamesUpdated),
};

/** The scores of one sport, or of all without one. */
export const scoresType: LiveType = {
  topics: ({ query }) => [`scores ${query.sport ?? SportTypes.All}`],
  initialData: (world, { query }) => ({ games: gamesToday(world, query.sport) }),
  listen(world, send) {
    sendGames(world, send, 'scores', ScoresSocketEvents.GamesUpdated);
  },
};

function gamesToday({ schedule }: World, sport: string = SportTypes.All): Game[] {
  // The clock is read once, so that the day and the state of the games belong to the same moment
  // even around a change of day.
  const now = Date.now();
  return schedule.sports(sport).flatMap((each) => schedule.gamesOn(each, sportsDayOf(now), now));
}

function sendGames(world: World, send: Send, topic: string, event: string): void {
  // Two NBA games and one NHL game make three messages: all three games to the topic for all
  // sports, two to NBA and one to NHL.
  const pass = (games: Game[]) => {
    send(`${topic} ${SportTypes.All}`, event, { games });
    for (const sport of new Set(games.map((game) => game.sport))) {
      send(`${topic} ${sport}`, event, { games: games.filter((game) => game.sport === sport) });
    }
  };
  // A played game comes alone and is wrapped in a list, as gamesChanged already delivers one.
  world.events.on('played', ({ game }) => pass([game]));
  world.events.on('gamesChanged', pass);
}
