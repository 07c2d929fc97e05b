import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { SafeArea, SafeAreaBottom } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { CameraFrame } from '../components/CameraFrame';
import { CameraQRCode } from '../components/CameraQRCode';
import { useInvoiceScanner } from '../hooks/useInvoiceScanner';

const { palette, space } = theme.v2;

/** Reads the QR code of an invoice. */
export const Invoices = () => {
  const { goBack } = useNavigation();
  const { isScanning, handleOnBarCodeRead, fillManually } = useInvoiceScanner();
  return (
    <View style={styles.screen}>
      <CameraQRCode active={isScanning} handleOnBarCodeRead={handleOnBarCodeRead} />
      <CameraFrame>
        <SafeArea>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Fechar"
            onPress={goBack}
            hitSlop={12}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <X size={24} color={palette.neutral.white} />
          </Pressable>
          <View style={styles.hint}>
            <VornaText
              tone="inverse"
              centred
              accessibilityLabel="Escaneie o Que erre coude ou preencha manualmente para continuar"
            >
              Escaneie o QR code ou preencha manualmente para continuar
            </VornaText>
          </View>
        </SafeArea>
      </CameraFrame>
      <SafeAreaBottom style={styles.footer}>
        <Button
          variant="terciary"
          label="PREENCHER MANUALMENTE"
          accessibilityLabel="Preencher Manualmente"
          onPress={fillManually}
        />
      </SafeAreaBottom>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral.black },
  close: { alignSelf: 'flex-start', padding: space.md },
  hint: {
    flex: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    padding: space.lg,
  },
  footer: { paddingTop: space.xs, backgroundColor: palette.neutral.white },
  pressed: { opacity: 0.72 },
});
