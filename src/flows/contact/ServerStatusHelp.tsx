import Settings from 'lucide-react-native/icons/settings';
import { useNavigation } from '@/services/navigation';
import { ContactEntry } from './ContactEntry';

export interface ServerStatusHelpProps {
  /** Whether the page was opened before the sign-in. */
  fromLogin?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A row that opens the test of the connection. */
export const ServerStatusHelp = ({ fromLogin, ...spoken }: ServerStatusHelpProps) => {
  const { navigate } = useNavigation();
  return (
    <ContactEntry
      {...spoken}
      leftIcon={Settings}
      label="Verificar conexão"
      description="Diagnóstico do aparelho"
      rightLabel="Verificar"
      onPressItem={() =>
        fromLogin
          ? navigate('onboarding', { screen: 'onboarding/server-status' })
          : navigate('profile', { screen: 'profile/server-status' })
      }
    />
  );
};
