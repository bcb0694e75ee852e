export { SquadManageModal } from './SquadManageModal';
