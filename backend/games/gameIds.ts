import { SportTypes } from '../../src/constants/SharedConstants';

const { NBA, WNBA, NCAAM, NFL, NCAAF, MLB, NCAABB, NHL, Soccer, UFC, Golf } = SportTypes;

/** The ids of games, cards, contests and general polls follow from the order: add a sport at the end. */
export const sportsByNumber: readonly SportTypes[] = [
  NBA,
  WNBA,
  NCAAM,
  NFL,
  NCAAF,
  MLB,
  NCAABB,
  NHL,
  Soccer,
  UFC,
  Golf,
];

export const idsPerDay = 10;

/** Of the sport's games on the day that the backend starts; the next day's follow. */
export const firstGameIdOf = (sport: SportTypes) => 5001 + sportsByNumber.indexOf(sport) * idsPerDay * 2;

/** All other games are numbered from here, as they are made. */
export const firstFreeGameId = 6001;

const firstPastGameId = 1_000_000;
const idsPerSport = 10_000;
const idsPerSeason = 1000;

/** Of a season's games from before the backend started. */
export const firstPastGameIdOf = (sport: SportTypes, yearsBack: number) =>
  firstPastGameId + sportsByNumber.indexOf(sport) * idsPerSport + yearsBack * idsPerSeason;

export const isPastGame = (gameId: number) => gameId >= firstPastGameId;

export function seasonOfPastGame(gameId: number): { sport?: SportTypes; yearsBack: number } {
  const number = gameId - firstPastGameId;
  return {
    sport: sportsByNumber[Math.floor(number / idsPerSport)],
    yearsBack: Math.floor((number % idsPerSport) / idsPerSeason),
  };
}
