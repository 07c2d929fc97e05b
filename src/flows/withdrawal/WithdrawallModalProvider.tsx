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

/** Opens and closes the notice of how to withdraw cash, from any screen. */
export function useWithdrawallModalControl(): Control {
  const control = use(ControlContext);
  if (!control) throw new Error('There is no WithdrawallModalProvider around this component');
  return control;
}

export const WithdrawallModalProvider = ({ children }: PropsWithChildren) => {
  const [isOpenModal, setIsOpenModal] = useState(false);
  const close = useCallback(() => setIsOpenModal(false), []);
  // Whoever signs in next has not asked for it.
  useSessionReset(close);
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

const WithdrawallModal = lazy(async () => ({
  default: (await import('./WithdrawallModal')).WithdrawallModal,
}));
