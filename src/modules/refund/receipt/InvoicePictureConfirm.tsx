/*
 * Previews a picked receipt and uploads it when the user attaches it. The upload runs in
 * `useDocumentUpload`, whose flag swaps the preview for the loading screen. On success the user
 * lands on the steps of the refund with a message. Picking another file leads to this route again
 * with the new path.
 */
import { StyleSheet, View } from 'react-native';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { usePicker } from '@/flows/prescription-picker';
import { useNavigation, useRoute } from '@/services/navigation';
import { uploadInvoicePhoto } from '@/services/refund';
import { resumeRecording } from '@/services/session-recording';
import { useStatus } from '@/services/status';
import { LoadingDocument } from './LoadingDocument';
import { ReceiptFile } from './ReceiptFile';
import { ATTACHED, useDocumentUpload } from './useDocumentUpload';

/** Shows a new receipt before it replaces the old one. */
export const InvoicePictureConfirm = () => {
  const { navigate } = useNavigation();
  const { addSuccess } = useStatus();
  const { path = '' } = useRoute<'refund/invoice-picture-confirm'>().params ?? {};
  // The callback runs only if this screen still has the focus when the upload ends. Otherwise the
  // hook itself tells the success, without navigating.
  const [upload, isUploading] = useDocumentUpload(uploadInvoicePhoto, () => {
    navigate('refund/steps-refund');
    addSuccess({ message: ATTACHED });
  });
  const [pick, picker] = usePicker((picked) =>
    navigate('refund/invoice-picture-confirm', { path: picked }),
  );

  const attach = () => {
    // The camera may have paused the recording.
    resumeRecording().catch(() => undefined);
    // The upload doesn't wait for the recording, and a failed resume is ignored.
    void upload(path);
  };

  // This return has to stay below the hooks, since React needs them called in the same order on
  // each render.
  if (isUploading) return <LoadingDocument />;
  return (
    <Screen fullScreen>
      <SafeArea>
        <View testID="maskedText" style={styles.file}>
          <ReceiptFile path={path} />
        </View>
        <SafeAreaBottom paddingHorizontal={24}>
          <TheButton
            testID="InvoicePictureConfirm-attachButton"
            fullWidth
            color="primary"
            onPress={attach}
          >
            Anexar Cupom Fiscal
          </TheButton>
          <TheButton
            testID="InvoicePictureConfirm-changeButton"
            fullWidth
            variant="text"
            color="primary"
            onPress={pick}
          >
            Não ficou boa, tirar outra
          </TheButton>
        </SafeAreaBottom>
      </SafeArea>
      {picker}
    </Screen>
  );
};

const styles = StyleSheet.create({ file: { flex: 1, paddingVertical: 16 } });
