import { createContext } from 'react';

/** The id of the balance for which the stack was opened, if there is one. */
export const RequestedBalance = createContext<string | undefined>(undefined);
