import { SportTypes } from '../../src/constants/SharedConstants';

const { NBA, WNBA, NCAAM, NFL, NCAAF, MLB, NCAABB, NHL, Soccer, UFC, Golf } = SportTypes;

/** Ids follow from the order: add a sport at the end. */
const order: readonly SportTypes[] = [NBA, WNBA, NCAAM, NFL, NCAAF, MLB, NCAABB, NHL, Soccer, UFC, Golf];

export const idsPerDay = 10;

/** Of the sport's games on the day that the backend starts; the next day's follow. */
export const firstGameIdOf = (sport: SportTypes) => 5001 + order.indexOf(sport) * idsPerDay * 2;

/** All other games are numbered from here, as they are made. */
export const firstFreeGameId = 6001;
