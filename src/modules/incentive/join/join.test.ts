/*
 * Checks that joining sends one consent receipt and only then stores the person's e-mail. The
 * network is replaced by a function that records each request together with what was stored at
 * that moment, which makes the order of the two steps visible.
 */
import { getItem, setItem } from '@/services/storage';
import { settings } from '@/settings';
import { join } from './join';

const sent: unknown[] = [];
let status = 204;

// The recorded requests and the answer's status are shared by the tests, so they are reset each
// time. The profile is written last, since clearing the storage would remove it.
beforeEach(async () => {
  localStorage.clear();
  sent.length = 0;
  status = 204;
  globalThis.fetch = async (_, init) => {
    // Reads the storage while the request is under way. If the e-mail were stored too early, it
    // would turn up here.
    const stored = await getItem('incentive_terms_accepted');
    sent.push({ ...JSON.parse(String(init?.body)), stored });
    return new Response(null, { status });
  };
  await setItem('sso_profile_data', JSON.stringify({ email: 'ana@example.com' }));
});

// A new e-mail goes in front of those already stored, separated by "|", so several people can join
// on one device.
test.each([
  [null, 'ana@example.com'],
  ['rui@example.com', 'rui@example.com|ana@example.com'],
])('joining changes the stored e-mails from %p to %p', async (before, after) => {
  if (before) await setItem('incentive_terms_accepted', before);
  await join();
  expect(await getItem('incentive_terms_accepted')).toBe(after);
  // The e-mail is stored only after the receipt: until then the person has not joined.
  expect(sent).toMatchObject([
    {
      stored: before,
      identifier: 'ana@example.com',
      requestInformation: settings.ONE_TRUST_HEALTH_INCENTIVE_TOKEN,
      purposes: [{ Id: settings.ONE_TRUST_HEALTH_INCENTIVE_ID }],
    },
  ]);
});

test.each([null, 'rui@example.com'])(
  'if the consent is refused, the stored e-mails stay %p',
  async (before) => {
    if (before) await setItem('incentive_terms_accepted', before);
    // The fake server now refuses, so `join` must throw before it reaches the storage.
    status = 500;
    await expect(join()).rejects.toThrow();
    expect(await getItem('incentive_terms_accepted')).toBe(before);
  },
);

test('a person without an e-mail cannot join', async () => {
  await setItem('sso_profile_data', JSON.stringify({ name: 'Ana' }));
  await expect(join()).rejects.toThrow();
  // The missing e-mail is noticed before anything is sent.
  expect(sent).toEqual([]);
  expect(await getItem('incentive_terms_accepted')).toBeNull();
});
