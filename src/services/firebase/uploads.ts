import { cloudStorage } from '@/platform/cloud-storage';

export type UploadedFile = {
  /** The name under which the file is stored. */
  name: string;
  bucketUrl: string;
  localPath: string | null;
};

type Maybe<Value> = Value | null | undefined;
export type FileOwner = { readonly id?: Maybe<string>; readonly cardNumber?: Maybe<string> };

const KEPT_EXTENSIONS = ['pdf', 'png', 'jpeg'];

// Missing input fails with the plain text that callers show.

export const uploadFile = async (
  localPath: Maybe<string>,
  owner: Maybe<FileOwner>,
  folder: string,
): Promise<UploadedFile> => {
  if (!localPath) return Promise.reject('Não foi informado arquivo!');
  const name = storedName(localPath);
  const path = await storagePath(owner, folder, name);
  await cloudStorage.uploadFile(path, localPath);
  return { name, bucketUrl: await cloudStorage.getDownloadUrl(path), localPath };
};

export const uploadBytes = async (
  bytes: Maybe<Uint8Array>,
  name: string,
  owner: Maybe<FileOwner>,
  folder: string,
): Promise<UploadedFile> => {
  if (!bytes) return Promise.reject('Não foi informado o buffer do arquivo!');
  const path = await storagePath(owner, folder, name);
  await cloudStorage.uploadBytes(path, bytes);
  return { name, bucketUrl: await cloudStorage.getDownloadUrl(path), localPath: null };
};

/** The file's own name; whatever is neither a PDF nor a PNG is stored as a JPEG. */
const storedName = (localPath: string) => {
  const name = localPath.split(/[/\\]/).at(-1)?.split('?')[0] || 'arquivo';
  const dot = name.lastIndexOf('.');
  const extension = dot < 0 ? '' : name.slice(dot + 1).toLowerCase();
  const stem = dot < 0 ? name : name.slice(0, dot);
  return `${stem}.${KEPT_EXTENSIONS.includes(extension) ? extension : 'jpeg'}`;
};

const storagePath = async (owner: Maybe<FileOwner>, folder: string, name: string) => {
  if (!owner) return Promise.reject('Beneficiario não informado!');
  if (!owner.id) return Promise.reject('Id de beneficiario inválido!');
  if (!owner.cardNumber) return Promise.reject('Cartão inválido!');
  return `/${owner.id}/refunds/${folder}/${name}`;
};
