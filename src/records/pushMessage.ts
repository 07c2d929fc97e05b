/**
 * A push message, in which every field may be missing, even the notification's title and body.
 */
export type PushMessage = {
  uuid?: string;
  messageId?: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
};
