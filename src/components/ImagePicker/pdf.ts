import { showAlert } from '@/platform/alert';
import { documentPicker } from '@/platform/document-picker';

/** The size of the largest PDF that can be sent, in bytes. */
export const PDF_LIMIT = 5_000_000;

/** Lets the user pick a PDF. Gives an empty text if the user picks none or the file can't be used. */
export async function getPdf(): Promise<string> {
  try {
    const file = await documentPicker.pick('application/pdf');
    if (!file) return '';
    if (file.size !== null && file.size > PDF_LIMIT) {
      await showAlert('Arquivo muito grande', 'Limite de 5MB.');
      return '';
    }
    return file.uri;
  } catch {
    return '';
  }
}
