import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import type { EligibleProduct } from './documents';

type ProgramsState = {
  /** The product that the person wants to register for. */
  productToRegister: EligibleProduct | undefined;
  setProductToRegister: (product: EligibleProduct) => void;
};

const ProgramsContext = createContext<ProgramsState | undefined>(undefined);

/** Holds the data that the screens of this stack share, until the stack is closed. */
export const ProgramsProvider = ({ children }: PropsWithChildren) => {
  const [productToRegister, setProductToRegister] = useState<EligibleProduct>();
  const state = useMemo(() => ({ productToRegister, setProductToRegister }), [productToRegister]);
  return <ProgramsContext value={state}>{children}</ProgramsContext>;
};

export function usePrograms(): ProgramsState {
  const state = use(ProgramsContext);
  if (!state) throw new Error('usePrograms deve ser usado dentro de ProgramsProvider');
  return state;
}
