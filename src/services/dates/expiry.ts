/** The same time of day as now, this many days later. */
export const getDateWithAddDays = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
};

/** Reads a time given in seconds since 1970; null if none is given. */
export const parseTimeStampInDate = (seconds?: number | string | null) =>
  Number(seconds) === 0 || !seconds ? null : new Date(Number(seconds) * 1000);
