import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { VornaText } from '@/components/VornaText';
import { useAppState } from '@/services/app-state';
import { theme } from '@/theme';

const { border, palette } = theme.v2;

/** Shows the message in the app state. The message is deleted when the person leaves the screen. */
export const ShowMessageComponent = () => {
  const { messageErro, setErro } = useAppState();
  const [ref, focus] = useAccessibilityFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the screen opens and closes
  useEffect(() => {
    focus();
    return () => setErro('');
  }, []);

  return (
    <View
      ref={ref}
      style={styles.screen}
      accessible
      accessibilityLabel={`Mensagem de Erro. ${messageErro}`}
    >
      <View style={styles.box}>
        <VornaText tone="inverse" centred>
          <VornaText kind="strong" tone="inverse">
            ERRO.
          </VornaText>{' '}
          {messageErro}
        </VornaText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24, backgroundColor: theme.palette.background.greyLight },
  box: { padding: 16, borderRadius: border.radius.xs, backgroundColor: palette.supportDanger[600] },
});
