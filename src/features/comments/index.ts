export { CommentHistoryModal } from './CommentHistoryModal';
export { CommentReplyModal } from './CommentReplyModal';
export { CommentScreen } from './CommentScreen';
export { CommentViewModal } from './CommentViewModal';
