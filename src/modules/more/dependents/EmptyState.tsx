/*
 * Fills the place of an empty list with an icon, a title and the advice to contact support. It
 * takes no props and holds no state; the list screen decides when it appears.
 */
import UsersRound from 'lucide-react-native/icons/users-round';
import { StyleSheet, View } from 'react-native';
import { IconTile } from '@/components/icons';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const TITLE = 'Nenhum dependente foi encontrado';

/** Shown if no dependent has a card. */
export const EmptyState = () => (
  <View style={styles.block}>
    <IconTile accessibilityLabel="Ícone de cartão">
      <UsersRound size={64} strokeWidth={1.5} color={palette.primaryVorna.key} />
    </IconTile>
    <VornaText kind="title" centred accessibilityLabel={TITLE} accessibilityHint={TITLE}>
      {TITLE}
    </VornaText>
    <VornaText tone="quiet" centred>
      Caso não esteja aparecendo seu dependente entre em contato com nosso atendimento.
    </VornaText>
  </View>
);

const { palette, space } = theme.v2;

/**
 * `flexGrow` lets the block take the free height its parent offers, so that the content sits in
 * the middle.
 */
const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.md },
});
