import type { ObjectDatabase } from './ObjectDatabase';

let opening: Promise<ObjectDatabase> | undefined;

/** The open database. A failure to open it is the caller's; the next call tries again. */
export const loadSchemas = () => {
  opening ??= import('./openRecords')
    .then(({ openRecords }) => openRecords())
    .catch((failure) => {
      opening = undefined;
      throw failure;
    });
  return opening;
};
