export { activateConfig, sandboxConfig as remoteConfig } from './sandboxConfig';
export type { RemoteConfig } from './types';
