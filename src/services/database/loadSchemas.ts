import type { ObjectDatabase } from './ObjectDatabase';

let opening: Promise<ObjectDatabase> | undefined;

/** Opens the database once and gives it to every caller. If opening fails, the next call tries again. */
export const loadSchemas = () => {
  opening ??= import('./openRecords')
    .then(({ openRecords }) => openRecords())
    .catch((failure) => {
      opening = undefined;
      throw failure;
    });
  return opening;
};
