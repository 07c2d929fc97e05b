import { type PropsWithChildren, useEffect, useState } from 'react';
import { biometryEvent, useBiometry } from '@/biometrics';
import { BottomSheet } from '@/components/BottomSheet';
import { BiometryIllustration } from '@/components/illustrations';
import { ModalContent } from '@/components/ModalContent';

/** Asks, when any part of the app requests it, whether to sign in with the device's biometrics. */
export const Biometry = ({ children }: PropsWithChildren) => {
  // Unset until the first request, so that no start of the app makes a sheet.
  const [show, setShow] = useState<boolean>();
  const { activeAsync, removeAsync } = useBiometry({ onMount: false });
  const close = () => setShow(false);

  useEffect(() => biometryEvent.addListener('biometryUserRequest', () => setShow(true)), []);

  // An answer that could not be stored leaves the sheet open.
  const answer = (store: () => Promise<unknown>) => () => {
    store().then(close, () => undefined);
  };

  return (
    <>
      {children}
      {show !== undefined && (
        <BottomSheet show={show} onClose={close} customBorderTopRadius={32}>
          <ModalContent
            customIcon={<BiometryIllustration width={120} height={120} />}
            title="Biometria"
            description={description}
            buttons={[
              {
                label: 'Ativar Biometria',
                accessibilityLabel: 'Ativar Biometria',
                variant: 'primary',
                onPress: answer(activeAsync),
              },
              {
                label: 'Cancelar',
                accessibilityLabel: 'Cancelar',
                variant: 'terciary',
                onPress: answer(removeAsync),
              },
            ]}
          />
        </BottomSheet>
      )}
    </>
  );
};

const description = `Você deseja acessar o aplicativo utilizando suas digitais ou reconhecimento facial?

Habilitar a biometria é um jeito rápido e seguro de acessar sua conta.`;
