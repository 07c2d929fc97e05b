/*
 * Shows the prescriptions of the current request as a grid and lets the user add, edit or remove
 * them. The request is the one source: the title, the buttons and the warning are all derived from
 * it at each render. While it holds no prescription the picker opens by itself, and a removal is
 * given the function that reads the request again. Uploading, loading and a request that couldn't
 * be read each replace the whole page. Continuing is offered once each prescription is done.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Col, Row } from '@/components/Grid';
import { LoadFailure } from '@/components/LoadFailure';
import { Loading } from '@/components/Loading';
import { MessageBox } from '@/components/MessageBox';
import { TheButton } from '@/components/TheButton';
import type { RefundPrescription } from '@/records/refund';
import { useNavigation } from '@/services/navigation';
import { deletePrescription, finishPrescriptions } from '@/services/refund';
import { StepPage } from '../components/StepPage';
import { LoadingDocument } from '../receipt/LoadingDocument';
import { useCurrentRefund } from '../useCurrentRefund';
import { useRemoval } from '../useRemoval';
import { useSave } from '../useSave';
import { ActionBar } from './ActionBar';
import { PrescriptionEmpty } from './PrescriptionEmpty';
import { ThumbnailImage } from './ThumbnailImage';
import { useNewPrescription } from './useNewPrescription';

/** The last step: the prescriptions for the products. */
export const Prescriptions = () => {
  const { navigate } = useNavigation();
  const { currentRefund, loading, getCurrentRefundFromDatabase } = useCurrentRefund();
  const { beneficiary, invoiceData, prescriptionsPhoto } = currentRefund;
  // The photo section may be missing from the request, which counts as having no prescriptions.
  const prescriptions = prescriptionsPhoto?.prescriptions ?? [];
  const hasSome = prescriptions.length > 0;
  // `every` is true for an empty list, so `hasSome` is needed to keep the button away when there
  // is nothing to send. With two prescriptions of which one is done, this is false.
  const isReady = hasSome && prescriptions.every(({ status }) => status === 'DONE');
  // Needs a prescription on each product: with one of two still lacking it, the user can go on
  // adding. Without invoice data the answer is no, but an invoice with an empty product list
  // counts as covered.
  const isAllCovered =
    invoiceData?.products.every(({ prescriptionUUID }) => prescriptionUUID.length > 0) ?? false;

  // These hooks have to stay above the early returns below, because React needs the same hooks in
  // the same order at each render.
  const { isUploading, pick, picker } = useNewPrescription();
  const { askToRemove, sheet } = useRemoval(removePrescription, getCurrentRefundFromDatabase);
  const [finish] = useSave(finishPrescriptions, () => navigate('refund/steps-refund'));

  // biome-ignore lint/correctness/useExhaustiveDependencies: again each time the request was read
  useEffect(() => {
    // Waits for the beneficiary, as before that an empty list may only mean that the request isn't
    // read yet. If a later reading finds no prescriptions left, the picker opens again.
    if (beneficiary && !hasSome) pick();
  }, [currentRefund]);

  // Comes before the check of `loading`, so that the view for the upload stays even if the request
  // is being read at the same time.
  if (isUploading) return <LoadingDocument />;
  if (loading) {
    return <Loading centered />;
  }
  // Loading is over at this point, so a missing beneficiary means that there is no usable request,
  // and the user can have it read again.
  if (!beneficiary) {
    return (
      <LoadFailure
        text="Não foi possível abrir o seu pedido"
        onRetry={getCurrentRefundFromDatabase}
      />
    );
  }
  // The sheet and the picker are elements made by the hooks above and have to be rendered here,
  // beside the page.
  return (
    <>
      <StepPage
        title={
          isReady ? 'Receitas prontas para enviar' : hasSome ? 'Informe os dados da receita' : ''
        }
        footer={
          <>
            {isReady && (
              <TheButton
                testID="Prescriptions-continueButton"
                fullWidth
                color="primary"
                accessibilityLabel="Continuar"
                onPress={finish}
              >
                CONTINUAR
              </TheButton>
            )}
            <TheButton
              testID="Prescriptions-addButton"
              fullWidth
              variant="text"
              color="primary"
              accessibilityLabel="Adicionar outra"
              disabled={isAllCovered}
              onPress={pick}
            >
              {`ADICIONAR ${hasSome ? 'OUTRA' : ''}`}
            </TheButton>
          </>
        }
      >
        {hasSome ? (
          <Row style={styles.grid}>
            {prescriptions.map((prescription) => (
              <Col key={prescription.uuid} xs={6} style={styles.cell}>
                <ThumbnailImage imageUri={prescription.bucketUrl} width={120} height={110}>
                  <ActionBar
                    canEdit
                    onEdit={() => navigate('refund/prescription-information', { prescription })}
                    canDelete
                    onDelete={() => askToRemove(prescription)}
                  />
                </ThumbnailImage>
              </Col>
            ))}
          </Row>
        ) : (
          <PrescriptionEmpty message="Você ainda não adicionou prescrições receitas" />
        )}
        {isAllCovered && (
          <MessageBox
            type="warn"
            variant="body2"
            text="Você já vinculou todos os produtos as receitas."
          />
        )}
      </StepPage>
      {sheet}
      {picker}
    </>
  );
};

/**
 * The record may lack a `uuid`, while the service is given a text in either case.
 */
const removePrescription = ({ uuid }: RefundPrescription) => deletePrescription(uuid ?? '');

const styles = StyleSheet.create({
  // Makes up for the space around each cell, so that the pictures are in line with the page.
  grid: { marginHorizontal: -4, marginBottom: 16 },
  cell: { padding: 4 },
});
