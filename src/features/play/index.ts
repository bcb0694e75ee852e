export { PlayGroupModal } from './PlayGroupModal';
export { PlayScreen } from './PlayScreen';
