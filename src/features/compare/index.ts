export { PlayerCompareScreen, TeamCompareScreen } from './CompareScreen';
