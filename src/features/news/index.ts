export { ExploreNewsScreen } from './ExploreNewsScreen';
export { NewsScreen } from './NewsScreen';
