import { SportTypes } from '../src/constants/SharedConstants';
import { playedSports } from './games/simulator/createMatch';
import { Refusal } from './server/Refusal';
import { inSmallLetters } from './visibleText';

/** How many a search as one types gives at most. */
export const mostFound = 30;

/** An empty query fits everything. */
export function contains(text: string | undefined, query = ''): boolean {
  return inSmallLetters(text ?? '').includes(inSmallLetters(query.trim()));
}

export function isOfSport(sport: SportTypes): (entity: { sport: SportTypes }) => boolean {
  return (entity) => sport === SportTypes.All || entity.sport === sport;
}

/** The one sport that a search is in. */
export function askedSport(asked: string | undefined): SportTypes {
  const sport = playedSports.find((each) => each === asked);
  if (!sport) throw new Refusal(400, 'Choose a sport to search in.');
  return sport;
}
