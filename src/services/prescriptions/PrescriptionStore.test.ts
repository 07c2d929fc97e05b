/*
 * Tests the prescription store with the app's database and browser files in place of a phone's.
 * Most tests save pictures through `saveNewPicture`, change or remove them through further stores,
 * and then compare the records, their numbers and their files. The pictures' numbers and both
 * kinds of records are reset before each test, so the first picture has `count` 1.
 */
import { files } from '@/platform/files';
import { browserFiles } from '@/platform/files/browserFiles';
import { loadSchemas, PictureOwnerSchema, PrescriptionSchema } from '@/services/database';
import { type PictureOwner, PrescriptionStore } from './PrescriptionStore';

const ana = { cpf: '52998224725', profileId: '1', otherCards: [] };
const carlos = { cpf: '11144477735', profileId: '2', otherCards: [] };
const sale = {
  cardNumber: '6371000002010100',
  purchaseCode: '90012',
  sequenceCode: 7,
  purchaseDate: '2027-01-05T18:30:00.000Z',
};
/**
 * Conditions add up inside a store, so each query or change starts with a new one.
 */
const store = () => new PrescriptionStore();
const pick = (name: string) => browserFiles.toAddress(new Blob(['content']), name);
/**
 * Without `result` the picture counts as approved, and without `of` it belongs to `ana`.
 */
const save = (
  name: string,
  {
    of = ana,
    ...given
  }: { of?: PictureOwner; sale?: object; result?: { statusValidationAI: boolean } },
) => store().saveNewPicture(pick(name), given.sale, given.result, of);

beforeEach(async () => {
  localStorage.clear();
  const database = await loadSchemas();
  await database.write(async (writer) => {
    await writer.remove(PrescriptionSchema, {});
    await writer.remove(PictureOwnerSchema, {});
  });
});
afterEach(() => jest.restoreAllMocks());

// The case of the extension and a query after it don't matter. An unsupported or missing extension
// becomes jpeg.
test.each([
  ['receita.pdf', 'pdf'],
  ['RECEITA.PDF', 'pdf'],
  ['foto.JPG', 'jpeg'],
  ['foto.png?width=100', 'png'],
  ['foto.heic', 'jpeg'],
  ['foto', 'jpeg'],
])('keeps %s as a %s', async (name, extension) => {
  const path = pick(name);
  await store().saveNewPicture(path, null, undefined, ana);
  const [record] = await store().find();
  expect(record?.filename).toMatch(new RegExp(`^prescription_\\d+\\.${extension}$`));
  expect(record?.location).toBe(`/documents/Pictures/${record?.filename}`);
  // The file is moved and not copied, so nothing is left at the picked address.
  expect(await files.getInfo(path)).toMatchObject({ exists: false });
  expect(await files.getInfo(record?.location ?? '')).toMatchObject({ exists: true });
});

// Codes are kept as text, so 7 becomes '7', and the purchase date loses its time.
test.each([
  ['no purchase', null, { purchaseCode: null, sequenceCode: null, purchaseDate: null }],
  [
    'a purchase',
    sale,
    { purchaseCode: '90012', sequenceCode: '7', purchaseDate: new Date('2027-01-05') },
  ],
  [
    'a purchase of which only the code is known',
    { purchaseCode: '90012' },
    { purchaseCode: '90012', sequenceCode: null, purchaseDate: null },
  ],
])(
  'a new picture for %s waits to be sent, approved unless the check says more',
  async (_, of, kept) => {
    await store().saveNewPicture(pick('a.jpeg'), of, undefined, ana);
    expect(await store().find()).toEqual([
      expect.objectContaining({
        ...kept,
        status: 'TO_SEND',
        count: 1,
        remoteId: null,
        statusValidationAI: true,
        reasonValidationAI: '',
      }),
    ]);
  },
);

test('finds by purchase, by outcome of the check and in order of the numbers', async () => {
  await save('1.jpeg', {});
  await save('2.jpeg', { sale });
  await save('3.jpeg', { sale, result: { statusValidationAI: false } });
  await save('4.jpeg', { sale: { ...sale, sequenceCode: 8 } });
  const counts = async (asked: PrescriptionStore) =>
    (await asked.orderByCount().find()).map(({ count }) => count);

  // The order is 4, 3, 2, 1, so the second record is the one with `count` 3, which the check
  // rejected.
  const [, third] = await store().orderByCount().find();
  await store().save({ uuid: third?.uuid ?? '', status: 'UPLOAD_ERROR' });
  expect(await counts(store())).toEqual([4, 3, 2, 1]);
  // A failed upload still waits to be sent, so 3 is found. Picture 1 has no purchase, and 4 has
  // another sequence code.
  expect(await counts(store().toSend().withSale(sale))).toEqual([3, 2]);
  // This query asks for `TO_SEND` alone, so 3 is missing until its status is set back.
  expect(await counts(store().toRejectedByAIAndTOSend())).toEqual([]);
  await store().save({ uuid: third?.uuid ?? '', status: 'TO_SEND' });
  expect(await counts(store().toRejectedByAIAndTOSend())).toEqual([3]);
  // The code is passed as a value and can't change the query.
  expect(await counts(store().withSale({ purchaseCode: "' OR 1 = 1" }))).toEqual([]);
});

