/** Now plus that many calendar days, at the same time of day. */
export const getDateWithAddDays = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
};

/** The time that many seconds after the Unix epoch, or null without any. */
export const parseTimeStampInDate = (seconds?: number | string | null) =>
  Number(seconds) === 0 || !seconds ? null : new Date(Number(seconds) * 1000);
