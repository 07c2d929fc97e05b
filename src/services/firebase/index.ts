export type { SacConfig } from './defaults';
export { FirebaseApp } from './FirebaseApp';
export { getJsonRC, useJsonRC } from './remoteValues';
export type { FileOwner, UploadedFile } from './uploads';
