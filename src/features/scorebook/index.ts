export { BaseballScorebookScreen } from './BaseballScorebookScreen';
