/*
 * Shows how far the current request has come and leads the user to what it still needs.
 * `useCurrentRefund` supplies the record, `configSteps` turns it into rows, and the rows open
 * other screens, or the picker if the invoice photo has no path. The record also changes outside
 * this component, so it is loaded again after a sending attempt. The sending flags and
 * `requestTimestamp` lock the rows, and the hub leaves by itself once the record no longer counts
 * as a refund.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { SpokenText } from '@/components/LiveMessage';
import { RNCard } from '@/components/RNCard';
import { SafeArea, SafeAreaBottom, Screen } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { usePicker } from '@/flows/prescription-picker';
import { useIsRequiredPaymentAccount } from '@/services/beneficiary';
import { useIsFocused, useNavigation } from '@/services/navigation';
import { isRefund, uploadInvoicePhoto } from '@/services/refund';
import { theme } from '@/theme';
import { configSteps } from '../models/configSteps';
import { LoadingDocument } from '../receipt/LoadingDocument';
import { useDocumentUpload } from '../receipt/useDocumentUpload';
import { useRefundSending } from '../sending/useRefundSending';
import { useCurrentRefund } from '../useCurrentRefund';
import { RefundConfirmExit } from './RefundConfirmExit';
import { StepItem } from './StepItem';

/** The steps of a request, and the button that sends it. */
export const StepsRefund = () => {
  const { navigate, goBack } = useNavigation();
  const { currentRefund, loading, getCurrentRefundFromDatabase } = useCurrentRefund();
  const { sendRefund, sendingDocuments, sendingRefund, isSearching } = useRefundSending();
  // The reload goes along as the second argument because the photo step takes its status from
  // `currentRefund`, not from the upload.
  const [upload, isUploading] = useDocumentUpload(uploadInvoicePhoto, getCurrentRefundFromDatabase);
  // A hub behind another screen must neither navigate by itself nor have a text to speak, so both
  // depend on this.
  const isInFront = useIsFocused();
  const [pick, picker] = usePicker(upload);
  const [isLeaving, setIsLeaving] = useState(false);

  const isSending = sendingDocuments || sendingRefund;
  // A try to send the request changes its record, also while the result is in front.
  useEffect(() => {
    // Runs on mount if nothing is being sent, and again when `isSending` falls back to false, so
    // that what the attempt left in `requestTimestamp` reaches `isLocked`.
    if (!isSending) getCurrentRefundFromDatabase();
  }, [isSending, getCurrentRefundFromDatabase]);

  // A request that was sent can't be changed until it is known that it has not arrived.
  const isLocked = isSending || Boolean(currentRefund.requestTimestamp);
  const isAccountRequired = useIsRequiredPaymentAccount();
  // Turns the send button into a way to the bank form. With an account required, none stored and
  // no timestamp it is true; with a timestamp it is false, and a press calls `sendRefund`.
  const needsAccount = isAccountRequired && !isLocked && !currentRefund.paymentAccount?.status;

  // The request is gone if it was sent while another screen was in front.
  const isGone = !loading && currentRefund.beneficiary !== undefined && !isRefund(currentRefund);
  // If the record goes while another screen is in front, nothing happens until `isInFront` turns
  // true, which runs the effect again.
  useEffect(() => {
    if (isGone && isInFront) navigate('refund/my-refunds');
  }, [isGone, isInFront, navigate]);

  const path = currentRefund.invoicePhoto?.path;
  const steps = configSteps(currentRefund, {
    motive: () => navigate('refund/steps-reasons'),
    // `path` alone decides between showing the photo and picking one; the `status` of the step is
    // not consulted.
    invoicePhoto: () => (path ? navigate('refund/invoice-picture', { path }) : pick()),
    invoiceData: () => navigate('refund/purchase-information'),
    prescriptionsPhoto: () => navigate('refund/prescriptions'),
  });

  // Differs from `isLocked`: with all steps done and a `requestTimestamp` set, the rows are locked
  // but the request can still be sent again.
  const isOff = isSending || !steps.every(({ completed }) => completed);

  // Takes the place of the whole hub. These early returns have to stay below the hooks, since
  // React needs the same hooks to run in each render.
  if (picker) return picker;
  if (isUploading) return <LoadingDocument />;
  return (
    <Screen fullScreen statusBarColor="transparent" bgcolor={theme.palette.background.greyLight}>
      <SafeArea>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.back}>
            <BackButton
              testID="StepsRefund-backButton"
              align="flex-start"
              leftMargin={false}
              disabled={isSending}
              onPress={goBack}
            />
          </View>
          <TheText
            testID="StepsRefund-title"
            variant="h3"
            color="textSecondary"
            accessibilityRole="header"
            onPress={isLocked ? undefined : () => navigate('refund/bank-data')}
          >
            Pedir reembolso
          </TheText>
          <RNCard raised={1} style={styles.card}>
            {steps.map((step) => (
              <StepItem
                key={step.stepNumber}
                {...step}
                stepCount={steps.length}
                isLocked={isLocked}
              />
            ))}
          </RNCard>
        </ScrollView>
        <SafeAreaBottom paddingHorizontal={24}>
          <View style={styles.buttons}>
            <SpokenText text={isSending && isInFront ? 'Enviando' : undefined} />
            <TheButton
              testID="StepsRefund-sendButton"
              color="primary"
              fullWidth
              size="large"
              accessibilityLabel="Pedir Reembolso"
              loading={sendingDocuments || isSearching}
              disabled={isOff}
              // The label says what is happening, and white text could not be read.
              fontColor={isOff ? theme.palette.primary.dark : undefined}
              onPress={needsAccount ? () => navigate('refund/bank-data') : sendRefund}
            >
              {isSending
                ? 'Enviando'
                : needsAccount
                  ? 'Preencher Dados Bancários'
                  : 'Pedir Reembolso'}
            </TheButton>
            <TheButton
              testID="StepsRefund-exitButton"
              color="primary"
              variant="text"
              fullWidth
              accessibilityLabel="Sair do reembolso"
              disabled={isSending}
              onPress={() => setIsLeaving(true)}
            >
              Sair do Reembolso
            </TheButton>
          </View>
        </SafeAreaBottom>
      </SafeArea>
      <RefundConfirmExit isVisible={isLeaving} onClose={() => setIsLeaving(false)} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingVertical: 16, gap: 16 },
  back: { marginLeft: -8 },
  card: { backgroundColor: theme.palette.common.white, borderRadius: 8 },
  buttons: { paddingTop: 12, gap: 4 },
});
