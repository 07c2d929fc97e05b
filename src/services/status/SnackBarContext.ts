import { createContext, useContext } from 'react';
import type { Status } from './types';

const nothing = () => undefined;

/** Without a provider the functions do nothing. */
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

/** Functions that show the user a message, for example that something has failed. */
export const useStatus = () => useContext(SnackBarContext);
