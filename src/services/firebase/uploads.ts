import { cloudStorage } from '@/platform/cloud-storage';
import { inSession } from '@/services/session-reset';
import { extensionOf, uuid } from '@/services/text';

type UploadedFile = {
  /** The name under which the file is stored. */
  name: string;
  bucketUrl: string;
  localPath: string | null;
};

type Maybe<Value> = Value | null | undefined;
export type FileOwner = { readonly id?: Maybe<string>; readonly cardNumber?: Maybe<string> };

/** Stops trying after this many milliseconds. The phone's library would try for ten minutes. */
const RETRY_TIME = 45_000;

// If input is missing, the errors have texts that callers can show.

export const uploadFile = async (
  localPath: Maybe<string>,
  owner: Maybe<FileOwner>,
  folder: string,
): Promise<UploadedFile> => {
  if (!localPath) return Promise.reject('Não foi informado arquivo!');
  const name = nameForUpload(fileName(localPath));
  const path = await storagePath(owner, folder, name);
  const bucketUrl = await inSession(store(path, () => cloudStorage.uploadFile(path, localPath)));
  return { name, bucketUrl, localPath };
};

export const uploadBytes = async (
  bytes: Maybe<Uint8Array>,
  givenName: string,
  owner: Maybe<FileOwner>,
  folder: string,
): Promise<UploadedFile> => {
  if (!bytes) return Promise.reject('Não foi informado o buffer do arquivo!');
  const name = nameForUpload(givenName);
  const path = await storagePath(owner, folder, name);
  const bucketUrl = await inSession(store(path, () => cloudStorage.uploadBytes(path, bytes)));
  return { name, bucketUrl, localPath: null };
};

/** Uploads to the path and gives the address of the stored file. */
const store = async (path: string, upload: () => Promise<void>) => {
  await cloudStorage.setRetryTime(RETRY_TIME);
  await upload();
  return cloudStorage.getDownloadUrl(path);
};

/**
 * The name under which an upload is stored. No two are the same: a file would otherwise take the place
 * of another one that a request refers to.
 */
const nameForUpload = (name: string) => {
  const { stem, extension } = splitName(name);
  return `${stem}_${uuid()}${extension && `.${extension}`}`;
};

/** The file's own name, with the ending of its type. */
const fileName = (localPath: string) => {
  const name = localPath.split(/[/\\]/).at(-1)?.split('?')[0] || 'arquivo';
  return `${splitName(name).stem}.${extensionOf(name)}`;
};

const splitName = (name: string) => {
  const dot = name.lastIndexOf('.');
  return dot < 0
    ? { stem: name, extension: '' }
    : { stem: name.slice(0, dot), extension: name.slice(dot + 1) };
};

const storagePath = async (owner: Maybe<FileOwner>, folder: string, name: string) => {
  if (!owner) return Promise.reject('Beneficiario não informado!');
  if (!owner.id) return Promise.reject('Id de beneficiario inválido!');
  if (!owner.cardNumber) return Promise.reject('Cartão inválido!');
  return `/${owner.id}/refunds/${folder}/${name}`;
};
