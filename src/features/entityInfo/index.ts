export { PlayerBioModal } from './PlayerBioModal';
export { StatInfoModal } from './StatInfoModal';
export { TeamInfoModal } from './TeamInfoModal';
