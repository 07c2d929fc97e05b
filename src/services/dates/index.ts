export * from './dateTime';
export { formatDate, formatDay } from './display';
export { getDateWithAddDays, parseTimeStampInDate } from './expiry';
export { readDate, readDay } from './readDate';
export { domain, getBrowserTimezone, getSettings, setSettings } from './settings';
export * from './toolkit';
export { coalesce, identity } from './values';
