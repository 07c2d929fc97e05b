import Pill from 'lucide-react-native/icons/pill';
import { StyleSheet } from 'react-native';
import { theme } from '@/theme';

const { warning } = theme.palette;

/** Marks a generic medicine. */
export const GenericMark = ({ color = warning.light }: { color?: string }) => (
  <Pill size={20} color={color} accessibilityLabel="Genérico" style={styles.mark} />
);

// A long name beside the mark may not make it narrower.
const styles = StyleSheet.create({ mark: { flexShrink: 0 } });
