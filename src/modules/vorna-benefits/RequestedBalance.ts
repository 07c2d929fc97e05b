import { createContext } from 'react';

/** The id of the balance that the stack was opened for, if any. */
export const RequestedBalance = createContext<string | undefined>(undefined);
