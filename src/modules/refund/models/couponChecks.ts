import { readDay } from '@/services/dates';

const DAYS = 365;

/** Whether a purchase from this day ("DD/MM/YYYY") can still be refunded. */
export function couponDateValidation(text?: string | null) {
  const day = readDay(text);
  if (!day) return false;
  const now = new Date();
  const limit = new Date(now);
  limit.setDate(limit.getDate() - DAYS);
  return day > limit && day < now;
}

export const couponNumberValidation = (text?: string | number | null) => Boolean(text);
