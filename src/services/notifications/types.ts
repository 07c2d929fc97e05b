/** A stored push message in the form that the inboxes show. */
export type NotificationItem = {
  readonly uuid: string;
  readonly title?: string;
  readonly description?: string;
  readonly screen?: string | null;
  readonly link?: string | null;
  /** Such as "07/03 às 09:05". `expiresIn` has the same form. */
  readonly createdAt?: string | null;
  readonly expiresIn?: string | null;
  readonly open: boolean;
  readonly read?: boolean;
  readonly cardNumber?: string | null;
};

export type NotificationsState = {
  readonly data: {
    readonly allDeviceNotifications: readonly NotificationItem[];
    /** The notifications of the user's card. */
    readonly userNotifications: readonly NotificationItem[];
    readonly userUnreadNotifications: readonly NotificationItem[];
  };
  readonly loading: boolean;
};

export type NotificationsStateActions = {
  saveDeviceNotifications: (change: { notifications: readonly NotificationItem[] }) => void;
  saveUserNotifications: (change: { notifications: readonly NotificationItem[] }) => void;
  saveUserUnreadNotifications: (change: {
    unreadNotifications: readonly NotificationItem[];
  }) => void;
  saveUserCardNumber: (change: { cardNumber: string }) => void;
  updateLoadingState: (change: { loading: boolean }) => void;
};
