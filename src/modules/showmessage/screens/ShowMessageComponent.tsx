import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { useAppState } from '@/services/beneficiary';
import { theme } from '@/theme';

const { border, font, palette } = theme.v2;

/** The message that a feature left in the app state, which is forgotten on leaving. */
export const ShowMessageComponent = () => {
  const { messageErro, setErro } = useAppState();
  const [ref, focus] = useAccessibilityFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: on opening and on leaving.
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
        <Text style={styles.text}>
          <Text style={styles.bold}>ERRO.</Text> {messageErro}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24, backgroundColor: theme.palette.background.greyLight },
  box: { padding: 16, borderRadius: border.radius.xs, backgroundColor: palette.supportDanger[600] },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral.white,
    textAlign: 'center',
  },
  bold: { fontFamily: font.family.bold },
});
