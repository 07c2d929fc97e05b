import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';

/** A state's name is its abbreviation, and its description the full name. */
type Choice = {
  readonly id?: string | null;
  readonly name?: string | null;
  readonly description?: string | null;
};

type RefundState = { readonly state?: Choice; readonly city?: Choice };
type RefundStateActions = {
  setState: (state?: Choice) => void;
  setCity: (city?: Choice) => void;
};

/** The state and the city chosen in the refund's forms. */
export const useRefundState = () => use(RefundStateContext);

export function RefundStateProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState<Choice>();
  const [city, setCity] = useState<Choice>();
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

const RefundStateContext = createContext<readonly [RefundState, RefundStateActions]>([
  {},
  { setState: doNothing, setCity: doNothing },
]);
