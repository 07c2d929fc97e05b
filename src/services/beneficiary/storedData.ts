/*
 * Keeps the profiles, the position of the selected one and an update marker as JSON texts in the
 * storage.
 */
import type { BeneficiaryProfile } from '@/records/beneficiary';
import { getItem, removeItem, setItem } from '@/services/storage';

const UPDATE_MARKER = 'update_beneficiary_data';

export const readProfiles = () =>
  readJson<readonly BeneficiaryProfile[]>('beneficiary_profiles', []);

export const writeProfiles = (profiles: readonly BeneficiaryProfile[]) =>
  setItem('beneficiary_profiles', JSON.stringify(profiles));

/** The position of the selected profile in the list, or null if none is selected. */
export const readSelection = async () => {
  // `??` keeps position 0, which is a valid selection.
  const { index } = await readJson<{ index?: number }>('selected_profile', {});
  return index ?? null;
};

export const writeSelection = (index: number) =>
  setItem('selected_profile', JSON.stringify({ index }));

export const markForUpdate = () =>
  setItem(UPDATE_MARKER, JSON.stringify({ updateBeneficiary: true }));

/** Whether the marker is set. Reading it removes it. */
export const takeUpdateMarker = async () => {
  const marker = await readJson<{ updateBeneficiary?: boolean }>(UPDATE_MARKER, {});
  if (marker.updateBeneficiary !== true) return false;
  // Removed before the answer, so that a mark is reported once; if the removal fails, the caller
  // gets that failure instead of true.
  await removeItem(UPDATE_MARKER);
  return true;
};

const readJson = async <Value>(key: string, absent: Value): Promise<Value> => {
  const text = await getItem(key);
  // A missing or empty text gives `absent`. Broken JSON throws, and the shape of the parsed value
  // is not checked.
  return text ? JSON.parse(text) : absent;
};
