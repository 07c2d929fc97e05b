import { StyleSheet, View } from 'react-native';
import { TheCheckbox } from '@/components/TheCheckbox';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface AgreementProps {
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
  /** Only the box itself can be pressed, not its text. */
  onlyBox?: boolean;
}

const TEXT = 'Li e estou de acordo com os Termos de uso e Política de Privacidade.';

/** The check box that has to be ticked before terms can be accepted. */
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
      // Hidden from screen readers, because the box has this text as its name.
      <VornaText tone="quiet" aria-hidden style={styles.text}>
        {TEXT}
      </VornaText>
    )}
  </View>
);

/** Style for the content of a page that ends with the check box, right above the button. */
export const endsWithChoice = { paddingBottom: 0 };

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  // At the end of the page. The margin puts the box itself, not its touch area, in line with the button.
  choice: { marginTop: 'auto', marginLeft: -12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, marginLeft: -8, paddingVertical: 4 },
});
