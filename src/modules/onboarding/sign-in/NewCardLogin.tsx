/*
 * Draws a fixed card with an icon and two lines of text, and gives `LiveMessage` both lines as one
 * spoken sentence. The number of attempts is part of the text, so the card is right only after the
 * first refusal; `LoginForm` shows it when `attempt` is '1'.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/** Tells after the first wrong password how many attempts are left. */
export const NewCardLogin = () => (
  <LiveMessage spoken="Credenciais inválidas. Você tem mais duas tentativas" style={styles.card}>
    <CircleX size={28} color="#F04438" />
    <View style={styles.texts}>
      <VornaText kind="action" accessibilityLabel="Credenciais inválidas">
        Credenciais inválidas
      </VornaText>
      <VornaText kind="secondary" tone="quiet" accessibilityLabel="Você tem mais duas tentativas">
        Você tem mais duas tentativas
      </VornaText>
    </View>
  </LiveMessage>
);

const { border } = theme.v2;

/**
 * `flexShrink` lets long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 4,
    padding: 16,
    borderRadius: border.radius.sm,
    backgroundColor: '#FEECEB',
  },
  texts: { flexShrink: 1 },
});
