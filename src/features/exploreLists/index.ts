export { ExploreMetricPlaysScreen } from './ExploreMetricPlaysScreen';
export { ExplorePerformancesScreen } from './ExplorePerformancesScreen';
export { ExplorePlayersScreen } from './ExplorePlayersScreen';
export { ExplorePlaysScreen } from './ExplorePlaysScreen';
