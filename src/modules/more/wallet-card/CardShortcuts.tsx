/*
 * Offers two shortcuts in one row and passes each press to the parent. Nothing is blocked or
 * changed here: on the card's detail screen `onBlock` only opens the confirmation sheet, and
 * `onChangePin` leads to another screen.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { Shortcuts } from '@/components/Shortcuts';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface CardShortcutsProps {
  /**
   * The accessibility hint announces a confirmation dialog, so the handler should open one and not
   * block the card at once.
   */
  onBlock: () => void;
  onChangePin: () => void;
}

/** Buttons to block an active card and to change its PIN. */
export const CardShortcuts = ({ onBlock, onChangePin }: CardShortcutsProps) => (
  <View style={styles.row}>
    <Shortcuts
      data={[
        {
          isActive: true,
          label: 'Bloquear cartão',
          accessibilityHint: 'Irá abrir o modal de confirmação de bloqueio de cartão',
          icon: <Lock size={32} color={palette.primaryVorna.key} />,
          ...look,
          onPress: onBlock,
        },
        {
          isActive: true,
          label: 'Senha',
          accessibilityHint: 'Irá para tela de alterar senha do cartão',
          icon: <KeyRound size={32} color={palette.primaryVorna.key} />,
          ...look,
          onPress: onChangePin,
        },
      ]}
    />
  </View>
);

/**
 * Spread into both shortcuts so that they share one background. It is read during rendering, after
 * the module has been evaluated, so it can stand below the component.
 */
const look = { bgColor: palette.primaryVorna[100] };

const styles = StyleSheet.create({
  row: {
    // Removes the page's margin, so that the row can scroll to both edges of the screen.
    marginHorizontal: -space.lg,
    paddingTop: space.xl,
    borderTopWidth: border.width.hairline,
    borderTopColor: palette.neutral[200],
  },
});
