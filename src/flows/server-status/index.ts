export { ServerStatusLabel } from './ServerStatusLabel';
export { type ServerStatus, useServersStatus } from './useServersStatus';
