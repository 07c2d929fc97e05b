import { StyleSheet, View } from 'react-native';
import { TheCheckbox } from '@/components/TheCheckbox';
import { theme } from '@/theme';

interface AgreementProps {
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
}

/** The box to tick before terms can be accepted; the whole row ticks it. */
export const Agreement = ({ isAgreed, onChange }: AgreementProps) => (
  <View style={styles.choice}>
    <TheCheckbox
      label="Li e estou de acordo com os Termos de uso e Política de Privacidade."
      color="primary"
      labelColor={palette.neutral[700]}
      labelFamily={font.family.regular}
      input={{ checked: isAgreed }}
      onChange={({ target }) => onChange(target.checked)}
    />
  </View>
);

/** The page's content, whose last line it is, right above the button. */
export const endsWithChoice = { paddingBottom: 0 };

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  // At the end of the page. The drawn box, not its touch area, stands in line with the button.
  choice: { marginTop: 'auto', marginLeft: -12 },
});
