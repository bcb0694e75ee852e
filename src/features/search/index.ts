export { PlayerSearchModal } from './PlayerSearchModal';
export { TagSearchModal } from './TagSearchModal';
export { TeamSearchModal } from './TeamSearchModal';
