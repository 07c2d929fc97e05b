/*
 * Renders a fixed warning card with an icon and two lines of text, and gives LiveMessage both
 * lines as one spoken sentence. The number of attempts is part of the text and not a property, so
 * the parent has to show the card only while two attempts are left. A change of wording has to be
 * made in the spoken sentence, the visible texts and their labels.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, Text, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { theme } from '@/theme';

/** Tells how many attempts are left after the first wrong password. */
export const NewCardLogin = () => (
  <LiveMessage spoken="Credenciais inválidas. Você tem mais duas tentativas" style={styles.card}>
    <CircleX size={28} color={palette.supportDanger[500]} />
    <View style={styles.texts}>
      <Text accessibilityLabel="Credenciais inválidas" style={styles.title}>
        Credenciais inválidas
      </Text>
      <Text accessibilityLabel="Você tem mais duas tentativas" style={styles.text}>
        Você tem mais duas tentativas
      </Text>
    </View>
  </LiveMessage>
);

const { palette, font, border } = theme.v2;

const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 4,
    padding: 16,
    borderRadius: border.radius.sm,
    backgroundColor: palette.supportDanger[0],
  },
  texts: { flexShrink: 1 },
  title: {
    fontFamily: font.family.medium,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[950],
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.bodySm,
    lineHeight: 20,
    color: palette.neutral[700],
  },
});
