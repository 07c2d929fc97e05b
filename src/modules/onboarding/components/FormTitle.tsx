import { StyleSheet, Text } from 'react-native';
import { theme } from '@/theme';

interface FormTitleProps {
  text: string;
  /** Leaves more of the screen to a long form. */
  isCompact?: boolean;
}

/** The title of the screens that sign in or register. */
export const FormTitle = ({ text, isCompact = false }: FormTitleProps) => (
  <Text accessibilityRole="header" style={[styles.title, isCompact && styles.compact]}>
    {text}
  </Text>
);

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  title: {
    marginTop: 32,
    marginBottom: 24,
    marginHorizontal: 24,
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    lineHeight: 28,
    color: palette.primaryVorna.key,
  },
  compact: { marginTop: 8 },
});
