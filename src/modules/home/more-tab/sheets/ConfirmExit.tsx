/*
 * Asks the user to confirm signing out. Staying connected comes first, so SheetBody gives it the
 * filled button and leaving the outlined one. Leaving only calls handleLogout; it does not hide
 * the sheet.
 */
import { QuestionSheet, type SheetProps } from './QuestionSheet';

interface ConfirmExitProps extends SheetProps {
  handleLogout: () => void;
}

export const ConfirmExit = ({ handleLogout, ...sheet }: ConfirmExitProps) => (
  <QuestionSheet
    {...sheet}
    testID="componentProfileBottomSheetsConfirmExit"
    title="Já vai embora?"
    texts={['Tem certeza que quer sair?']}
    buttons={(close) => [
      {
        label: 'CONTINUAR CONECTADO',
        accessibilityLabel: 'Continuar conectado',
        onPress: close,
      },
      {
        label: 'SAIR',
        testID: 'profile-screen-confirm-logout-button',
        accessibilityLabel: 'Sair',
        onPress: handleLogout,
      },
    ]}
  />
);
