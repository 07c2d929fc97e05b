/*
 * Lets the user replace the PIN of one card and shows that card above the fields. EditPasswordCard
 * collects the new PIN and passes it to `changePin`, which makes a single server call. Depending
 * on whether the screen is still in front, success appears in a bottom sheet or as a status
 * message; a failure goes to tellPinFailure.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import { useState } from 'react';
import { useProfileEffects } from '@/flows/account-edits';
import { BottomSheetStatus, type CardPin, EditPasswordCard, MemoizedCard } from '@/flows/cards';
import type { WalletCard } from '@/records/card';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { resetCardPin } from '@/services/wallet';
import { theme } from '@/theme';
import { useCardFailure } from './useCardFailure';

const { supportSucess } = theme.v2.palette;

/**
 * Used for the header and the success sheet alike, so both change together.
 */
const TITLE = 'Alterar senha do cartão';

export const ChangeCardPassword = ({ card }: { card: WalletCard }) => {
  const { goBack, isFocused } = useNavigation();
  const { addSuccess } = useStatus();
  const { getChangePasswordCardValidations } = useProfileEffects();
  const { tellPinFailure } = useCardFailure();
  const [isChanged, setIsChanged] = useState(false);
  usePausedRecording();

  // The issuance type selects the wording. For an EMBOSSED_CARD the picture is labelled "Cartão
  // Físico" and the message speaks of the "cartão físico".
  const isVirtual = card.issuanceType === 'VIRTUAL_CARD';
  const kind = isVirtual ? 'Virtual' : 'Físico';
  const isPhysical = card.issuanceType === 'EMBOSSED_CARD';
  const success = `Nova senha do cartão ${isPhysical ? 'físico' : 'virtual'} foi alterada com sucesso!`;

  // The lock is named after the card, in the same form as in ActivateCard, so changing a PIN and
  // activating the same card share one lock. isBusy is passed to the form to show that a change is
  // running.
  const [changePin, isBusy] = useExclusive(
    async ({ newPassword }: CardPin) => {
      try {
        await resetCardPin(newPassword, card.id ?? '');
        // If the user has left during the request, the sheet would open on a screen out of view,
        // so addSuccess tells the result instead.
        if (isFocused()) setIsChanged(true);
        else addSuccess({ message: success, isVorna: true });
      } catch (failure) {
        tellPinFailure(failure);
      }
    },
    { lock: `card-${card.id}` },
  );
  // Closes the sheet before going back. Only the sheet's button does both; setIsVisible gets the
  // plain setter, which changes the visibility and does not navigate.
  const leave = () => {
    setIsChanged(false);
    goBack();
  };

  return (
    <>
      <EditPasswordCard
        header={{
          title: TITLE,
          titleAccessibilityHint: 'Tela de alterar senha do cartão',
          backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
        }}
        getChangePasswordCardValidations={getChangePasswordCardValidations}
        changePasswordCard={changePin}
        isInChangingPasswordProcess={isBusy}
        handleCancel={goBack}
      >
        <MemoizedCard
          variant="bold"
          disabled
          label={`Cartão ${kind}`}
          lastNumbers={card.maskedPan?.slice(-4)}
          accessibilityLabel={`Cartão Tavelmira Vorna ${kind}`}
          accessibilityHint={`Cartão Tavelmira Vorna ${kind}`}
        />
      </EditPasswordCard>
      <BottomSheetStatus
        isVisible={isChanged}
        setIsVisible={setIsChanged}
        handleOnPress={leave}
        title={TITLE}
        titleAccessibilityLabel={TITLE}
        titleAccessibilityHint={TITLE}
        icon={<KeyRound size={80} strokeWidth={1.5} color={supportSucess[500]} />}
        iconBackgroundColor={supportSucess[0]}
        message={success}
        buttonLabel="Fechar"
      />
    </>
  );
};
