type Day = Date | string | null | undefined;

/** Whether a prescription was written more than this many days before the purchase. */
export function isPrescriptionTooOld(written: Day, purchase: Day, days: number) {
  if (!written || !purchase) return false;
  const limit = new Date(written);
  limit.setDate(limit.getDate() + days);
  return new Date(purchase) > limit;
}
