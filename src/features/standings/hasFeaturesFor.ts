import { RankingEntities, SportFeatures, type SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';

/** The filter of a sport switcher over players or teams. */
export const hasFeaturesFor = (entity: RankingEntities) => (sport: SportTypes) =>
  HomeStore.GetIsSportFeatureEnabled(
    sport,
    entity === RankingEntities.Player ? SportFeatures.PlayerFeatures : SportFeatures.TeamFeatures,
  );
