import { SportFeatures, SportTypes, SupportedSportList } from '../../src/constants/SharedConstants';

/** What signed-in people are offered, in this order. */
export const availableSports: SportTypes[] = [...SupportedSportList];

/** Hidden until somebody picks them. The last one is of the kind that only a newer client knows. */
export const hiddenSports = [SportTypes.Golf, 'Curling' as SportTypes];

export const betaSportMap = { [SportTypes.NCAABB]: true };

/** Sports whose players are shown without photos. */
export const fallbackSports: SportTypes[] = [SportTypes.UFC];

const everything = Object.values(SportFeatures).reduce<number>((bits, bit) => bits | bit, 0);

/** A sport without an entry has every feature. */
export const sportFeatureMap = {
  [SportTypes.UFC]: everything & ~SportFeatures.Squads,
  [SportTypes.NCAABB]: SportFeatures.TeamFeatures | SportFeatures.PlayerFeatures,
};
