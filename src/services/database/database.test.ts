/*
 * Runs the object database against real SQLite files through the platform's module, from single
 * records up to damaged files. The first tests open databases of their own with two small schemas,
 * write in transactions and read the records back through find and get. Later ones reopen a file
 * under the same name, because versions, new tables and repairs are handled while a database is
 * opened. The last groups use the application's own schemas through openRecords and the small
 * operations, whose lists must follow later writes.
 */
import { sqlite } from '@/platform/sqlite';
import { date, float, integer, listOf, optional, text, withDefault } from './fields';
import { ObjectDatabase } from './ObjectDatabase';
import { openRecords } from './openRecords';
import { remove, save, select, selectByPrimaryKey, sort, update } from './operations';
import { defineSchema, embedded } from './schema';
import { RefundSchema } from './schemas/refund';
import { SavedUserBiometricsSchema, SavedUserSchema } from './schemas/savedUser';
import { withKey } from './selection';

/**
 * Has no primary key, so it gets no table, although openPets passes it along. Owners are stored
 * inside the JSON of a pet.
 */
const OwnerSchema = defineSchema({
  name: 'Owner',
  fields: { name: text(), since: optional(date()) },
});
/**
 * The index on owner.name becomes a generated column that SQLite fills from the embedded owner in
 * the record's JSON.
 */
const PetSchema = defineSchema({
  name: 'Pet',
  primaryKey: 'uuid',
  indexes: ['owner.name'],
  fields: {
    uuid: text(),
    kind: withDefault(text(), 'cat'),
    age: optional(integer()),
    price: optional(float()),
    nicknames: listOf(text()),
    owner: optional(embedded(OwnerSchema)),
  },
});

/**
 * Without a name, each call opens a new file, pets-0, then pets-1, so tests don't see each other's
 * records. A test that reopens a file has to give the name itself.
 */
let count = 0;
const openPets = (name = `pets-${count++}`, version = 1) =>
  ObjectDatabase.open(name, [PetSchema, OwnerSchema], version);

describe('records', () => {
  it('come back with their defaults, lists, dates and embedded records', async () => {
    const database = await openPets();
    const since = new Date('2024-03-07T12:00:00Z');
    await database.write((writer) =>
      writer.create(PetSchema, { uuid: '1', price: 10.1, owner: { name: 'Ana', since } }),
    );
    // Fields that were not given come back as their default, null or an empty list. Floats keep
    // single precision only, so 10.1 is read as about 10.10000038.
    expect(await database.get(PetSchema, '1')).toEqual({
      uuid: '1',
      kind: 'cat',
      age: null,
      price: Math.fround(10.1),
      nicknames: [],
      owner: { name: 'Ana', since },
    });
  });

  it('keep what a later save does not give, and their place', async () => {
    const database = await openPets();
    await database.write(async (writer) => {
      await writer.save(PetSchema, { uuid: '1', kind: 'dog', age: 3 });
      await writer.save(PetSchema, { uuid: '2' });
      // Changes the existing row instead of replacing it. A row that was deleted and inserted
      // again would get a new rowid and come after the second pet.
      await writer.save(PetSchema, { uuid: '1', age: 4, nicknames: ['Rex'] });
    });
    const pets = await database.find(PetSchema);
    expect(pets.map(({ uuid }) => uuid)).toEqual(['1', '2']);
    expect(pets[0]).toMatchObject({ kind: 'dog', age: 4, nicknames: ['Rex'] });
  });

  it('can be read by the transaction that writes them, and take dates that were texts', async () => {
    const database = await openPets();
    const since = new Date('2024-03-07T12:00:00Z');
    await database.write(async (writer) => {
      const owner = { name: 'Ana', since: since.toISOString() };
      await writer.create(PetSchema, { uuid: '1', owner });
      const pet = await writer.get(PetSchema, '1');
      expect(pet?.owner).toEqual({ name: 'Ana', since });
      // No record has the key 2 yet, so the update inside save matches nothing and save creates
      // the record.
      if (pet) await writer.save(PetSchema, { ...pet, uuid: '2' });
    });
    // Finds both pets, the one whose date was given as a text and the one saved with a Date, so
    // both are stored in the same form.
    expect(
      await database.find(PetSchema, { filter: 'owner.since = $0', values: [since] }),
    ).toHaveLength(2);
  });

  it('leave nothing behind when any part of a transaction fails', async () => {
    const database = await openPets();
    const listener = jest.fn();
    database.addListener(PetSchema, listener);
    const writing = database.write(async (writer) => {
      await writer.create(PetSchema, { uuid: '1' });
      // The repeated key breaks the table's primary key, and the rollback takes the first pet
      // along. Listeners are called only after the transaction has succeeded, so this one hears
      // nothing.
      await writer.create(PetSchema, { uuid: '1' });
    });
    await expect(writing).rejects.toThrow();
    expect(await database.find(PetSchema)).toEqual([]);
    expect(listener).not.toHaveBeenCalled();
  });
});

