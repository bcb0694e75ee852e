export { IntelliSearchResultScreen } from './answers/IntelliSearchResultScreen';
export { ExploreScreen } from './ExploreScreen';
