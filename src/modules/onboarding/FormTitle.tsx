import { StyleSheet } from 'react-native';
import { VornaText } from '@/components/VornaText';

interface FormTitleProps {
  text: string;
  /** Leaves more of the screen to a long form. */
  isCompact?: boolean;
}

/** The title of the screens that sign in or register. */
export const FormTitle = ({ text, isCompact = false }: FormTitleProps) => (
  <VornaText kind="title" tone="link" style={[styles.title, isCompact && styles.compact]}>
    {text}
  </VornaText>
);

const styles = StyleSheet.create({
  title: { marginTop: 32, marginBottom: 24, marginHorizontal: 24 },
  compact: { marginTop: 16 },
});
