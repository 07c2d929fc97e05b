/*
 * Collects a prescription, an invoice and a shop name, and lets the user send them once all three
 * are there. `useDocuments` holds the two files by kind, and `useDocumentsRequest` sends them and
 * reports an earlier request in `earlier`. The two file fields share one picker and one
 * confirmation sheet, and the state remembers which kind each of these is open for. While
 * `earlier` is set, a dialog lets the user send this form after all or leave it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { ImagePicker } from '@/components/ImagePicker';
import { LabelledField } from '@/components/LabelledField';
import { SpokenText } from '@/components/LiveMessage';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { requestHeader } from '../request/header';
import { NO_LABEL } from '../request/useSending';
import { ConfirmDeleteModal } from './ConfirmDeleteModal';
import { EarlierRequestDialog } from './EarlierRequestDialog';
import { FileSlot } from './FileSlot';
import { type Kind, useDocuments } from './useDocuments';
import { useDocumentsRequest } from './useDocumentsRequest';

/** Requests the incentive for one purchase, with its prescription and invoice. */
export const IncentivePurchaseData = () => {
  const { navigate, goBack } = useNavigation();
  const documents = useDocuments();
  const { prescription, invoice } = documents;
  const [merchantName, setMerchantName] = useState('');
  // The kind of file that the next picture is for, and undefined while the picker is closed.
  // `deleting` works the same way for the confirmation sheet.
  const [picking, setPicking] = useState<Kind>();
  const [deleting, setDeleting] = useState<Kind>();

  // The addresses are passed on even while they are empty, so `send` may be called only when
  // `isComplete` is true.
  const { send, isSending, earlier, endEarlier } = useDocumentsRequest({
    prescriptionUrls: [prescription.url],
    receiptUrl: invoice.url,
    merchantName,
  });
  const isComplete = Boolean(prescription.url && invoice.url && merchantName);

  // The new state takes effect with the next render, so `picking` still names the right file after
  // it was cleared. An empty path only closes the picker.
  const handleUploadImage = (path: string) => {
    setPicking(undefined);
    if (path && picking) void documents[picking].upload(path);
  };

  // Builds the props that depend on the kind, so both fields behave alike and differ just in their
  // texts.
  const slotOf = (kind: Kind) => {
    const { url, isUploading } = documents[kind];
    return {
      url,
      isUploading,
      onPick: () => setPicking(kind),
      onShow: () => navigate('incentive/showDocument', { uri: url }),
      onDelete: () => setDeleting(kind),
    };
  };

  // The button shows a blank label while it sends, so `SpokenText` says "Enviando" for screen
  // readers. In the dialog, `then(undefined)` passes over the sending if a document is gone.
  return (
    <Page header={requestHeader} contentStyle={styles.page}>
      <VornaText kind="title">Dados da compra</VornaText>
      <VornaText tone="quiet">
        Envie o arquivo da receita médica e os dados da nota fiscal.
      </VornaText>
      <VornaText kind="section" style={styles.section}>
        Receita médica
      </VornaText>
      <FileSlot name="receita médica" attached="Receita anexada" {...slotOf('prescription')} />
      <VornaText kind="section" style={styles.section}>
        Nota fiscal
      </VornaText>
      <LabelledField
        label="Estabelecimento"
        placeholder="Nome do estabelecimento"
        autoCapitalize="words"
        maxLength={undefined}
        value={merchantName}
        onChange={setMerchantName}
      />
      <FileSlot name="nota fiscal" attached="Nota fiscal anexada" {...slotOf('invoice')} />
      <SpokenText text={isSending ? 'Enviando' : undefined} />
      <BusyButton
        label="Enviar"
        busyLabel={NO_LABEL}
        accessibilityLabel="Enviar"
        size="lg"
        fullWidth
        disabled={isSending || !isComplete}
        isBusy={isSending}
        onPress={send}
        style={styles.section}
      />
      <ImagePicker
        active={picking !== undefined}
        isSendingPrescription={picking === 'prescription'}
        onPicture={handleUploadImage}
      />
      <ConfirmDeleteModal
        active={deleting !== undefined}
        isSendingPrescription={deleting === 'prescription'}
        onClose={() => setDeleting(undefined)}
        onConfirm={() => {
          setDeleting(undefined);
          // `deleting` is still the value of this render, although the line above has cleared the
          // state.
          if (deleting) documents[deleting].remove();
        }}
      />
      {earlier && (
        <EarlierRequestDialog
          merchantName={earlier.merchantName}
          // A document may have been deleted since the first press.
          onSend={() => void endEarlier().then(isComplete ? send : undefined)}
          onClose={() => {
            // Not awaited, so the form closes at once.
            void endEarlier();
            goBack();
          }}
        />
      )}
    </Page>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({ page: { gap: space.md }, section: { marginTop: space.xs } });
