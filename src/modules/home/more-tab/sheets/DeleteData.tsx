/*
 * Asks the user to confirm deleting their data. It builds on BottomSheet directly instead of
 * QuestionSheet, because here the title itself shares the first line with a larger cross.
 * Cancelling comes first and so gets the filled button. Confirming only calls
 * handleDeleteAccountData, and the owner must hide the sheet afterwards.
 */
import { BottomSheet } from '@/components/BottomSheet';
import { TheText } from '@/components/TheText';
import { SheetBody } from './SheetBody';
import { SheetTop } from './SheetTop';

interface DeleteDataProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  handleDeleteAccountData: () => void;
}

export const DeleteData = ({
  isVisible,
  setIsVisible,
  handleDeleteAccountData,
}: DeleteDataProps) => {
  const close = () => setIsVisible(false);
  return (
    <BottomSheet show={isVisible} onClose={close}>
      <SheetBody
        buttons={[
          { label: 'CANCELAR', onPress: close },
          {
            label: 'CONFIRMAR',
            testID: 'profile-screen-confirm-logout-button',
            accessibilityLabel: 'confirmar',
            onPress: handleDeleteAccountData,
          },
        ]}
      >
        <SheetTop size={26} onClose={close}>
          <TheText variant="h4">Deseja excluir seus dados?</TheText>
        </SheetTop>
        <TheText>
          Ao excluir o seu cadastro você perderá acesso ao aplicativo, mas o seu registro no
          programa continuará vigente.
        </TheText>
      </SheetBody>
    </BottomSheet>
  );
};
