export { activateConfig, sandboxConfig as remoteConfig } from './sandboxConfig';
