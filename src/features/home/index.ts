export { HomeScreen } from './HomeScreen';
export { HomeStart } from './HomeStart';
export { TrendingModal } from './trending/TrendingModal';
