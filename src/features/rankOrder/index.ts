export { EntityRankOrderModal } from './EntityRankOrderModal';
