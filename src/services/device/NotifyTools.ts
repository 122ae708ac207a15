import { checkNotifyEnabled, openNotifySetting } from '@/native/push/notificationSettings';

/** Whether the system lets the app show notifications, and where the user changes that. */
export const NotifyTools = { checkNotifyEnabled, openNotifySetting };
