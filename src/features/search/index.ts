export { TagSearchModal } from './TagSearchModal';
