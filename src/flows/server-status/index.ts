export { ServerStatusLabel } from './ServerStatusLabel';
export { useServersStatus } from './useServersStatus';
