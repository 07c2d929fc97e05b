export type StatusUpload = '' | 'AWAITING' | 'UPLOADING' | 'DONE' | 'FAIL';

/** The progress of sending several pictures. Each is named by its `uuid`. */
export type UploadProgress = {
  /** The picture that is being sent now. Empty if there is none. */
  readonly sending: string;
  readonly done: readonly string[];
  readonly fails: readonly string[];
};

/** Gives the progress of one picture. Empty if it is not being sent. */
export function uploadStatusOf(uuid: string, progress: UploadProgress | undefined): StatusUpload {
  if (!progress) return '';
  const { sending, done, fails } = progress;
  if (fails.includes(uuid)) return 'FAIL';
  if (done.includes(uuid)) return 'DONE';
  if (sending === uuid) return 'UPLOADING';
  return sending ? 'AWAITING' : '';
}
