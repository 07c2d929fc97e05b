/*
 * Holds the typed values and works out the invoice and the issuer from them on every render, so
 * neither can lag behind the fields. Sending is left to useInvoiceService, which receives the
 * purchase without the reading.
 */
import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import type { InvoicedPurchase } from '@/routes/invoice';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import {
  ACCESS_KEY_LENGTH,
  CNPJ_LENGTH,
  type InvoiceFields,
  type InvoiceReading,
  invoiceOf,
  isKeyWrong,
  issuerOf,
} from '../invoiceForm';
import { useInvoiceService } from './useInvoiceService';

/** The state of the invoice form, and the function that sends it. */
export function useInvoiceForm({
  invoiceData,
  QRCodeData,
  ...purchase
}: InvoicedPurchase & InvoiceReading) {
  const [send, isSending] = useInvoiceService(purchase);
  const { addError } = useStatus();
  // The city starts with the shop's, so a service invoice may need only the number, the
  // verification code and the state to count as complete.
  const [fields, setFields] = useState<InvoiceFields>({
    typedKey: '',
    cnpj: '',
    number: '',
    verificationCode: '',
    city: purchase.storeData?.addressCity ?? '',
    uf: '',
  });
  const reading = { invoiceData, QRCodeData };
  const invoice = invoiceOf(fields, reading);

  const change = (name: keyof InvoiceFields) => (typed: string) => {
    const length = lengths[name];
    // Fields with a length keep digits only: "12.345-6" becomes "123456". Other fields keep the
    // text as typed, and invoiceOf trims it later.
    const value = length ? digitsOf(typed).slice(0, length) : typed;
    setFields((last) => ({ ...last, [name]: value }));
    // Reports a wrong key when its last digit arrives. A 45th digit is cut off, which leaves the
    // value unchanged, so the message isn't repeated.
    if (name === 'typedKey' && value !== fields.typedKey && isKeyWrong(value)) {
      addError({ message: 'Número inválido' });
    }
  };

  const handleSendInvoiceData = () => {
    if (invoice) return send(invoice);
    showAlert('Erro', 'Por favor, preencha todos os campos da nota de serviço corretamente');
  };

  return {
    fields,
    change,
    issuer: issuerOf(fields, reading),
    canSend: Boolean(invoice),
    isSending,
    handleSendInvoiceData,
  };
}

/** The lengths of the fields that take only digits. */
const lengths: Partial<Record<keyof InvoiceFields, number>> = {
  typedKey: ACCESS_KEY_LENGTH,
  cnpj: CNPJ_LENGTH,
};
