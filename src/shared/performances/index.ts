export { PlayerPerformance } from './PlayerPerformance';
export { TeamPerformance } from './TeamPerformance';
