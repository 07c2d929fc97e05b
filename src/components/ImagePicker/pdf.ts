import { showAlert } from '@/platform/alert';
import { documentPicker } from '@/platform/document-picker';

/** In bytes. */
export const PDF_LIMIT = 5_000_000;

/** The user picks a PDF; an empty text when there is none to go on with. */
export async function getPdf(): Promise<string> {
  try {
    const file = await documentPicker.pick('application/pdf');
    if (!file) return '';
    if (file.size !== null && file.size > PDF_LIMIT) {
      await showAlert('Arquivo muito grande', 'Limite de 5MB.');
      return '';
    }
    return file.copyUri ?? file.uri;
  } catch {
    return '';
  }
}
