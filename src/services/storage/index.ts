export { clear } from './clear';
export { TERMS_STORAGE_KEYS } from './keys';
export { getItem, removeItem, setItem } from './plain';
