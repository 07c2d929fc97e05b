/*
 * Tests uploads, remote values and start-up through `FirebaseApp` and `getJsonRC`, with the
 * storage platform replaced by spies. An upload has to pass the checks of its file and owner, goes
 * to a path made of the owner's id, the folder and a unique name, and ends with the download
 * address. The spies are set before each test and removed after it, so a test can replace one for
 * itself.
 */
import { waitFor } from '@testing-library/react-native';
import { cloudStorage } from '@/platform/cloud-storage';
import { pushMessaging } from '@/platform/push-messaging';
import { activateConfig } from '@/platform/remote-config';
import { cancelRequests } from '@/services/session-reset';
import { getItem } from '@/services/storage';
import { FirebaseApp, getJsonRC } from '.';

const owner = { id: '7', cardNumber: '1' };
/**
 * Removes an underscore and a UUID, so that the rest can be compared. A name without them comes
 * back unchanged, which is why the first test also uploads twice and expects two names.
 */
const withoutId = (name: string) => name.replace(/_[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/, '');

beforeEach(() => {
  jest.spyOn(cloudStorage, 'uploadFile').mockResolvedValue();
  jest.spyOn(cloudStorage, 'uploadBytes').mockResolvedValue();
  // The path starts with a slash, so the address needs none in between.
  jest.spyOn(cloudStorage, 'getDownloadUrl').mockImplementation(async (path) => `https://x${path}`);
});
afterEach(() => jest.restoreAllMocks());

// Only the last dot starts the extension, and a question mark ends the name. A missing or unlisted
// extension, such as "heic", becomes "jpeg", and a path without a name gives "arquivo".
it.each([
  ['file:///tmp/nota.fiscal.JPG', 'nota.fiscal.jpeg'],
  ['C:\\fotos\\receita.PDF', 'receita.pdf'],
  ['/tmp/foto.png?size=1', 'foto.png'],
  ['/tmp/foto', 'foto.jpeg'],
  ['/tmp/foto.heic', 'foto.jpeg'],
  ['/tmp/', 'arquivo.jpeg'],
])('stores %s as %s, under a name of its own each time', async (path, plain) => {
  const upload = () => new FirebaseApp().uploadToFirestore(path, owner, 'invoicePhoto');
  const uploaded = await upload();
  const { name } = uploaded;
  expect(withoutId(name)).toBe(plain);
  expect(uploaded).toEqual({
    name,
    bucketUrl: `https://x/7/refunds/invoicePhoto/${name}`,
    localPath: path,
  });
  expect(cloudStorage.uploadFile).toHaveBeenCalledWith(`/7/refunds/invoicePhoto/${name}`, path);
  expect((await upload()).name).not.toBe(name);
});

// Unlike a path, the given name keeps its "JPG". With no folder passed, the bytes go to "others".
it('stores bytes under the given name', async () => {
  const bytes = new Uint8Array([1]);
  const uploaded = await new FirebaseApp().uploadBufferToFirestore(bytes, 'A.JPG', owner);
  expect(withoutId(uploaded.name)).toBe('A.JPG');
  expect(uploaded).toMatchObject({
    bucketUrl: `https://x/7/refunds/others/${uploaded.name}`,
    localPath: null,
  });
});

it.each([
  ['', owner, 'Não foi informado arquivo!'],
  ['a.png', undefined, 'Beneficiario não informado!'],
  ['a.png', { cardNumber: '1' }, 'Id de beneficiario inválido!'],
  ['a.png', { id: '7' }, 'Cartão inválido!'],
])('refuses %p of %p: %s', async (path, beneficiary, text) => {
  // `toBe` shows that the rejection is the bare text, not an `Error` that holds it.
  await expect(new FirebaseApp().uploadToFirestore(path, beneficiary)).rejects.toBe(text);
  expect(cloudStorage.uploadFile).not.toHaveBeenCalled();
});

it('cancels uploads when the session ends', async () => {
  // This upload never ends by itself, so only the cancelling can settle it. The test waits for the
  // call first, to cancel an upload that has really begun.
  jest.spyOn(cloudStorage, 'uploadFile').mockReturnValue(new Promise(() => undefined));
  const upload = new FirebaseApp().uploadToFirestore('a.png', owner);
  await waitFor(() => expect(cloudStorage.uploadFile).toHaveBeenCalled());
  cancelRequests();
  await expect(upload).rejects.toThrow('The session has ended');
});

it('reads remote values as JSON, with a default for what is none', () => {
  // "null" is valid JSON, yet it counts as no value; blank text and "abc" can't be parsed.
  activateConfig({ list: [1], nothing: 'null', blank: '  ', text: 'abc' });
  const keys = ['list', 'nothing', 'blank', 'text', 'absent'];
  expect(keys.map((key) => getJsonRC<unknown>(key, 'default'))).toEqual([
    [1],
    'default',
    'default',
    'default',
    'default',
  ]);
  expect(FirebaseApp.getRemoteConfig('absent')).toBeNull();
});

it('loads without a messaging token, and keeps the defaults in force', async () => {
  // With nothing activated, `public_access` can come only from the defaults that `load` sets, as
  // the fallback passed below is an empty object.
  activateConfig({});
  jest.spyOn(pushMessaging, 'getToken').mockRejectedValue(new Error('offline'));
  expect(await new FirebaseApp().load()).toBe(true);
  expect(await getItem('fcm_token')).toBe('error');
  expect(getJsonRC('public_access', {})).toEqual({ active: true });
});
