/*
 * Shows the attached receipt in a frame, with one button to replace it and one to go back. A newly
 * picked file isn't uploaded here: its path goes as a parameter to the confirmation screen, which
 * does the upload. The shown path comes from the route's parameters too.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PageTitle } from '@/components/PageTitle';
import { SafeAreaBottom, Screen } from '@/components/Screen';
import { isPdf } from '@/components/ShowPicture';
import { TheButton } from '@/components/TheButton';
import { usePicker } from '@/flows/prescription-picker';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { ReceiptFile } from './ReceiptFile';

/** Shows the receipt of the request and lets the user replace it. */
export const InvoicePicture = () => {
  const { goBack, navigate } = useNavigation();
  // Opened without parameters, the screen gets an empty path, and the frame and buttons are still
  // drawn.
  const { path = '' } = useRoute<'refund/invoice-picture'>().params ?? {};
  const { width, height } = useWindowDimensions();
  // `pick` starts the choice, and `picker` is an element that has to be rendered below.
  const [pick, picker] = usePicker((picked) =>
    navigate('refund/invoice-picture-confirm', { path: picked }),
  );

  // The frame takes two thirds of the window's width and half its height: 260 by 422 in a window
  // of 390 by 844.
  return (
    <Screen fullScreen>
      <View style={styles.page}>
        <PageTitle back safeArea accessibilityLabel="Voltar" label="Cupom anexado" />
        <View style={styles.middle}>
          <View
            testID="maskedText"
            style={[styles.frame, { width: (width * 2) / 3, height: height / 2 }]}
          >
            <View style={styles.file}>
              <ReceiptFile path={path} />
            </View>
          </View>
        </View>
      </View>
      <SafeAreaBottom paddingHorizontal={24}>
        <TheButton testID="InvoicePicture-changeButton" fullWidth color="primary" onPress={pick}>
          {isPdf(path) ? 'Alterar arquivo' : 'Alterar Imagem'}
        </TheButton>
        <TheButton
          testID="InvoicePicture-backButton"
          fullWidth
          variant="text"
          color="primary"
          onPress={goBack}
        >
          voltar
        </TheButton>
      </SafeAreaBottom>
      {picker}
    </Screen>
  );
};

/**
 * `flexShrink` lets the frame become lower than half the window where title and buttons leave less
 * room.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.palette.grey.light,
  },
  file: { width: '95%', height: '95%' },
});
