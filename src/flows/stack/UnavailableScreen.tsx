import { useNavigation } from '@react-navigation/native';
import Hourglass from 'lucide-react-native/icons/hourglass';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/Button';
import { MODULE, ONBOARDING_SCREEN } from '@/modules/routes';
import { theme } from '@/theme';

const { font, palette } = theme.v2;

/** Stands where a function of the app is not offered yet, and leads back. */
export const UnavailableScreen = () => {
  const navigation = useNavigation();
  const leave = () =>
    navigation.canGoBack()
      ? navigation.goBack()
      : navigation.navigate(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.WELCOME });

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.message}>
        <View style={styles.badge}>
          <Hourglass size={40} color={palette.primaryVorna.key} strokeWidth={1.5} />
        </View>
        <Text style={styles.title} accessibilityRole="header">
          Em breve por aqui
        </Text>
        <Text style={styles.text}>Esta função ainda não está disponível no aplicativo.</Text>
      </View>
      <Button label="Voltar" size="lg" fullWidth onPress={leave} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24, backgroundColor: palette.neutral.white },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  badge: {
    width: 96,
    height: 96,
    borderRadius: 48,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryVorna[50],
  },
  title: {
    fontFamily: font.family.ubuntu.bold,
    fontSize: font.size.title3,
    color: palette.neutral[950],
    textAlign: 'center',
  },
  text: {
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[700],
    textAlign: 'center',
  },
});
