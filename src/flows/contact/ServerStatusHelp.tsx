import Settings from 'lucide-react-native/icons/settings';
import { MODULE, ONBOARDING_SCREEN, PROFILE_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';
import { ContactEntry } from './ContactEntry';

export interface ServerStatusHelpProps {
  /** Nobody is signed in yet. */
  fromLogin?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Leads to the test of the connection. */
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
          ? navigate(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.SERVER_STATUS })
          : navigate(MODULE.PROFILE, { screen: PROFILE_SCREEN.SERVER_STATUS })
      }
    />
  );
};
