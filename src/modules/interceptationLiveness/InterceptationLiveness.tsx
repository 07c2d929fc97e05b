import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button';
import { FocusTrap } from '@/components/FocusTrap';
import { useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { SuccessModal } from './SuccessModal';
import { useInterceptation } from './useInterceptation';

/** Holds a person in front of the home until their face is on record. */
export const InterceptationLiveness = () => {
  const { beneficiary } = useRoute<'interceptationLiveness'>().params ?? {};
  const { validate, isValidating, isRecorded, goHome } = useInterceptation(beneficiary);

  if (isRecorded) return <SuccessModal onGoHome={goHome} />;
  return (
    <FocusTrap style={styles.backdrop}>
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <UserRoundCheck size={72} strokeWidth={1.5} color={palette.primaryBrand[900]} />
          <Text accessibilityRole="header" style={styles.title}>
            Validação de identidade
          </Text>
          <Text style={styles.text}>
            Por segurança, realize a validação facial para continuar usando o Tavelmira Vorna.
          </Text>
          <Button
            label={isValidating ? 'Validando...' : 'Validar'}
            size="lg"
            fullWidth
            disabled={isValidating}
            onPress={validate}
          />
        </ScrollView>
      </View>
    </FocusTrap>
  );
};

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: '90%',
    height: '60%',
    minHeight: 420,
    maxHeight: '90%',
    borderRadius: border.radius.md,
    overflow: 'hidden',
    backgroundColor: palette.terciaryBrand[500],
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: 24,
    gap: 16,
  },
  title: {
    fontFamily: font.family.bold,
    fontSize: 25,
    lineHeight: 32,
    color: palette.primaryBrand[900],
    textAlign: 'center',
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: 20,
    lineHeight: 30,
    color: palette.neutral[950],
    textAlign: 'center',
  },
});
