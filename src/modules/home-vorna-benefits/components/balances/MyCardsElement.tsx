/*
 * Draws a button for the person's cards, with an icon on each side of its label. It knows no
 * route: the parent passes the function that navigates.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CreditCard from 'lucide-react-native/icons/credit-card';
import { Pressable, StyleSheet } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, font, space } = theme.v2;

export const MyCardsElement = ({ navigateToCards }: { navigateToCards: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Meus cartões"
    accessibilityHint="Irá para a tela de meus cartões"
    onPress={navigateToCards}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <CreditCard size={24} color={palette.neutral.white} />
    <VornaText tone="inverse" style={styles.label}>
      Meus cartões
    </VornaText>
    <ChevronRight size={24} color={palette.neutral.white} />
  </Pressable>
);

/**
 * The label takes all free width and so pushes the arrow to the right edge. The height is a
 * minimum, which lets the button grow with larger text.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 56,
    paddingHorizontal: space.md,
    borderRadius: border.radius.md,
    backgroundColor: palette.primaryVorna.key,
  },
  label: { flex: 1, fontFamily: font.family.medium },
  pressed: { opacity: 0.72 },
});
