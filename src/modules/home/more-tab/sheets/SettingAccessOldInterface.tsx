/*
 * Asks the user to confirm enabling the other interface, as a QuestionSheet without an icon.
 * Cancelling closes the sheet, while confirming leaves it open for the owner to hide.
 */
import { QuestionSheet, type SheetProps } from './QuestionSheet';

interface SettingAccessOldInterfaceProps extends SheetProps {
  handleChange?: () => void;
}

/** Asks whether to change to the new interface. */
export const SettingAccessOldInterface = ({
  handleChange,
  ...sheet
}: SettingAccessOldInterfaceProps) => (
  <QuestionSheet
    {...sheet}
    testID="componentProfileBottomSheetsConfirmExit"
    title="Habilitar interface"
    texts={['Você tem certeza que deseja habilitar a interface Vorna?']}
    buttons={(close) => [
      { label: 'Cancelar', accessibilityLabel: 'Cancelar', onPress: close },
      {
        label: 'Confirmar',
        testID: 'profile-screen-confirm-logout-button',
        accessibilityLabel: 'Confirmar',
        // A button needs an onPress, but handleChange is optional; without it a press does
        // nothing.
        onPress: () => handleChange?.(),
      },
    ]}
  />
);
