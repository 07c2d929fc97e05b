export type StatusUpload = '' | 'AWAITING' | 'UPLOADING' | 'DONE' | 'FAIL';

/** By the pictures' `uuid`. */
export type UploadProgress = {
  /** The one that is on its way; empty between two. */
  readonly sending: string;
  readonly done: readonly string[];
  readonly fails: readonly string[];
};

/** How the sending of one picture of a list stands. */
export function uploadStatusOf(uuid: string, progress: UploadProgress | undefined): StatusUpload {
  if (!progress) return '';
  const { sending, done, fails } = progress;
  if (fails.includes(uuid)) return 'FAIL';
  if (done.includes(uuid)) return 'DONE';
  if (sending === uuid) return 'UPLOADING';
  return sending ? 'AWAITING' : '';
}
