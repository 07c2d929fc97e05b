import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';

type FocusControl = {
  /** True after the app has opened the camera: the next focus doesn't count as a return to the screen. */
  readonly shouldIgnoreFocus: boolean;
  readonly setShouldIgnoreFocus: (shouldIgnore: boolean) => void;
};

const FocusControlContext = createContext<FocusControl | null>(null);

export const FocusControlProvider = ({ children }: PropsWithChildren) => {
  const [shouldIgnoreFocus, setShouldIgnoreFocus] = useState(false);
  const value = useMemo(() => ({ shouldIgnoreFocus, setShouldIgnoreFocus }), [shouldIgnoreFocus]);
  return <FocusControlContext value={value}>{children}</FocusControlContext>;
};

export function useFocusControl(): FocusControl {
  const control = use(FocusControlContext);
  if (!control) throw new Error('useFocusControl must be used within a FocusControlProvider');
  return control;
}
