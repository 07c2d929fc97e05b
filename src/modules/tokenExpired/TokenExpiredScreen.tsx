/*
 * Tells the person that the session has expired and offers one way on, the button that signs in
 * again. While the screen has the focus, Android's back button is blocked, so it can't lead back
 * to screens that need the session.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useCallback } from 'react';
import { BackHandler, StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useFocusEffect } from '@/services/navigation';
import { theme } from '@/theme';
import { useSignInAgain } from './useSignInAgain';

export const TokenExpiredScreen = () => {
  const signInAgain = useSignInAgain();

  // The listener is tied to the focus and not to mounting, so that it doesn't block the back
  // button for a screen opened above this one. The stable callback keeps it from being registered
  // anew at each render.
  useFocusEffect(
    useCallback(() => {
      // Returning true marks the press as handled, which stops the navigator and the default exit
      // from acting on it.
      const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => listener.remove();
    }, []),
  );

  return (
    <Page contentStyle={styles.content}>
      <IconTile size={144} radius={56} color={primaryVorna[950]}>
        <TriangleAlert size={80} color={primaryVorna.key} strokeWidth={1.5} />
      </IconTile>
      <VornaText kind="title" centred style={styles.title}>
        Sua sessão expirou
      </VornaText>
      <VornaText tone="quiet" centred style={styles.text}>
        Por segurança, todo acesso ao app tem um tempo máximo de duração.
      </VornaText>
      <Button label="Acessar novamente" size="lg" onPress={signInAgain} style={styles.button} />
    </Page>
  );
};

const { primaryVorna } = theme.v2.palette;

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 0, paddingTop: 130, paddingBottom: 24 },
  title: { marginVertical: 20 },
  text: { maxWidth: '80%', lineHeight: 30 },
  button: { width: '85%', marginTop: 40 },
});
