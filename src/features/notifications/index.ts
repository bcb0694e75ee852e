export { AddUserNotificationCustomSettingModal } from './custom/AddUserNotificationCustomSettingModal';
export { NotificationEntityScreen } from './NotificationEntityScreen';
export { NotificationsScreen } from './NotificationsScreen';
