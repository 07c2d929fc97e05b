/*
 * Shows an error message with a card icon and a button that calls `onRetry`. It loads nothing
 * itself, so the parent has to start the new attempt and take this block away when a card arrives.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, space, font } = theme.v2;

/**
 * Has no full stop of its own, because the spoken message joins it to `TEXT` with ". " in between.
 */
const TITLE = 'Ocorreu um erro no carregamento do cartão';
const TEXT = 'Não foi possível carregar as informações de seu cartão. Por favor, tente novamente.';

/** Shown in place of a card that could not be loaded. */
export const CardFailure = ({ onRetry }: { onRetry: () => void }) => (
  <LiveMessage spoken={`${TITLE}. ${TEXT}`} style={styles.message}>
    <IconTile
      size={96}
      color={palette.neutral[100]}
      accessibilityLabel="Ícone de cartão com exclamação."
    >
      <CreditCard size={48} color={palette.neutral[700]} />
      <View style={styles.badge}>
        <Text style={styles.mark}>!</Text>
      </View>
    </IconTile>
    <VornaText kind="title" centred>
      {TITLE}
    </VornaText>
    <VornaText tone="quiet" centred>
      {TEXT}
    </VornaText>
    <Button label="Carregar novamente" variant="secondary" onPress={onRetry} />
  </LiveMessage>
);

/**
 * The badge is lifted out of the layout and placed over the card icon. A radius of 12 on a side of
 * 24 makes it a circle. Its border has the same colour as the tile, `neutral[100]`, which looks
 * like a gap between badge and icon, so the two colours belong together.
 */
const styles = StyleSheet.create({
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.md },
  badge: {
    position: 'absolute',
    right: 16,
    top: 20,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: palette.neutral[100],
    backgroundColor: palette.supportDanger[500],
  },
  mark: {
    fontFamily: font.family.bold,
    fontSize: 14,
    lineHeight: 18,
    color: palette.neutral.white,
  },
});
