import CirclePlus from 'lucide-react-native/icons/circle-plus';
import X from 'lucide-react-native/icons/x';
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { SafeArea } from '@/components/Screen';

interface ScannerOverlayProps {
  /** Shows a white, centred text in the style of the interface. */
  Line: ComponentType<{ text: string }>;
  close: () => void;
  /** Opens the screen to type the digits. */
  write: () => void;
}

/** Drawn over the camera's picture: the place for the bar code, and buttons to close or to type the digits. */
export const ScannerOverlay = ({ Line, close, write }: ScannerOverlayProps) => (
  <View style={styles.shade}>
    <SafeArea>
      <View style={styles.content}>
        <View style={styles.close}>
          <IconButton accessibilityLabel="Fechar" onPress={close}>
            <X size={28} color="#FFF" />
          </IconButton>
        </View>
        <Line text="Escaneie o código de barras" />
        <View style={styles.bar} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Preencher manualmente. Irá para a tela de informar o código."
          onPress={write}
          style={({ pressed }) => [styles.type, pressed && styles.pressed]}
        >
          <CirclePlus size={32} color="#FFF" />
          <Line text="Preencher manualmente" />
        </Pressable>
      </View>
    </SafeArea>
  </View>
);

const styles = StyleSheet.create({
  // The white texts need a dark ground, because the camera's picture may be white, too.
  shade: { height: 380, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  content: { alignItems: 'center', gap: 24, padding: 16 },
  close: { alignSelf: 'flex-end', padding: 8 },
  bar: { width: '66.7%', height: 80, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  type: { alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.5 },
});
