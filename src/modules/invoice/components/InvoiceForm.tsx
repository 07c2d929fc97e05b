import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { LabelledField } from '@/components/LabelledField';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import type { InvoicedPurchase } from '@/routes/invoice';
import { cnpjFormat } from '@/services/brazil';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { useInvoiceForm } from '../hooks/useInvoiceForm';
import { type InvoiceReading, isKeyWrong } from '../invoiceForm';
import { InvoiceFacts } from './InvoiceFacts';
import { UfField } from './UfField';

const { border, palette, space } = theme.v2;

/** A key that was read only needs a look; else the key, or the data of a service invoice, is typed. */
export const InvoiceForm = (invoiced: InvoicedPurchase & InvoiceReading) => {
  const { saleData, storeData, invoiceData, QRCodeData } = invoiced;
  const { goBack } = useNavigation();
  const { fields, change, issuer, canSend, isSending, handleSendInvoiceData } =
    useInvoiceForm(invoiced);

  return (
    <Page
      header={{ onPressBack: goBack, showBorderBottom: false }}
      contentStyle={styles.content}
      footer={
        <BusyButton
          fullWidth
          label="CONTINUAR"
          busyLabel="Enviando…"
          isBusy={isSending}
          disabled={!canSend}
          onPress={handleSendInvoiceData}
        />
      }
    >
      <View style={styles.intro}>
        <VornaText kind="title">
          Confira no cupom se os dados que encontrei estão corretos
        </VornaText>
        {!QRCodeData && <VornaText tone="link">Por favor preencher o número Danf-e</VornaText>}
      </View>
      <InvoiceFacts issuer={issuer} saleData={saleData} storeData={storeData} />
      <LabelledField
        label="Número do Danf-e"
        placeholder="Preencha o número Danf-e"
        value={invoiceData || fields.typedKey}
        onChange={change('typedKey')}
        error={isKeyWrong(fields.typedKey) ? 'Número inválido' : undefined}
        readOnly={Boolean(invoiceData)}
        autoFocus={!invoiceData}
        keyboardType="number-pad"
        maxLength={undefined}
        multiline
        rows={2}
        style={styles.key}
      />
      <View style={styles.or}>
        <View style={styles.line} />
        <VornaText tone="quiet">ou</VornaText>
        <View style={styles.line} />
      </View>
      <LabelledField
        label="CNPJ"
        placeholder="Preencha o CNPJ"
        value={cnpjFormat(fields.cnpj)}
        onChange={change('cnpj')}
        keyboardType="number-pad"
      />
      <LabelledField
        label="Número da Nota Fiscal"
        placeholder="Preencha nº nota fiscal de serviço"
        value={fields.number}
        onChange={change('number')}
      />
      <LabelledField
        label="Código Verificador"
        placeholder="Preencha o código verificador"
        value={fields.verificationCode}
        onChange={change('verificationCode')}
      />
      <LabelledField
        label="Municipio"
        placeholder="Preencha o municipio"
        value={fields.city}
        onChange={change('city')}
        autoCapitalize="words"
      />
      <UfField value={fields.uf} onChange={change('uf')} />
    </Page>
  );
};

const styles = StyleSheet.create({
  content: { gap: space.md, paddingTop: 0 },
  intro: { gap: space.xs },
  key: { height: 72 },
  or: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  line: { flex: 1, height: border.width.hairline, backgroundColor: palette.neutral[200] },
});
