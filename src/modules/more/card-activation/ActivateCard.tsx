/*
 * Activates a card in two server steps, first the status and then the PIN, once the user has
 * entered the PIN in EditPasswordCard. Success opens a bottom sheet whose button leads home; a
 * failure is told by the handler that matches the step that failed. The card arrives as a prop, so
 * the parent must have found it already.
 */
import { useApolloClient } from '@apollo/client/react';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { useProfileEffects } from '@/flows/account-edits';
import { BottomSheetStatus, type CardPin, EditPasswordCard } from '@/flows/cards';
import type { WalletCard } from '@/records/card';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { changeCardStatus, resetCardPin } from '@/services/wallet';
import { theme } from '@/theme';
import { useCardFailure } from '../card-pin/useCardFailure';
import { activationHeader, TITLE } from './activationHeader';

const { supportSucess } = theme.v2.palette;

const SUCCESS = 'Seu cartão foi ativado com sucesso!';

export const ActivateCard = ({ card }: { card: WalletCard }) => {
  const client = useApolloClient();
  const { goBack, reset, isFocused } = useNavigation();
  const { addSuccess } = useStatus();
  const { getChangePasswordCardValidations } = useProfileEffects();
  const { tellActivationFailure, tellPinFailure } = useCardFailure();
  const [isActivated, setIsActivated] = useState(false);
  usePausedRecording();

  // The lock name contains the card's id and has the same form as in ChangeCardPassword, so both
  // actions on one card use the same lock.
  const [activate, isBusy] = useExclusive(
    async ({ newPassword }: CardPin) => {
      const id = card.id ?? '';
      // Holds the handler for the step in progress. It starts with activation and changes only
      // after changeCardStatus resolves, so a rejected resetCardPin is reported as a PIN failure.
      let tellFailure = tellActivationFailure;
      try {
        await changeCardStatus(client, { newStatus: 'ACTIVE', id });
        tellFailure = tellPinFailure;
        await resetCardPin(newPassword, id);
        // The sheet belongs to this screen, so a user who has moved on during the requests gets
        // the same text through addSuccess instead.
        if (isFocused()) setIsActivated(true);
        else addSuccess({ message: SUCCESS, isVorna: true });
      } catch (failure) {
        tellFailure(failure);
      }
    },
    { lock: `card-${card.id}` },
  );

  // The reset leaves the home as the only route in the stack, so going back cannot return to the
  // activation steps.
  const goHome = () => {
    setIsActivated(false);
    const params = { screen: 'home-vorna-benefits/main' } as const;
    reset({ index: 0, routes: [{ name: 'home-vorna-benefits', params }] });
  };

  return (
    <>
      <EditPasswordCard
        header={activationHeader('senha', goBack)}
        getChangePasswordCardValidations={getChangePasswordCardValidations}
        changePasswordCard={activate}
        isInChangingPasswordProcess={isBusy}
        handleCancel={goBack}
        labelButton="Ativar cartão"
      />
      <BottomSheetStatus
        isVisible={isActivated}
        setIsVisible={setIsActivated}
        handleOnPress={goHome}
        title={TITLE}
        titleAccessibilityLabel={TITLE}
        titleAccessibilityHint="Modal de sucesso de ativação do cartão"
        icon={<CircleCheck size={80} strokeWidth={1.5} color={supportSucess[500]} />}
        iconBackgroundColor={supportSucess[0]}
        message={SUCCESS}
        secondaryMessage="Agora você está pronto para começar suas compras."
        buttonLabel="Voltar para a home"
      />
    </>
  );
};
