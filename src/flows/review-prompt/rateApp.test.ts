import { storeReview } from '@/platform/store-review';
import { getItem, setItem } from '@/services/storage';
import { rateApp } from '.';

const now = Date.parse('2027-03-01T12:00:00.000Z');
const daysAgo = (days: number) => new Date(now - days * 86_400_000).toISOString();

beforeEach(() => {
  localStorage.clear();
  jest.useFakeTimers({ now });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['never', null, 1],
  ['30 days ago', daysAgo(30), 1],
  ['29.9 days ago', daysAgo(29.9), 0],
  ['at no readable date', 'once', 0],
])('first asked %s: %p', async (_, stored, requests) => {
  const request = jest.spyOn(storeReview, 'request').mockResolvedValue();
  if (stored) await setItem('last_review_date', stored);
  await rateApp();
  expect(request).toHaveBeenCalledTimes(requests);
  expect(await getItem('last_review_date')).toBe(stored ?? new Date(now).toISOString());
});
