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

/** The device's time zone, such as "America/Sao_Paulo". */
export const getBrowserTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
