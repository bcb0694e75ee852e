export { MessageChannelScreen } from './conversation/MessageChannelScreen';
export { MessageChannelItem } from './inbox/MessageChannelItem';
export { MessageRequestsScreen } from './inbox/MessageRequestsScreen';
export { MessagesScreen } from './inbox/MessagesScreen';
export { MessageChannelInfoModal } from './info/MessageChannelInfoModal';
export { ManageMessageChannelModal } from './recipients/ManageMessageChannelModal';
export { ShareMessageModal } from './recipients/ShareMessageModal';
