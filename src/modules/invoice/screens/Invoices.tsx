/*
 * Fills the space above a bottom bar with the camera and lays the frame, a close button and a hint
 * over it. The hook useInvoiceScanner decides what happens with a code: a valid one opens the form
 * with its key, and the button in the bar opens the same form without one. The screen itself keeps
 * no state.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaBottom, useInsets } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { CameraFrame } from '../components/CameraFrame';
import { CameraQRCode } from '../components/CameraQRCode';
import { useInvoiceScanner } from '../hooks/useInvoiceScanner';

/** The screen that reads the QR code of an invoice. */
export const Invoices = () => {
  const { goBack } = useNavigation();
  // The close button and the hint are placed from the top inset, so they stay clear of the status
  // bar. An inset of 40 puts them at 90 and 140.
  const { top } = useInsets();
  // The camera is active only while this screen has the focus, so it is switched off while the
  // form is open and on again after a return.
  const { isScanning, handleOnBarCodeRead, fillManually } = useInvoiceScanner();
  // Later siblings are drawn over earlier ones, so the camera must come first and the close button
  // and hint after the frame, or the frame would dim them. The hint's accessibility label spells
  // "QR code" by its sound in Portuguese, so a new wording has to be entered in both texts.
  return (
    <View style={styles.screen}>
      <View style={styles.camera}>
        <CameraQRCode active={isScanning} handleOnBarCodeRead={handleOnBarCodeRead} />
        <CameraFrame />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Fechar"
          onPress={goBack}
          hitSlop={12}
          style={({ pressed }) => [styles.close, { top: top + 50 }, pressed && styles.pressed]}
        >
          <TheText variant="h4" fullWidth={false} style={styles.cross}>
            X
          </TheText>
        </Pressable>
        <View style={[styles.hint, { top: top + 100 }]}>
          <TheText
            align="center"
            color="lightgrey"
            accessibilityLabel="Escaneie o Que erre coude ou preencha manualmente para continuar"
          >
            Escaneie o QR code ou preencha manualmente para continuar
          </TheText>
        </View>
      </View>
      <SafeAreaBottom style={styles.bottom}>
        <View style={styles.bar}>
          <TheButton
            variant="text"
            color="primary"
            accessibilityLabel="Preencher Manualmente"
            onPress={fillManually}
            labelStyle={styles.label}
          >
            PREENCHER MANUALMENTE
          </TheButton>
        </View>
      </SafeAreaBottom>
    </View>
  );
};

const { palette, typography } = theme;
/**
 * Shared by the cross and the button's label, which add their own colours to it.
 */
const bold = { fontFamily: typography.fontFamilyBold, fontWeight: '700' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.common.black },
  camera: { flex: 1 },
  close: { position: 'absolute', left: 24 },
  cross: { ...bold, color: '#EFEFEF' },
  hint: { position: 'absolute', alignSelf: 'center', width: 240 },
  bottom: { backgroundColor: palette.white.main },
  bar: { minHeight: 65, alignItems: 'center', justifyContent: 'center' },
  label: { ...bold, fontSize: 16, color: palette.primary.main },
  pressed: { opacity: 0.5 },
});
