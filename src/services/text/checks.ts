const LOCAL_PART = /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")$/;
const DOMAIN = /^(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z0-9-]+\.)+[a-z]{2,})$/i;

/** Whether the text is an e-mail address and nothing else. */
export const isValidEmail = (text?: string | null) => {
  if (!text) return false;
  const at = text.lastIndexOf('@');
  return at > 0 && LOCAL_PART.test(text.slice(0, at)) && DOMAIN.test(text.slice(at + 1));
};

export const isUrl = (text?: string | null) => /^https?:\/\//i.test(text ?? '');

/**
 * No screen uses this yet. Whether a value is missing, a blank text, or an object without fields.
 * Dates count as empty, too.
 */
export const isValueEmpty = (value: unknown) => {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && Object.keys(value).length === 0;
};
