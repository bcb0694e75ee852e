export { SquadManageModal } from './SquadManageModal';
export { SquadPerformancesScreen } from './SquadPerformancesScreen';
export { SquadPlaysScreen } from './SquadPlaysScreen';
