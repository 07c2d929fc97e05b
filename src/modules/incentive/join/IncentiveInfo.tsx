/*
 * Explains the programme and takes the person's consent to join it. Ticking the box only unlocks
 * the button; the consent is recorded when the button is pressed, through `join`. After that the
 * screen opens the benefits with `isIncentiveTermsAccepted` set to true, while declining opens
 * them with false. Joining takes time and people may leave meanwhile, so the outcome is shown by
 * navigating if this screen still has the focus, and by a message if it hasn't.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Button } from '@/components/Button';
import { BannerVornaTivaro } from '@/components/illustrations';
import { Page } from '@/components/Page';
import { TheCheckbox } from '@/components/TheCheckbox';
import { VornaText } from '@/components/VornaText';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';
import { join } from './join';

/** Presents the health incentive and lets people join it. */
export const IncentiveInfo = () => {
  const { navigate, isFocused } = useNavigation();
  // `benefitType` isn't used on this screen. It is only handed back to the benefits after joining,
  // and it may be missing.
  const { benefitType } = useRoute<'incentive/info'>().params ?? {};
  const { addError, addSuccess } = useStatus();
  // Remembers a successful joining for as long as this screen is mounted. A ref is enough because
  // nothing drawn depends on it. Pressing the button again then goes straight on without sending a
  // second consent.
  const hasJoined = useRef(false);
  // The width of the window sets the height of the banner, which keeps the proportion 375 to 320:
  // a window 750 wide gives a banner 640 high.
  const { width } = useWindowDimensions();
  const [isAccepted, accept] = useState(false);

  // The benefits live in another navigator, so the call names that navigator first and then the
  // screen inside it, which receives `params`.
  const openBenefits = (params: {
    benefitType?: string | null;
    isIncentiveTermsAccepted: boolean;
  }) =>
    navigate('home-vorna-benefits', {
      screen: 'vorna-benefits-v2/main',
      params,
    });

  // The hook returns the action and a flag that is true while it runs. The flag makes the main
  // button busy and disables "Agora não". The header and the link to the rules stay usable, which
  // is why the focus has to be checked afterwards.
  const [participate, isJoining] = useExclusive(
    async () => {
      // Only the joining is inside the `try`. An error in the navigation further down is therefore
      // not reported as a failed joining.
      try {
        if (!hasJoined.current) await join();
      } catch (failure) {
        const message = failureText(failure, JOINING_FAILED);
        // Returning here leaves `hasJoined` false and the person on this screen with the box still
        // ticked, so another press tries the whole joining again.
        return addError({ message, isVorna: true });
      }
      // This is set before the focus is checked. Someone who was reading the rules can come back
      // and press the button again: `join` is skipped and the benefits open.
      hasJoined.current = true;
      // The user may be reading the rules meanwhile.
      if (!isFocused()) {
        // Navigating now would pull people away from what they are reading, so they get a message
        // instead.
        return addSuccess({ message: 'Agora você participa do Vorna Tivaro.', isVorna: true });
      }
      // The spread adds `benefitType` only if it has a value. With 'balance-1-4' the parameters
      // hold both keys; with null or undefined they hold just `isIncentiveTermsAccepted`.
      openBenefits({ ...(benefitType && { benefitType }), isIncentiveTermsAccepted: true });
    },
    { lock: 'incentive-joining' },
  );

  // The whole sentence about the rules is one link, not just the underlined word, which gives it a
  // larger touch area and one spoken label. Opening the rules records nothing and doesn't tick the
  // box.
  return (
    <Page
      header={{
        title: 'Vorna Tivaro',
        titleAccessibilityHint: 'Tela de informações de como funciona o incentivo Vorna Tivaro',
      }}
      contentStyle={styles.page}
    >
      <BannerVornaTivaro
        width="100%"
        height={(width * 320) / 375}
        title="Uma mulher fazendo atividade física"
      />
      <View style={styles.content}>
        <VornaText kind="title">Programa de incentivo à saúde e bem-estar</VornaText>
        <VornaText tone="quiet">
          Na compra de determinados medicamentos, você receberá um crédito que poderá ser utilizado
          em academias, estúdios de yoga, massagens ou qualquer outro estabelecimento vinculado à
          saúde e bem-estar.
        </VornaText>
        <VornaText kind="section" style={styles.section}>
          O que mais você precisa saber:
        </VornaText>
        {notes.map(({ Icon, text }) => (
          <View key={text} style={styles.note}>
            <Icon size={24} color={palette.primaryVorna.key} />
            <VornaText kind="secondary" style={styles.noteText}>
              {text}
            </VornaText>
          </View>
        ))}
        <VornaText
          accessibilityRole="link"
          accessibilityLabel="Para fazer parte do programa toque duas vezes para ler o regulamento e depois assinale o campo abaixo para confirmar"
          onPress={() => navigate('incentive', { screen: 'incentive/terms' })}
          style={styles.section}
        >
          Para fazer parte do programa leia o{' '}
          <VornaText tone="link" style={styles.link}>
            regulamento
          </VornaText>{' '}
          e assinale o campo abaixo para confirmar.
        </VornaText>
        <View style={styles.choice}>
          <TheCheckbox
            label="Li e estou de acordo com o regulamento do programa de incentivo à saúde e bem-estar."
            color="primary"
            labelColor={palette.neutral[700]}
            labelFamily={font.family.regular}
            input={{ checked: isAccepted }}
            onChange={({ target }) => accept(target.checked)}
          />
        </View>
        <BusyButton
          label="Quero participar"
          busyLabel="Quero participar"
          size="lg"
          fullWidth
          disabled={!isAccepted}
          isBusy={isJoining}
          onPress={participate}
        />
        <Button
          variant="terciary"
          label="Agora não"
          fullWidth
          disabled={isJoining}
          onPress={() => openBenefits({ isIncentiveTermsAccepted: false })}
        />
      </View>
    </Page>
  );
};

// Also understood by people who have left the screen.
const JOINING_FAILED = 'Não foi possível participar do Vorna Tivaro. Tente novamente.';

/**
 * The text also serves as the React key in the list, so no two notes may have the same text. The
 * 50% is stated in the questions and in the rules, too, and has to agree with them.
 */
const notes = [
  { Icon: HandCoins, text: 'O programa é gratuito' },
  { Icon: BadgePercent, text: 'Receba até 50% do valor gasto com determinados medicamentos' },
  { Icon: Dumbbell, text: 'Os incentivos poderão ser usados em academias, clínicas ou farmácias' },
  {
    Icon: CreditCard,
    text: 'Os incentivos recebidos deverão ser utilizados na função crédito do Vorna',
  },
];

const { palette, font, space, border } = theme.v2;

const styles = StyleSheet.create({
  page: { padding: 0 },
  content: { padding: space.lg, gap: space.md },
  section: { marginTop: space.xs },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral[50],
  },
  noteText: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  // Puts the drawn box in line with the texts, although its touch area is wider.
  choice: { marginLeft: -12 },
});
