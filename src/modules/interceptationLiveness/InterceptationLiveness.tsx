/*
 * Asks the person to validate their face, and shows the success page once the match is recorded.
 * The beneficiary comes with the route and goes to useInterceptation, which runs the check, keeps
 * the state and decides when the screen may be left. This component only draws that state and
 * passes the presses back.
 */
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FocusTrap } from '@/components/FocusTrap';
import { VornaText } from '@/components/VornaText';
import { useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { SuccessModal } from './SuccessModal';
import { useInterceptation } from './useInterceptation';

/** Covers the home until the person's face was checked and recorded. */
export const InterceptationLiveness = () => {
  // The screen may be opened without params; the hook then gets undefined and has to cope with it.
  const { beneficiary } = useRoute<'interceptationLiveness'>().params ?? {};
  const { validate, isValidating, isRecorded, goHome } = useInterceptation(beneficiary);

  // Replaces the whole card, so the check can't be started again after a recorded match.
  if (isRecorded) return <SuccessModal onGoHome={goHome} />;
  return (
    <FocusTrap style={styles.backdrop}>
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <UserRoundCheck size={72} strokeWidth={1.5} color={palette.primaryBrand[900]} />
          <VornaText kind="title" centred style={styles.title}>
            Validação de identidade
          </VornaText>
          <VornaText kind="body" centred style={styles.text}>
            Por segurança, realize a validação facial para continuar usando o Tavelmira Vorna.
          </VornaText>
          <Button
            label={isValidating ? 'Validando...' : 'Validar'}
            size="lg"
            fullWidth
            disabled={isValidating}
            style={styles.button}
            onPress={validate}
          />
        </ScrollView>
      </View>
    </FocusTrap>
  );
};

/**
 * Declared below the component that uses it, which works because the component runs only after the
 * file has loaded.
 */
const { palette, border } = theme.v2;

/**
 * The card takes 60% to 90% of the height. Short content is centred because flexGrow stretches it
 * to the card; longer content scrolls.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: '90%',
    // Large letters may need more room.
    minHeight: '60%',
    maxHeight: '90%',
    borderRadius: border.radius.md,
    overflow: 'hidden',
    backgroundColor: palette.terciaryBrand[500],
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 32,
    paddingHorizontal: 24,
    gap: 16,
  },
  button: { marginTop: 16 },
  title: { fontSize: 25, lineHeight: 32, color: palette.primaryBrand[900] },
  text: { fontSize: 20, lineHeight: 30, color: palette.neutral[950] },
});
