/** One stored push message, as the inboxes show it. */
export type NotificationItem = {
  readonly uuid: string;
  readonly title?: string;
  readonly description?: string;
  readonly screen?: string | null;
  readonly link?: string | null;
  /** "07/03 às 09:05", as `expiresIn`. */
  readonly createdAt?: string | null;
  readonly expiresIn?: string | null;
  readonly open: boolean;
  readonly read?: boolean;
  readonly cardNumber?: string | null;
};

export type NotificationsState = {
  readonly data: {
    readonly allDeviceNotifications: readonly NotificationItem[];
    /** Those of the signed-in card. */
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
