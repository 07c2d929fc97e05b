import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { IconTile } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';
import { useFocusEffect } from '@/services/navigation';
import { theme } from '@/theme';
import { useSignInAgain } from './useSignInAgain';

export const TokenExpiredScreen = () => {
  const signInAgain = useSignInAgain();

  useFocusEffect(
    useCallback(() => {
      const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => listener.remove();
    }, []),
  );

  return (
    <OutcomePage
      icon={
        <IconTile size={144} radius={56}>
          <TriangleAlert size={80} color={primaryVorna.key} strokeWidth={1.5} />
        </IconTile>
      }
      title="Sua sessão expirou"
      text="Por segurança, todo acesso ao app tem um tempo máximo de duração."
      buttonLabel="Acessar novamente"
      onPress={signInAgain}
    />
  );
};

const { primaryVorna } = theme.v2.palette;
