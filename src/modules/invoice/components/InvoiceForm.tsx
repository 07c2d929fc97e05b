/*
 * Shows the facts of the purchase among the fields for its invoice, and leaves all state and rules
 * to useInvoiceForm. Every field takes its value from that hook and returns the typed text through
 * change, which stores it under the field's name. The user can complete either the key or the
 * service fields after the word "ou", and the button is enabled as soon as the hook has a complete
 * invoice of one kind.
 */
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/FormScroll';
import { Hr } from '@/components/Hr';
import { PageTitle } from '@/components/PageTitle';
import { Screen } from '@/components/Screen';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import type { InvoicedPurchase } from '@/routes/invoice';
import { cnpjFormat } from '@/services/brazil';
import { readDate } from '@/services/dates';
import { useInvoiceForm } from '../hooks/useInvoiceForm';
import { type InvoiceReading, isKeyWrong } from '../invoiceForm';
import { Fact } from './Fact';
import { InvoiceField } from './InvoiceField';
import { UfField } from './UfField';

/** Shows the key from the QR code, or asks for the key or for the data of a service invoice. */
export const InvoiceForm = (invoiced: InvoicedPurchase & InvoiceReading) => {
  const { saleData, storeData, invoiceData, QRCodeData } = invoiced;
  // The hook gets the purchase together with the reading, because it needs the first to send and
  // the second to find the issuer. The issuer is the shop's CNPJ taken from a key, so without a QR
  // code it stays empty until a valid key is typed. It is separate from fields.cnpj, which the
  // user types for a service invoice.
  const { fields, change, issuer, canSend, isSending, handleSendInvoiceData } =
    useInvoiceForm(invoiced);
  // With a QR code no field has a border, but the service fields can still be edited. Only the key
  // field is locked, and that depends on invoiceData.
  const hasBorder = !QRCodeData;

  // A key from the QR code takes precedence over a typed one and makes its field read-only; an
  // empty one counts as missing. The error appears only at full length: 43 digits show none, and
  // 44 digits show it if the key is invalid. The CNPJ field displays formatted text while the
  // state holds digits, which works because change reduces the text to digits again.
  return (
    <Screen fullScreen>
      <FormScroll contentContainerStyle={styles.page}>
        <PageTitle back safeArea label="" accessibilityLabel="Voltar" />
        <TheText variant="h4">Confira no cupom se os dados que encontrei estão corretos</TheText>
        {!QRCodeData && <TheText color="primary">Por favor preencher o número Danf-e</TheText>}
        <View style={styles.facts}>
          <Fact name="Nome da farmácia" value={storeData?.nameEstablishment} />
        </View>
        <View style={styles.facts}>
          <Fact name="CNPJ" value={cnpjFormat(issuer)} />
          <Fact
            name="Data da compra"
            value={readDate(saleData?.purchaseDate)?.format('DD/MM/YYYY')}
          />
        </View>
        <InvoiceField
          label="Número do Danf-e"
          placeholder="Preencha o número Danf-e"
          value={invoiceData || fields.typedKey}
          onChange={change('typedKey')}
          error={isKeyWrong(fields.typedKey) ? 'Número inválido' : undefined}
          readOnly={Boolean(invoiceData)}
          autoFocus={!invoiceData}
          keyboardType="number-pad"
          hasBorder={hasBorder}
          multiline
          rows={2}
          style={styles.key}
        />
        <View style={styles.facts}>
          <Fact name="Cidade" value={storeData?.addressCity} />
          <Fact name="Bairro" value={storeData?.addressNeighborhood} />
        </View>
        <View style={styles.or}>
          <View style={styles.line}>
            <Hr />
          </View>
          <TheText>ou</TheText>
          <View style={styles.line}>
            <Hr />
          </View>
        </View>
        <InvoiceField
          label="CNPJ"
          placeholder="Preencha o CNPJ"
          value={cnpjFormat(fields.cnpj)}
          onChange={change('cnpj')}
          keyboardType="number-pad"
          hasBorder={hasBorder}
        />
        <InvoiceField
          label="Número da Nota Fiscal"
          placeholder="Preencha nº nota fiscal de serviço"
          value={fields.number}
          onChange={change('number')}
          hasBorder={hasBorder}
        />
        <InvoiceField
          label="Código Verificador"
          placeholder="Preencha o código verificador"
          value={fields.verificationCode}
          onChange={change('verificationCode')}
          hasBorder={hasBorder}
        />
        <InvoiceField
          label="Municipio"
          placeholder="Preencha o municipio"
          value={fields.city}
          onChange={change('city')}
          autoCapitalize="words"
          hasBorder={hasBorder}
        />
        <UfField value={fields.uf} onChange={change('uf')} hasBorder={hasBorder} />
        <TheButton
          fullWidth
          color="primary"
          accessibilityLabel="CONTINUAR"
          loading={isSending}
          disabled={!canSend || isSending}
          onPress={handleSendInvoiceData}
        >
          CONTINUAR
        </TheButton>
      </FormScroll>
    </Screen>
  );
};

/**
 * The key's height takes the place of the 48 in InvoiceField and makes room for two rows. Both
 * lines have flex 1, which keeps the word between them centred.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 24, paddingBottom: 32 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  key: { height: 72 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  line: { flex: 1 },
});