// The third pet has no age: it fails age >= 1 but passes age != 1, so a missing value counts as
// different. Results keep the order of creation, also when IN lists the keys in another order. The
// name with quotes must be matched as a plain value and not become part of the SQL.
it.each([
  { filter: 'owner.name = $0', values: [`O'Hara" OR 1=1`], found: ['1'] },
  { filter: 'age >= $0 AND kind != $1', values: [1, 'cat'], found: ['2'] },
  { filter: 'age = $0 OR kind = $1', values: [1, 'bird'], found: ['1', '3'] },
  { filter: '(age = $0 OR kind = $1) AND age != $0', values: [1, 'bird'], found: ['3'] },
  { filter: 'uuid IN $0', values: [['3', `'`, '1']], found: ['1', '3'] },
  { filter: 'owner.since <= $0', values: [new Date(5)], found: ['1'] },
  { filter: 'age != $0', values: [1], found: ['2', '3'] },
  { filter: 'owner.name = $0', values: [null], found: ['2', '3'] },
])('finds $found by $filter', async ({ filter, values, found }) => {
  const database = await openPets();
  await database.write(async (writer) => {
    const owner = { name: `O'Hara" OR 1=1`, since: new Date(5) };
    await writer.create(PetSchema, { uuid: '1', age: 1, owner });
    await writer.create(PetSchema, { uuid: '2', age: 2, kind: 'dog' });
    await writer.create(PetSchema, { uuid: '3', kind: 'bird' });
  });
  const pets = await database.find(PetSchema, { filter, values });
  expect(pets.map(({ uuid }) => uuid)).toEqual(found);
});

// In turn: an unknown field, a placeholder without a value, a number written into the filter,
// leftover text, an open bracket and a second statement.
it.each(['weight = $0', 'age = $1', 'age = 1', 'age = $0 age', '(age = $0', 'age = $0; DROP'])(
  'refuses the filter %s',
  async (filter) => {
    const database = await openPets();
    await expect(database.find(PetSchema, { filter, values: [1] })).rejects.toThrow();
  },
);

describe('the version', () => {
  it('empties the database when it rises, and keeps the records otherwise', async () => {
    const first = await openPets('versions', 1);
    await first.write((writer) => writer.create(PetSchema, { uuid: '1' }));
    expect(await (await openPets('versions', 1)).find(PetSchema)).toHaveLength(1);
    // A stored version below the requested one drops every table before the missing ones are
    // created, so the pet is gone.
    expect(await (await openPets('versions', 2)).find(PetSchema)).toEqual([]);
  });

  it('can stay when a new type of records is added', async () => {
    const first = await openPets('types');
    await first.write((writer) => writer.create(PetSchema, { uuid: '1' }));
    const ToySchema = { ...PetSchema, name: 'Toy' };
    // The version is the same, so nothing is cleared, and only the table for toys is missing and
    // gets created.
    const second = await ObjectDatabase.open('types', [PetSchema, ToySchema], 1);
    await second.write((writer) => writer.create(ToySchema, { uuid: '2' }));
    expect(await second.find(ToySchema)).toHaveLength(1);
    expect(await first.find(PetSchema)).toHaveLength(1);
  });

  it('of a newer app is refused, its records untouched', async () => {
    await openPets('newer', 5);
    await expect(openPets('newer', 4)).rejects.toThrow('later version 5');
    // Looks at the file directly. The refusal comes before the transaction that would clear the
    // tables and write version 4, so 5 must still be there.
    const connection = await sqlite.open('newer');
    expect(await connection.first('PRAGMA user_version')).toEqual({ user_version: 5 });
  });
});

it('a damaged database is replaced by an empty one, also if the damage shows later', async () => {
  // Points all tables and indexes at page 9999, which such a small file doesn't have. RESET makes
  // SQLite read the changed schema again, so the next use of a table fails as damaged.
  const damage = async () => {
    const connection = await sqlite.open('damaged');
    await connection.execute(`
      PRAGMA writable_schema = ON;
      UPDATE sqlite_schema SET rootpage = 9999;
      PRAGMA writable_schema = RESET;
    `);
  };
  const database = await openPets('damaged');
  await database.write((writer) => writer.create(PetSchema, { uuid: '1' }));
  const listener = jest.fn();
  database.addListener(PetSchema, listener);
  await damage();
  // Both reads start on the same damaged connection. Whichever fails first replaces the file; the
  // other sees that the connection has changed and uses the new one instead of deleting the file
  // again.
  expect(await Promise.all([database.find(PetSchema), database.get(PetSchema, '1')])).toEqual([
    [],
    undefined,
  ]);
  await damage();
  // The whole work runs again on the empty file, with a fresh set of changed keys. The listener
  // belongs to the database object and not to the connection, so it still hears of the write.
  await database.write((writer) => writer.create(PetSchema, { uuid: '2' }));
  expect(await database.find(PetSchema)).toHaveLength(1);
  expect(listener).toHaveBeenCalledWith(['2']);

  await damage();
  // Here the damage is met while opening. The open method connects inside the same repair, so it
  // gives an empty database instead of failing.
  expect(await (await openPets('damaged', 2)).find(PetSchema)).toEqual([]);
});

