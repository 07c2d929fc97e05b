import { getItem, removeItem, setItem } from '@/services/storage/plain';

/** The unsent draft of a form; empty when there is none. */
export async function fromLocalStorage(form: string): Promise<Record<string, unknown>> {
  const draft = await getItem(form);
  return draft ? JSON.parse(draft) : {};
}

export const toLocalStorage = (form: string, values: object) =>
  setItem(form, JSON.stringify(values));

export const wipeFormData = (form: string) => removeItem(form);
