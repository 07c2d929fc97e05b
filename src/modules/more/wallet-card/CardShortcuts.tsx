import KeyRound from 'lucide-react-native/icons/key-round';
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { Shortcuts } from '@/components/Shortcuts';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface CardShortcutsProps {
  onBlock: () => void;
  onChangePin: () => void;
}

/** What can be done with a card that is in use. */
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

const look = { bgColor: palette.primaryVorna[100] };

const styles = StyleSheet.create({
  row: {
    // From edge to edge: it can be moved aside.
    marginHorizontal: -space.lg,
    paddingTop: space.xl,
    borderTopWidth: border.width.hairline,
    borderTopColor: palette.neutral[200],
  },
});
