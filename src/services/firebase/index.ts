export type { SacConfig } from './defaults';
export { FirebaseApp } from './FirebaseApp';
export { getJsonRC, useJsonRC } from './remoteValues';