it('the passwords that earlier versions stored with the biometrics go when it is opened', async () => {
  const ana = {
    uuid: 'ana',
    login: '',
    name: '',
    isBiometricActive: false,
    showBiometricModal: false,
    lastModalAppearanceDate: new Date(0),
    accessToken: '',
    refreshToken: '',
  };
  const earlier = await openRecords();
  await earlier.write((writer) =>
    writer.create(SavedUserBiometricsSchema, { ...ana, password: 'encrypted' }),
  );
  // The password is emptied during this second opening, which is why the record is written between
  // the two. The rest of it must stay as it was.
  const database = await openRecords();
  expect(await database.find(SavedUserBiometricsSchema)).toEqual([{ ...ana, password: '' }]);
});

describe('the small operations', () => {
  const ana = { uuid: 'ana', login: 'a', password: 'b', name: 'Ana' };

  it('store, change and delete by key, and fail silently', async () => {
    // This list is taken before anything is stored and is never fetched again; the checks below
    // rely on later writes changing it in place.
    const users = await select(SavedUserSchema);
    const withMore = { ...ana, note: 'of the caller' };
    // A user without a key can't be stored, and the update after it finds no record. Neither may
    // throw or leave anything in the list.
    await save(SavedUserSchema, { login: 'a', password: 'b', name: 'Nobody' });
    await update(SavedUserSchema, 'ana', { name: 'Nobody' });
    expect(users).toEqual([]);

    await save(SavedUserSchema, withMore);
    await save(SavedUserSchema, { ...withMore, name: 'Ana Maria' });
    await update(SavedUserSchema, 'ana', { login: 'ana' });
    // The caller's note is no field of the schema, so it isn't stored.
    expect(users).toEqual([{ ...ana, login: 'ana', name: 'Ana Maria' }]);
    expect(await selectByPrimaryKey(SavedUserSchema, 'ana')).toMatchObject({ login: 'ana' });

    const matching = await select(SavedUserSchema, 'name = $0', 'Ana Maria');
    await remove(SavedUserSchema, { uuid: 'bia' });
    await remove(SavedUserSchema, ana);
    expect(users).toEqual([]);
    // A list selected with a filter is a snapshot: it keeps its user after the removal, while the
    // list of all users is empty.
    expect(matching).toHaveLength(1);
  });

  it('sort all records by a field, also those that are written later', async () => {
    await save(SavedUserSchema, { ...ana, uuid: 'carla', name: 'Carla' });
    await save(SavedUserSchema, ana);
    const users = await sort(SavedUserSchema, 'name');
    expect(users).toMatchObject([{ name: 'Ana' }, { name: 'Carla' }]);
    // Bia is written last but has to appear between the others, so the list is sorted anew and not
    // just extended.
    await save(SavedUserSchema, { ...ana, uuid: 'bia', name: 'Bia' });
    expect(users).toMatchObject([{ name: 'Ana' }, { name: 'Bia' }, { name: 'Carla' }]);
  });

  it('store a whole refund request', async () => {
    const start = Date.now();
    const product = { name: 'Dipirona', unitValue: 12.34, prescriptionUUID: ['p1'] };
    await save(RefundSchema, { uuid: 'r1', invoiceData: { products: [product] } });
    // Gives only the status. The invoice from the first save must survive, with the defaults that
    // were filled in then.
    await save(RefundSchema, { uuid: 'r1', status: 'SENT' });
    const refund = await selectByPrimaryKey(RefundSchema, 'r1');
    expect(refund?.createAt.getTime()).toBeGreaterThanOrEqual(start);
    expect(refund).toMatchObject({
      status: 'SENT',
      source: 'MOBILE_APP',
      motive: null,
      invoiceData: { status: 'NONE', products: [{ ...product, unitValue: Math.fround(12.34) }] },
    });
  });
});

it('tells listeners of changes to their type alone, until they leave', async () => {
  const database = await openPets();
  const listener = jest.fn();
  const stop = database.addListener(PetSchema, listener);
  await database.write((writer) => writer.create(PetSchema, { uuid: '1' }));
  // No pet has the key 2, so the statement returns no changed keys and the listener isn't called.
  await database.write((writer) => writer.update(PetSchema, withKey(PetSchema, '2'), { age: 1 }));
  expect(listener).toHaveBeenCalledTimes(1);
  stop();
  // An empty selection removes all pets. That is a real change, so the count stays at 1 only
  // because the listener has left.
  await database.write((writer) => writer.remove(PetSchema, {}));
  expect(listener).toHaveBeenCalledTimes(1);
});
