import { StyleSheet, View } from 'react-native';
import { TheCheckbox } from '@/components/TheCheckbox';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface AgreementProps {
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
  /** A press on the text does nothing. */
  onlyBox?: boolean;
}

const TEXT = 'Li e estou de acordo com os Termos de uso e Política de Privacidade.';

/** The box to tick before terms can be accepted. */
export const Agreement = ({ isAgreed, onChange, onlyBox = false }: AgreementProps) => (
  <View style={[styles.choice, onlyBox && styles.row]}>
    <TheCheckbox
      label={onlyBox ? undefined : TEXT}
      accessibilityLabel={TEXT}
      color="primary"
      labelColor={palette.neutral[600]}
      labelFamily={font.family.regular}
      input={{ checked: isAgreed }}
      onChange={({ target }) => onChange(target.checked)}
    />
    {onlyBox && (
      // The box is named by it.
      <VornaText tone="quiet" aria-hidden style={styles.text}>
        {TEXT}
      </VornaText>
    )}
  </View>
);

/** The page's content, whose last line it is, right above the button. */
export const endsWithChoice = { paddingBottom: 0 };

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  // At the end of the page. The drawn box, not its touch area, stands in line with the button.
  choice: { marginTop: 'auto', marginLeft: -12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, marginLeft: -8, paddingVertical: 4 },
});
