/*
 * Offers sign-in by biometrics and has either answer stored, by `activeAsync` or by `removeAsync`.
 * The parent owns `show`; the sheet only asks to be closed, through `onClose`.
 */
import { BottomSheet } from '@/components/BottomSheet';
import { BiometryIllustration } from '@/components/illustrations';
import { ModalContent } from '@/components/ModalContent';
import { useBiometry } from '@/services/biometrics';

type Props = { show: boolean; onClose: () => void };

export const BiometrySheet = ({ show, onClose }: Props) => {
  const { activeAsync, removeAsync } = useBiometry({ onMount: false });

  // If the answer can't be stored, the sheet stays open.
  const answer = (store: () => Promise<unknown>) => () => {
    // The sheet closes when the promise resolves, whatever its value. The second handler catches
    // only a rejection of `store`, not an error thrown by `onClose`.
    store().then(onClose, () => undefined);
  };

  return (
    <BottomSheet show={show} onClose={onClose} customBorderTopRadius={32}>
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
  );
};

/**
 * May stand below the component, because it is read only at rendering, when the module has
 * finished loading.
 */
const description = `Você deseja acessar o aplicativo utilizando suas digitais ou reconhecimento facial?

Habilitar a biometria é um jeito rápido e seguro de acessar sua conta.`;
