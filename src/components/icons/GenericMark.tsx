import Pill from 'lucide-react-native/icons/pill';
import { theme } from '@/theme';

const { warning } = theme.palette;

/** Marks a generic medicine. */
export const GenericMark = ({ color = warning.light }: { color?: string }) => (
  <Pill size={20} color={color} accessibilityLabel="Genérico" />
);
