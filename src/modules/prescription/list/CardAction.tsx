/*
 * Draws an outlined card with an icon, a fixed message and a button; the parent decides when it
 * shows and what a press does.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/** Reminds the user of pictures that were not sent yet, with a button to send them. */
export const CardAction = ({ onPress }: { onPress: () => void }) => (
  <Surface outlined style={styles.card}>
    <Info size={24} color={palette.primaryVorna.key} />
    <VornaText kind="secondary" style={styles.message}>
      Você tem receitas que ainda não foram enviadas...
    </VornaText>
    <Button variant="terciary" label="Continuar" onPress={onPress} style={styles.button} />
  </Surface>
);

/**
 * The message starts from a width of 140 and grows into what is free. Where the button no longer
 * fits beside it, it wraps, and the automatic left margin keeps it at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: space.md,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.sm,
  },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  button: { marginLeft: 'auto', paddingHorizontal: space.xs },
});
