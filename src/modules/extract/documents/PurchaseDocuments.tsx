/*
 * Shows a card with the facts of a purchase and the state of its documents. Two hooks work out the
 * states from the same params, and their results are spread into `DocumentStatus`, which only
 * displays them. The prescription hook also controls the image picker, which is mounted in a layer
 * only while it is open.
 */
import { StyleSheet, View } from 'react-native';
import { ImagePicker } from '@/components/ImagePicker';
import { Layer } from '@/components/LayerHost';
import { SectionTitle } from '@/components/SectionTitle';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetailParams } from '@/routes/extract';
import { theme } from '@/theme';
import { DocumentStatus } from './DocumentStatus';
import { useInvoiceDocument } from './useInvoiceDocument';
import { usePrescriptionDocument } from './usePrescriptionDocument';

const { border, palette, space } = theme.v2;

/** The code and address of a purchase, and the states of its prescription and invoice. */
export const PurchaseDocuments = (params: Required<PurchaseDetailParams>) => {
  const { purchase, store } = params.detail;
  // `picker` opens only for purchases with `isFromSbe`, which is why the `ImagePicker` below gets
  // that flag as a constant. Both ways out of it, a picture or an already sent prescription, close
  // it first.
  const { status: prescription, picker } = usePrescriptionDocument(params);
  // Undefined when the company takes no invoices; the divider above the invoice then goes away
  // together with it.
  const invoice = useInvoiceDocument(params);
  return (
    <View style={styles.section}>
      <SectionTitle>Detalhes da compra</SectionTitle>
      <Surface outlined style={styles.card}>
        <Fact name="Código da compra" value={purchase.purchaseCode} />
        <Fact name="Endereço" value={store.addressEstablishment} />
        <View style={styles.divider} />
        <DocumentStatus
          title="Receita médica"
          sentLabel="Receita enviada"
          pendingLabel="Receita médica pendente"
          {...prescription}
        />
        {invoice && (
          <>
            <View style={styles.divider} />
            <DocumentStatus
              title="Nota fiscal"
              sentLabel="Nota fiscal enviada"
              pendingLabel="Nota fical pendente"
              {...invoice}
            />
          </>
        )}
      </Surface>
      {picker.isOpen && (
        <Layer open>
          <ImagePicker
            active
            isSendingPrescription
            isFromSbe
            goToBFPrescriptionsScreen={picker.chooseSent}
            onPicture={picker.onPicture}
          />
        </Layer>
      )}
    </View>
  );
};

/**
 * Leaves out the name too when the value is null or empty, so no heading stands without a text.
 */
const Fact = ({ name, value }: { name: string; value: string | null }) =>
  value ? (
    <View>
      <VornaText kind="secondary" tone="quiet">
        {name}
      </VornaText>
      <VornaText>{value}</VornaText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  section: { gap: space.sm },
  card: { gap: space.md },
  divider: { height: border.width.hairline, backgroundColor: palette.neutral[200] },
});
