/*
 * Offers a button for a physical and for a virtual card that still wait for activation. A tap
 * stores the choice, which opens the password sheet; its confirmation runs `goOn`, which navigates
 * by that choice. The cards are loaded again whenever the screen gains focus, so a card activated
 * elsewhere drops out, and the screen leaves by itself when none remain.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconTile } from '@/components/icons';
import { FailedBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { CardSkeleton } from '@/components/Skeleton';
import { VornaText } from '@/components/VornaText';
import { BottomSheetPasswordValidation } from '@/flows/password-check';
import type { WalletCard } from '@/records/card';
import { useFocusEffect, useIsFocused, useNavigation } from '@/services/navigation';
import { useCardsByAccountHolder } from '@/services/wallet';
import { theme } from '@/theme';
import { activationHeader, TITLE } from './activationHeader';
import { ButtonWithArrow } from './ButtonWithArrow';

const { palette, space } = theme.v2;

const QUESTION = 'Quer começar a usar seus benefícios Vorna?';
const INVITATION = 'Ative agora os cartões que estão disponíveis para você!';

/** Asks the user which of the inactive cards to activate. */
export const CardActivationOnboardingScreen = () => {
  const { goBack, navigate } = useNavigation();
  const { dataCards, dataCardsToActivate, errorCards, getCardsByHolder } =
    useCardsByAccountHolder();
  // Also controls the password sheet, which is mounted only while a choice is set. A virtual
  // choice carries its card, whereas a physical one is identified later by its typed number.
  const [choice, choose] = useState<'physical' | { virtual: WalletCard }>();
  // useCallback keeps the callback the same between renders; without it, each render while focused
  // would start another load.
  useFocusEffect(
    useCallback(() => {
      getCardsByHolder();
    }, [getCardsByHolder]),
  );
  useLeaveOnceDone(dataCardsToActivate?.length);

  // Returns the first waiting card of the given type. It gives undefined while nothing is loaded,
  // so the matching button stays hidden.
  const waiting = (issuanceType: string) =>
    dataCardsToActivate?.find((card) => card.issuanceType === issuanceType);
  const virtual = waiting('VIRTUAL_CARD');

  // Runs when the password sheet is confirmed. The physical path asks for the card number first,
  // while the virtual one goes straight to the card's details.
  const goOn = () => {
    if (choice === 'physical') navigate('more', { screen: 'more/card-activation-number' });
    else if (choice) {
      const params = { card: choice.virtual };
      navigate('more', { screen: 'more/card-details-vorna', params });
    }
    // Unmounts the sheet, so it is not open when the user returns to this screen.
    choose(undefined);
  };

  return (
    <Page header={activationHeader('senha', goBack)} contentStyle={styles.content}>
      <IconTile size={144} color={palette.neutral[50]} accessibilityLabel="Ícone de cartão">
        <CreditCard size={80} strokeWidth={1.5} color={palette.primaryVorna.key} />
      </IconTile>
      <View style={styles.texts}>
        <VornaText
          kind="title"
          tone="link"
          centred
          accessibilityLabel={QUESTION}
          accessibilityHint={QUESTION}
        >
          {QUESTION}
        </VornaText>
        <VornaText
          tone="quiet"
          centred
          accessibilityLabel={INVITATION}
          accessibilityHint={INVITATION}
        >
          {INVITATION}
        </VornaText>
      </View>
      <View style={styles.choices}>
        {!dataCards &&
          (errorCards ? (
            <FailedBlock onRetry={getCardsByHolder}>
              Não foi possível carregar seus cartões.
            </FailedBlock>
          ) : (
            <CardSkeleton height={96} />
          ))}
        {waiting('EMBOSSED_CARD') && (
          <ButtonWithArrow
            primaryText="Cartão físico"
            secondaryText="Tenha o cartão físico em mãos para iniciar a ativação."
            handleOnPress={() => choose('physical')}
          />
        )}
        {virtual && (
          <ButtonWithArrow
            primaryText="Cartão virtual"
            secondaryText="Ative seu cartão virtual e adicione nas principais carteiras digitais do mercado."
            handleOnPress={() => choose({ virtual })}
          />
        )}
      </View>
      {choice && (
        <BottomSheetPasswordValidation
          isVisible
          setIsVisible={() => choose(undefined)}
          title={TITLE}
          titleAccessibilityLabel={TITLE}
          handleOnPressConfirm={goOn}
          handleOnPressCancel={() => choose(undefined)}
        />
      )}
    </Page>
  );
};

/** Goes back when the last inactive card has been activated on another screen. */
function useLeaveOnceDone(waiting: number | undefined) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  // Remembers that at least one card was waiting. A ref keeps this across renders without causing
  // one.
  const hadChoice = useRef(false);
  // With counts of undefined, 1 and then 0, the 1 sets the flag and the 0 leads back. A first
  // count of 0 does not, so a user without waiting cards can stay. The focus check keeps goBack
  // from acting while another screen is in front; isFocused is a dependency, so the check is
  // repeated on return.
  useEffect(() => {
    if (waiting) hadChoice.current = true;
    else if (waiting === 0 && hadChoice.current && isFocused) goBack();
  }, [waiting, isFocused, goBack]);
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.lg },
  texts: { gap: space.xs },
  choices: { width: '100%', gap: space.md },
});
