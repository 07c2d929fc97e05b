import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { ImagePicker } from '@/components/ImagePicker';
import { LabelledField } from '@/components/LabelledField';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { MUTATION_SEND_INCENTIVE_DOCUMENTS } from '../documents';
import { requestHeader } from '../request/header';
import { NO_LABEL, useSending } from '../request/useSending';
import { ConfirmDeleteModal } from './ConfirmDeleteModal';
import { FileSlot } from './FileSlot';
import { type Kind, useDocuments } from './useDocuments';

/** Requests the incentive for one purchase, with its prescription and invoice. */
export const IncentivePurchaseData = () => {
  const { navigate } = useNavigation();
  const client = useApolloClient();
  const { prescription, invoice, upload, remove } = useDocuments();
  const [merchantName, setMerchantName] = useState('');
  const [picking, setPicking] = useState<Kind>();
  const [deleting, setDeleting] = useState<Kind>();

  const [send, isSending] = useSending(async () => {
    const variables = {
      prescriptionUrls: [prescription.url],
      receiptUrl: invoice.url,
      merchantName,
    };
    const mutation = MUTATION_SEND_INCENTIVE_DOCUMENTS;
    const { data } = await client.mutate({ mutation, variables });
    return data?.VornaWallet_requestIncentive;
  });

  const handleUploadImage = (path: string) => {
    setPicking(undefined);
    if (path && picking) void upload(picking, path);
  };

  const slotOf = (kind: Kind, { url }: { url: string }) => ({
    onPick: () => setPicking(kind),
    onShow: () => navigate('incentive/showDocument', { uri: url }),
    onDelete: () => setDeleting(kind),
  });

  return (
    <Page header={requestHeader} contentStyle={styles.page}>
      <VornaText kind="title">Dados da compra</VornaText>
      <VornaText tone="quiet">
        Envie o arquivo da receita médica e os dados da nota fiscal.
      </VornaText>
      <VornaText kind="section" style={styles.section}>
        Receita médica
      </VornaText>
      <FileSlot
        name="receita médica"
        attached="Receita anexada"
        {...prescription}
        {...slotOf('prescription', prescription)}
      />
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
      <FileSlot
        name="nota fiscal"
        attached="Nota fiscal anexada"
        {...invoice}
        {...slotOf('invoice', invoice)}
      />
      <BusyButton
        label="Enviar"
        busyLabel={NO_LABEL}
        accessibilityLabel="Enviar"
        size="lg"
        fullWidth
        disabled={isSending || !prescription.url || !invoice.url || !merchantName}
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
          if (deleting) remove(deleting);
        }}
      />
    </Page>
  );
};

const { space } = theme.v2;

const styles = StyleSheet.create({ page: { gap: space.md }, section: { marginTop: space.xs } });
