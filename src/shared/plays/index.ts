export { Play } from './Play';
export { PlayCollapsed } from './PlayCollapsed';
export { GameContextItem } from './rows/GameContextItem';
export { MetricPlay } from './rows/MetricPlay';
export { Timeout } from './rows/Timeout';
export { Timing } from './rows/Timing';
