import CirclePlus from 'lucide-react-native/icons/circle-plus';
import X from 'lucide-react-native/icons/x';
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { SafeArea } from '@/components/Screen';

interface ScannerOverlayProps {
  /** A white, centred text of the interface. */
  Line: ComponentType<{ text: string }>;
  close: () => void;
  /** Opens the screen that takes the digits. */
  write: () => void;
}

/** Where to hold the code, and the ways out, over the camera's picture. */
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
  // What the camera sees may be as white as the texts.
  shade: { height: 380, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  content: { alignItems: 'center', gap: 24, padding: 16 },
  close: { alignSelf: 'flex-end', padding: 8 },
  bar: { width: '66.7%', height: 80, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  type: { alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.5 },
});
