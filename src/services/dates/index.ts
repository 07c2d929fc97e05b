export { formatDate } from './display';
export { getDateWithAddDays, parseTimeStampInDate } from './expiry';
export { readDate } from './readDate';
export { setSettings } from './settings';
export * from './toolkit';
export { coalesce } from './values';
