type DateSettings = { timezone?: string; tenantId?: string };

export const domain = () => 'default';

const key = () => `config-${domain()}`;

/** The settings in the browser's storage. Phones don't have them, so the answer is "default". */
export const getSettings = (): DateSettings | 'default' =>
  typeof localStorage === 'undefined' ? 'default' : JSON.parse(localStorage.getItem(key()) ?? '{}');

/** No screen uses this yet. */
export const setSettings = (tenantId: string, timezone: string) => {
  if (typeof localStorage === 'undefined') return 'default';
  localStorage.setItem(key(), JSON.stringify({ timezone, tenantId }));
};

/**
 * The device's time zone, such as "America/Sao_Paulo". Kept for a second, because phones need long to find
 * it, and a list of payments asks for it hundreds of times.
 */
export const getBrowserTimezone = () => {
  const now = Date.now();
  if (Math.abs(now - known.at) >= 1000) {
    known = { zone: Intl.DateTimeFormat().resolvedOptions().timeZone, at: now };
  }
  return known.zone;
};

let known = { zone: '', at: Number.NEGATIVE_INFINITY };
