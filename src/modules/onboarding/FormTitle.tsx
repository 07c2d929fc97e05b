import { StyleSheet } from 'react-native';
import { VornaText } from '@/components/VornaText';

interface FormTitleProps {
  text: string;
  /** Makes the title smaller, so that a long form gets more of the screen. */
  isCompact?: boolean;
}

/** The title of the screens for signing in and registering. */
export const FormTitle = ({ text, isCompact = false }: FormTitleProps) => (
  <VornaText kind="title" tone="link" style={[styles.title, isCompact && styles.compact]}>
    {text}
  </VornaText>
);

const styles = StyleSheet.create({
  title: { marginTop: 32, marginBottom: 24, marginHorizontal: 24 },
  compact: { marginTop: 16 },
});
