import { documentPicker } from '@/platform/document-picker';

const MAX_SIZE = 5_000_000;

/** The user picks a PDF; null when there is none to go on with, "too large" when it may not be sent. */
export async function pickPdf(): Promise<{ path: string | null; isTooLarge: boolean }> {
  const file = await documentPicker.pick('application/pdf').catch(() => null);
  const isTooLarge = (file?.size ?? 0) > MAX_SIZE;
  return { path: isTooLarge ? null : file?.copyUri || null, isTooLarge };
}
