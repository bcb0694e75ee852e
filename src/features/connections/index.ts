export { ConnectionViewerModal } from './ConnectionViewerModal';
export { ConnectModal } from './ConnectModal';
export { BlockedUsersScreen, MutedUsersScreen } from './KeptAwayList';
