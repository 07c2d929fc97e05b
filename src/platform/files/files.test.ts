/*
 * Follows one file through the browser's storage: picked as a blob, moved to the documents, read,
 * shown and removed.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { files, useFileSource } from '@/platform/files';
import { browserFiles } from './browserFiles';

test('a picked file moves into the documents, by address or path, and goes when removed', async () => {
  const picked = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
  const kept = `${files.documents}/Pictures/prescription_1.pdf`;
  await files.makeDirectory(`${files.documents}/Pictures`);
  await files.move(picked, kept);

  // The move revoked the blob address, so it can't be read any more and counts as missing.
  expect(await files.getInfo(picked)).toEqual({ exists: false, size: 0 });
  expect(await files.getInfo(kept)).toEqual({ exists: true, size: 4 });
  // Without its scheme the address is a plain path, which has to lead to the same file.
  expect(await files.readAsBase64(kept.replace('file://', ''))).toBe('JVBERg==');
  const { result } = renderHook(() => useFileSource(kept));
  await waitFor(() => expect(result.current).toMatch(/^blob:.*\.pdf$/));

  await files.remove(kept);
  // A second removal must do nothing rather than fail.
  await files.remove(kept);
  expect(await files.getInfo(kept)).toEqual({ exists: false, size: 0 });
});
