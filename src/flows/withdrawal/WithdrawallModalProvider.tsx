import {
  createContext,
  lazy,
  type PropsWithChildren,
  Suspense,
  use,
  useMemo,
  useState,
} from 'react';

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
  const control = useMemo(() => ({ isOpenModal, setIsOpenModal }), [isOpenModal]);
  return (
    <ControlContext value={control}>
      {children}
      {isOpenModal && (
        <Suspense>
          <WithdrawallModal onClose={() => setIsOpenModal(false)} />
        </Suspense>
      )}
    </ControlContext>
  );
};

const WithdrawallModal = lazy(async () => ({
  default: (await import('./WithdrawallModal')).WithdrawallModal,
}));
