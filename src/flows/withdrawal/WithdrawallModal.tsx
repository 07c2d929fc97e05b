/*
 * Shows a card with the steps, fees and prices of cash withdrawals, and reports the press on its
 * one button through `onClose`. The overlay is open for as long as it is mounted, so the parent
 * shows and hides it by mounting and unmounting. The texts scroll inside a card whose height is
 * capped by the window, while the button sits outside the scrolling part. The prices are fixed
 * texts, not values from a service.
 */
import Banknote from 'lucide-react-native/icons/banknote';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/Button';
import { Overlay } from '@/components/Overlay';
import { useInsets } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/**
 * Taken out before the styles below, which read them as soon as the module loads.
 */
const { palette, border, space } = theme.v2;

/** Explains how to withdraw the free balance in cash, and what it costs. */
export const WithdrawallModal = ({ onClose }: { onClose: () => void }) => (
  <Overlay open>
    <View style={[styles.card, { maxHeight: useRoom() }]}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.introduction}>
          <Banknote size={56} strokeWidth={1.5} color={palette.primaryVorna.key} />
          <VornaText kind="title" tone="link" centred>
            Mais liberdade para você usar seu saldo livre!
          </VornaText>
          <VornaText centred>
            Agora você pode realizar saques nacionais e internacionais com o saldo desta carteira!
          </VornaText>
        </View>
        <Section title="Como sacar seu saldo?">
          <VornaText tone="quiet">
            Você poderá fazer saques do saldo da carteira saldo livre com seu cartão físico nos
            terminais dos caixas eletrônicos Banco24Horas.
          </VornaText>
        </Section>
        <Section title="Fique atento:">
          <VornaText tone="quiet">{FEES}</VornaText>
        </Section>
        <Section title="Valores:">
          <Price label="Saques" value="R$ 10,00" />
          <Price label="IOF" value="4,38%" />
        </Section>
      </ScrollView>
      <Button label="Entendi" size="lg" fullWidth onPress={onClose} />
    </View>
  </Overlay>
);

/** The greatest height of the card. On small phones its text scrolls, and the button stays visible. */
function useRoom() {
  // Follows the window, so a rotation gives the card a new limit.
  const { height } = useWindowDimensions();
  const { top, bottom } = useInsets();
  // Keeps one `space.lg` free above the card and one below, besides the insets. With a height of
  // 800, insets of 40 and 20 and a space of 24, the limit is 800 - 40 - 20 - 48 = 692.
  return height - top - bottom - 2 * space.lg;
}

/** The two blanks in this text are intended: it is the same everywhere. */
const FEES =
  'Todos os saques (nacionais e internacionais) estão sujeitos a cobrança de  taxas e IOF, conforme a legislação.';

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View style={styles.section}>
    <VornaText kind="section">{title}</VornaText>
    {children}
  </View>
);

/**
 * The value is a finished text: currency and percent signs come from the caller.
 */
const Price = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.price}>
    <VornaText tone="quiet">{label}</VornaText>
    <VornaText kind="strong">{value}</VornaText>
  </View>
);

/**
 * The card takes 90% of its parent up to 480: a parent of 400 gives 360, and one of 600 gives 480
 * instead of 540. `flexGrow: 0` stops the scroll view from stretching, so the card stays as low as
 * a short text allows.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: space.lg,
    gap: space.lg,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral.white,
  },
  scroll: { flexGrow: 0 },
  content: { gap: space.lg },
  introduction: { alignItems: 'center', gap: space.xs },
  section: { gap: space.xs },
  price: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
});
