/*
 * Shares the state and the city chosen in a refund as a pair of values and actions. The two are
 * separate React states, so choosing another state leaves the city as it is; a caller who wants it
 * cleared must call `setCity` too.
 */
import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import type { ChosenState } from '@/records/refund';

type ChosenCity = Pick<ChosenState, 'id' | 'name'>;
type RefundState = { readonly state?: ChosenState; readonly city?: ChosenCity };
/**
 * A call without an argument clears the choice.
 */
type RefundStateActions = {
  setState: (state?: ChosenState) => void;
  setCity: (city?: ChosenCity) => void;
};

/** The state and the city chosen in the refund's forms. */
export const useRefundState = () => use(RefundStateContext);

export function RefundStateProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState<ChosenState>();
  const [city, setCity] = useState<ChosenCity>();
  const value = useMemo(
    () =>
      [
        { state, city },
        { setState, setCity },
      ] as const,
    [state, city],
  );
  return <RefundStateContext value={value}>{children}</RefundStateContext>;
}

const doNothing = () => undefined;

/**
 * Readers without a provider find nothing chosen, and their setters have no effect.
 */
const RefundStateContext = createContext<readonly [RefundState, RefundStateActions]>([
  {},
  { setState: doNothing, setCity: doNothing },
]);
