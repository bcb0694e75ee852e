export { HomeScreen } from './HomeScreen';
export { TrendingModal } from './trending/TrendingModal';
