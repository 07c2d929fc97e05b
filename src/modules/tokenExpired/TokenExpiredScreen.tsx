import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useCallback } from 'react';
import { BackHandler, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/Button';
import { SafeArea } from '@/components/Screen';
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
    <View style={styles.screen}>
      <SafeArea>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.circle}>
            <TriangleAlert size={80} color={palette.primaryVorna.key} strokeWidth={1.5} />
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            Sua sessão expirou
          </Text>
          <Text style={styles.text}>
            Por segurança, todo acesso ao app tem um tempo máximo de duração.
          </Text>
          <Button label="Acessar novamente" size="lg" onPress={signInAgain} style={styles.button} />
        </ScrollView>
      </SafeArea>
    </View>
  );
};

const { palette, font } = theme.v2;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.white },
  content: { alignItems: 'center', paddingTop: 130, paddingBottom: 24 },
  circle: {
    width: 144,
    height: 144,
    borderRadius: 56,
    padding: 32,
    backgroundColor: palette.primaryVorna[950],
  },
  title: {
    marginVertical: 20,
    fontFamily: font.family.ubuntu.bold,
    fontSize: 22,
    color: palette.neutral[900],
  },
  text: {
    maxWidth: '80%',
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 30,
    textAlign: 'center',
    color: palette.neutral[700],
  },
  button: { width: '85%', marginTop: 40 },
});
