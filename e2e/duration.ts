/** In milliseconds: "10:00" are ten minutes, "01:00:00" is an hour. */
export const toMilliseconds = (time: number | string): number =>
  typeof time === 'number'
    ? time
    : time.split(':').reduce((sum, part) => sum * 60 + Number(part), 0) * 1000;
