import Keyboard from 'lucide-react-native/icons/keyboard';
import X from 'lucide-react-native/icons/x';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { BarCodeReader } from './BarCodeReader';
import { useBarCodeSearch } from './useBarCodeSearch';

/** Reads the bar code on a box, in the new interface. */
export const BarCodeSearchVornaScreen = () => {
  const { navigate } = useNavigation();
  const { isReady, handlerEanTerm, close } = useBarCodeSearch('medications/search-vorna');
  if (!isReady) {
    return (
      <SafeArea>
        <ActivityIndicator
          accessibilityLabel="Carregando"
          color={palette.primaryVorna.key}
          style={styles.loading}
        />
      </SafeArea>
    );
  }
  return (
    <BarCodeReader handlerEanTerm={handlerEanTerm}>
      <SafeArea>
        <View style={styles.top}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Fechar"
            onPress={close}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <X size={24} color={palette.neutral.white} />
          </Pressable>
          <VornaText kind="section" tone="inverse" centred style={styles.title}>
            Escaneie o código de barras
          </VornaText>
        </View>
        <View style={styles.middle}>
          <View style={styles.frame} />
        </View>
        <SafeAreaBottom minBottom={space.lg} style={styles.bottom}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Preencher manualmente. Irá para a tela de informar o código."
            onPress={() => navigate('medications/write-bar-code-vorna')}
            style={({ pressed }) => [styles.type, pressed && styles.pressed]}
          >
            <Keyboard size={24} color={palette.neutral[900]} />
            <VornaText kind="action" style={styles.typeText}>
              Preencher manualmente
            </VornaText>
          </Pressable>
        </SafeAreaBottom>
      </SafeArea>
    </BarCodeReader>
  );
};

const { palette, border, space } = theme.v2;

// What the camera sees may be as white as the texts.
const shade = 'rgba(0, 0, 0, 0.5)';

const styles = StyleSheet.create({
  loading: { marginTop: space.xxl },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.xs,
    paddingVertical: space.xs,
    backgroundColor: shade,
  },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
  // As far from the right edge as the cross is wide.
  title: { flex: 1, marginRight: 48 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  frame: {
    width: '80%',
    maxWidth: 400,
    height: 160,
    borderRadius: border.radius.md,
    borderWidth: border.width.thin,
    borderColor: palette.neutral.white,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  bottom: { paddingTop: space.md, paddingHorizontal: space.lg, backgroundColor: shade },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    minHeight: 48,
    paddingHorizontal: space.md,
    borderRadius: border.radius.xs,
    backgroundColor: palette.neutral.white,
  },
  typeText: { flexShrink: 1 },
});
