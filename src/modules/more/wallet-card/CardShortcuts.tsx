import KeyRound from 'lucide-react-native/icons/key-round';
import Lock from 'lucide-react-native/icons/lock';
import { Shortcuts } from '@/components/Shortcuts';
import { theme } from '@/theme';

const { palette } = theme.v2;

interface CardShortcutsProps {
  onBlock: () => void;
  onChangePin: () => void;
}

/** What can be done with a card that is in use. */
export const CardShortcuts = ({ onBlock, onChangePin }: CardShortcutsProps) => (
  <Shortcuts
    data={[
      {
        isActive: true,
        label: 'Bloquear cartão',
        accessibilityHint: 'Irá abrir o modal de confirmação de bloqueio de cartão',
        icon: <Lock size={28} color={palette.primaryVorna.key} />,
        ...look,
        onPress: onBlock,
      },
      {
        isActive: true,
        label: 'Senha',
        accessibilityHint: 'Irá para tela de alterar senha do cartão',
        icon: <KeyRound size={28} color={palette.primaryVorna.key} />,
        ...look,
        onPress: onChangePin,
      },
    ]}
  />
);

const look = { size: 64, bgColor: palette.primaryVorna[100] };
