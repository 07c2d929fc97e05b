/*
 * Shows the message that asks for an update and a single button that leads to the store. The
 * store's address comes from remote config at the moment of the press, under a key chosen by
 * platform. ForceUpdate puts this screen in the place of the app's own content and never takes it
 * away again, so there is no button to close it.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { lateIllustration } from '@/components/illustrations';
import { VornaText } from '@/components/VornaText';
import { deviceInfo } from '@/platform/device-info';
import { linking } from '@/platform/linking';
import { FirebaseApp } from '@/services/firebase';
import { theme } from '@/theme';

const { palette } = theme.v2;

/**
 * The drawing is fetched by its own import() and picked by its export name. The pair holds the
 * same width and height that the screen passes below.
 */
const UpdateIllustration = lateIllustration(
  [145, 144],
  () => import('@/components/illustrations/UpdateIllustration'),
  'UpdateIllustration',
);

/**
 * Brings its own SafeAreaProvider, because one among the replaced children would be gone with
 * them.
 */
export const UpdateScreen = () => (
  <SafeAreaProvider>
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <UpdateIllustration width={145} height={144} />
      <VornaText kind="title" centred style={styles.title}>
        Nova versão disponivel
      </VornaText>
      <VornaText tone="quiet" centred style={styles.paragraph}>
        Para garantir a melhor experiência é necessário atualizar para a versão mais recente do
        nosso aplicativo.
      </VornaText>
      <VornaText tone="quiet" centred style={styles.paragraph}>
        A nova versão inclui melhorias de desempenho, correções de bugs e recursos aprimorados.
      </VornaText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Atualizar"
        onPress={handleGotoStore}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <VornaText kind="strong" tone="inverse">
          Atualizar
        </VornaText>
      </Pressable>
    </ScrollView>
  </SafeAreaProvider>
);

function handleGotoStore() {
  // Any platform other than ios gets the Google Play key.
  const key = deviceInfo.platform === 'ios' ? 'ios_app_store' : 'android_google_play_store';
  const address = FirebaseApp.getRemoteConfig(key);
  // If there is no address or it can't be opened, the screen stays as it is.
  if (address) linking.open(address);
}

/**
 * flexGrow lets the content fill the screen, so that it can be centred, and still grow and scroll
 * when large text needs more room.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginHorizontal: '5%',
    paddingVertical: 48,
  },
  title: { width: '70%' },
  paragraph: { paddingHorizontal: 24 },
  button: {
    minWidth: 124,
    minHeight: 52,
    paddingHorizontal: 16,
    marginTop: 32,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryVorna.key,
  },
  pressed: { backgroundColor: palette.primaryVorna[800] },
});
