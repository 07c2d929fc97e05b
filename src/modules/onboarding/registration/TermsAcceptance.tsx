/*
 * Shows the checkbox for the terms beside a sentence with two links. The state belongs to the
 * parent, so this component only reports presses on the box and opens the text that a link names.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/components/choice';
import { CheckMark } from '@/components/TheCheckbox';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

interface TermsAcceptanceProps {
  /**
   * Has to come back changed after `onToggle`, or the mark stays as it was.
   */
  isAccepted: boolean;
  onToggle: () => void;
}

/** Only a press on the box accepts the terms, because the text beside it contains links. */
export const TermsAcceptance = ({ isAccepted, onToggle }: TermsAcceptanceProps) => {
  const { navigate } = useNavigation();
  // Both links lead to the same screen, and `type` selects the document.
  const open = (type: 'use' | 'privacyPolicy') => navigate('onboarding/terms-vorna-view', { type });

  // The box carries the whole sentence as its accessibility label, because the visible text is a
  // separate element and not part of the checkbox.
  return (
    <View style={styles.row}>
      <ChoiceRow
        role="checkbox"
        testID="register-terms"
        accessibilityLabel="Li e estou de acordo com os Termos de uso e Política de Privacidade."
        checked={isAccepted}
        disabled={false}
        onPress={onToggle}
        control={
          <CheckMark
            checked={isAccepted}
            color={isAccepted ? theme.palette.primary.main : palette.neutral[700]}
            markColor={palette.neutral.white}
          />
        }
      />
      <VornaText kind="secondary" tone="quiet" style={styles.text}>
        Li e estou de acordo com os{' '}
        <VornaText
          kind="label"
          tone="link"
          accessibilityRole="link"
          style={styles.link}
          onPress={() => open('use')}
        >
          Termos de uso
        </VornaText>{' '}
        e{' '}
        <VornaText
          kind="label"
          tone="link"
          accessibilityRole="link"
          style={styles.link}
          onPress={() => open('privacyPolicy')}
        >
          Política de Privacidade
        </VornaText>
        .
      </VornaText>
    </View>
  );
};

/**
 * The newer palette. The colour of the accepted box comes from `theme.palette` instead, so the two
 * must not be mixed up.
 */
const { palette } = theme.v2;

const styles = StyleSheet.create({
  // Aligns the visible box with the fields. Its touch area is wider.
  row: { flexDirection: 'row', alignItems: 'flex-start', marginLeft: -12 },
  // Leaves enough room between the lines to press a link.
  text: { flex: 1, marginLeft: -8, paddingTop: 12, lineHeight: 24 },
  link: { lineHeight: 24, textDecorationLine: 'underline' },
});
