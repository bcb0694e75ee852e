export { ContentModal } from './ContentModal';
