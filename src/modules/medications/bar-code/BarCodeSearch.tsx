import CirclePlus from 'lucide-react-native/icons/circle-plus';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { Loading } from '@/components/Loading';
import { SafeArea } from '@/components/Screen';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { BarCodeReader } from './BarCodeReader';
import { useBarCodeSearch } from './useBarCodeSearch';

/** Reads the bar code on a box, in the old interface. */
export const BarCodeSearch = () => {
  const { navigate } = useNavigation();
  const { isReady, handlerEanTerm, close } = useBarCodeSearch('medications/search');
  if (!isReady) {
    return (
      <SafeArea>
        <View style={styles.loading}>
          <Loading />
        </View>
      </SafeArea>
    );
  }
  return (
    <BarCodeReader handlerEanTerm={handlerEanTerm}>
      <View style={styles.shade}>
        <SafeArea>
          <View style={styles.content}>
            <View style={styles.close}>
              <IconButton accessibilityLabel="Fechar" onPress={close}>
                <X size={28} color="#FFF" />
              </IconButton>
            </View>
            <TheText variant="body1" color="white" align="center">
              Escaneie o código de barras
            </TheText>
            <View style={styles.bar} />
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Preencher manualmente. Irá para a tela de informar o código."
              onPress={() => navigate('medications/writeBarCode')}
              style={({ pressed }) => [styles.type, pressed && styles.pressed]}
            >
              <CirclePlus size={32} color="#FFF" />
              <TheText variant="body1" color="white" align="center">
                Preencher manualmente
              </TheText>
            </Pressable>
          </View>
        </SafeArea>
      </View>
    </BarCodeReader>
  );
};

const styles = StyleSheet.create({
  loading: { marginTop: 48 },
  // What the camera sees may be as white as the texts.
  shade: { height: 380, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  content: { alignItems: 'center', gap: 24, padding: 16 },
  close: { alignSelf: 'flex-end', padding: 8 },
  bar: { width: '66.7%', height: 80, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  type: { alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.5 },
});
