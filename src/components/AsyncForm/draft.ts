import { getItem, removeItem, setItem } from '@/services/storage/plain';

/** The stored draft of a form, or an empty record. */
export async function fromLocalStorage(form: string): Promise<Record<string, unknown>> {
  const draft = await getItem(form);
  return draft ? JSON.parse(draft) : {};
}

export const toLocalStorage = (form: string, values: object) =>
  setItem(form, JSON.stringify(values));

export const wipeFormData = (form: string) => removeItem(form);