test('gives a picture only to the person who took it, under the same profile', async () => {
  // The same person under another profile, for whom the card of the sale belongs to the other
  // profiles.
  const otherCompany = { ...ana, profileId: '3', otherCards: [sale.cardNumber] };
  await save('ana.jpeg', { of: ana, sale });
  await save('carlos.jpeg', { of: carlos });
  const owned = async (owner: PictureOwner) =>
    (await store().ofOwner(owner).find()).map(({ count }) => count);
  // The last owner has no `cpf`, which equals no noted one, so that owner gets nothing.
  const all = () => Promise.all([ana, otherCompany, carlos, { ...ana, cpf: null }].map(owned));
  expect(await all()).toEqual([[1], [], [2], []]);

  // Earlier versions noted no profile, and the first ones no owner at all.
  const database = await loadSchemas();
  // Without a profile the card decides: it is among `otherCompany`'s other cards, so that owner
  // still doesn't get picture 1.
  await database.write((writer) => writer.update(PictureOwnerSchema, {}, { profileId: null }));
  expect(await all()).toEqual([[1], [], [2], []]);
  // A picture without a noted owner is given to everybody, so `carlos` now gets both.
  await database.write((writer) => writer.remove(PictureOwnerSchema, {}));
  expect(await owned(carlos)).toEqual([1, 2]);
});

test('a picture that cannot be kept is a failure, and leaves nothing behind', async () => {
  const remove = jest.spyOn(files, 'remove');
  await expect(store().saveNewPicture('blob:gone', null, undefined, ana)).rejects.toThrow();
  await expect(
    store().saveNewPicture(pick('a.pdf'), null, undefined, { ...ana, cpf: '' }),
  ).rejects.toThrow();
  // The cast gets a value of the wrong type past the compiler, so that the write fails after the
  // file was moved.
  const unreadable = { statusValidationAI: 'yes' } as never;
  await expect(store().saveNewPicture(pick('a.pdf'), null, unreadable, ana)).rejects.toThrow();
  // Only the third attempt got as far as moving a file. The first failed in the move itself, and
  // the second before it.
  expect(remove).toHaveBeenCalledTimes(1);
  expect(await store().find()).toEqual([]);
});

test('reads a picture from the present folder once the old one is gone', async () => {
  await save('a.jpeg', {});
  const [record] = await store().find();
  const uuid = record?.uuid ?? '';
  // No file exists at this place, so `find` falls back to the present folder with the same file
  // name.
  await store().save({ uuid, location: `/old/place/${record?.filename}` });
  expect((await store().find())[0]?.location).toBe(record?.location);
});

test('a prescription that the service has no longer leaves nothing here', async () => {
  await save('1.jpeg', {});
  await save('2.jpeg', {});
  const [first, second] = await store().find();
  await store().save({ uuid: first?.uuid ?? '', remoteId: 41 });
  // The id comes as text and is turned into a number to match the stored 41.
  await store().removeSent('41');
  expect((await store().find()).map(({ uuid }) => uuid)).toEqual([second?.uuid]);
  expect(await files.getInfo(first?.location ?? '')).toMatchObject({ exists: false });
});

test('a removed picture is gone with its file, and no later change brings it back', async () => {
  await save('a.jpeg', {});
  const [record] = await store().find();
  if (!record) throw new Error('Nothing was saved');
  // `isValid` looks the id up in the live list, so a record that was read earlier notices its own
  // removal.
  expect(record.isValid()).toBe(true);
  expect(await store().removeData(undefined)).toBe(false);

  await store().removePicture(record);
  expect(record.isValid()).toBe(false);
  expect(await files.getInfo(record.location)).toMatchObject({ exists: false });
  // `save` only updates, so with no matching record it changes nothing.
  await store().save({ uuid: record.uuid, status: 'UPLOAD_SUCCESS' });
  expect(await store().find()).toEqual([]);
});
