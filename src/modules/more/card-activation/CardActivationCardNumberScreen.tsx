/*
 * Loads the holder's cards, then compares the typed number with them and sends a matching blocked
 * card on to the PIN step. Until cards have arrived, a skeleton or a retry block takes the place
 * of the form, so `confirm` runs with a list to search.
 */
import { useEffect } from 'react';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { CardVerticalSkeleton } from '@/flows/cards';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { useCardsByAccountHolder } from '@/services/wallet';
import { activationHeader } from './activationHeader';
import { findTypedCard } from './findTypedCard';
import { ValidateCardNumber } from './ValidateCardNumber';

/** Asks for the number that is printed on a physical card, and finds the card to activate. */
export const CardActivationCardNumberScreen = () => {
  const { goBack, navigate } = useNavigation();
  const { addError, addInfoBlue, removeErrors } = useStatus();
  const { dataCards, errorCards, getCardsByHolder } = useCardsByAccountHolder();
  usePausedRecording();
  useEffect(() => {
    getCardsByHolder();
  }, [getCardsByHolder]);

  const confirm = ({ cardNumber }: { cardNumber: string }) => {
    // Clears the errors of an earlier attempt before the new result is told.
    removeErrors();
    // The comparison uses the masked form: 1234567890123456 becomes 123456******3456 and must
    // equal a card's maskedPan.
    const card = findTypedCard(dataCards, cardNumber);
    if (!card) {
      addError({
        message: 'Cartão não encontrando, verifique se o número está correto.',
        isVorna: true,
      });
    } else if (card.status === 'blocked') {
      // The whole card travels in the params, since the next screen goes back at once without one.
      navigate('more', { screen: 'more/card-activation-set-password', params: { card } });
    } else {
      addInfoBlue({ message: 'Este cartão já foi ativado.', isVorna: true });
    }
  };

  const header = activationHeader('número', goBack);
  // errorCards matters only while there are no cards; once a list exists, even an empty one, the
  // form is shown.
  if (!dataCards) {
    return (
      <Page header={header}>
        {errorCards ? (
          <FailedBlock onRetry={getCardsByHolder}>
            Não foi possível carregar seus cartões.
          </FailedBlock>
        ) : (
          <CardVerticalSkeleton />
        )}
      </Page>
    );
  }
  return (
    <ValidateCardNumber
      header={header}
      handleConfirm={confirm}
      handleCancel={goBack}
      labelButton="Próximo"
    />
  );
};
