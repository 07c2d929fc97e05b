import { createContext, useContext } from 'react';
import type { Status } from './types';

const nothing = () => undefined;

/** Outside its provider every call does nothing. */
export const SnackBarContext = createContext<Status>({
  addAlert: nothing,
  addInfo: nothing,
  addError: nothing,
  addWarning: nothing,
  addSuccess: nothing,
  addInfoBlue: nothing,
  addApiError: nothing,
  addConnectionError: nothing,
  addValidationError: nothing,
  removeErrors: nothing,
});

/** Tells the user that something succeeded or failed. */
export const useStatus = () => useContext(SnackBarContext);
