/*
 * Holds one open flag for the withdrawal notice and shares it through a context, so that
 * components inside the provider can switch it. The notice is mounted after the children only
 * while the flag is true, and its code is loaded at the first opening. The button in the notice
 * and a session reset both run the same `close`.
 */
import {
  createContext,
  lazy,
  type PropsWithChildren,
  Suspense,
  use,
  useCallback,
  useMemo,
  useState,
} from 'react';
import { useSessionReset } from '@/services/session-reset';

type Control = { isOpenModal: boolean; setIsOpenModal: (isOpen: boolean) => void };

const ControlContext = createContext<Control | undefined>(undefined);

/** Lets any screen open and close the notice about cash withdrawals. */
export function useWithdrawallModalControl(): Control {
  const control = use(ControlContext);
  if (!control) throw new Error('There is no WithdrawallModalProvider around this component');
  return control;
}

export const WithdrawallModalProvider = ({ children }: PropsWithChildren) => {
  const [isOpenModal, setIsOpenModal] = useState(false);
  const close = useCallback(() => setIsOpenModal(false), []);
  // Closes it at a sign-out, because the next person has not opened it.
  useSessionReset(close);
  // A new object comes only with a new flag, so a render of the provider alone doesn't make the
  // context's readers render again.
  const control = useMemo(() => ({ isOpenModal, setIsOpenModal }), [isOpenModal]);
  return (
    <ControlContext value={control}>
      {children}
      {isOpenModal && (
        <Suspense>
          <WithdrawallModal onClose={close} />
        </Suspense>
      )}
    </ControlContext>
  );
};

/**
 * `lazy` needs a default export, so the named one is wrapped. `Suspense` has no fallback, so
 * nothing is drawn until the code has arrived.
 */
const WithdrawallModal = lazy(async () => ({
  default: (await import('./WithdrawallModal')).WithdrawallModal,
}));
