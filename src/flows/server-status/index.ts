export { ServersStatusPage } from './ServersStatusPage';
export { useServersStatus } from './useServersStatus';
