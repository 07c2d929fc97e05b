import { getCnpjFromKey, getCnpjFromUrlPattern, isAccessKeyValid } from '@/services/brazil';

export const ACCESS_KEY_LENGTH = 44;
export const CNPJ_LENGTH = 14;

/** The typed values. */
export type InvoiceFields = {
  readonly typedKey: string;
  /** The CNPJ on a service invoice, as digits. */
  readonly cnpj: string;
  readonly number: string;
  readonly verificationCode: string;
  readonly city: string;
  readonly uf: string;
};

/** The access key from a QR code, and the whole text of the code. */
export type InvoiceReading = { readonly invoiceData?: string; readonly QRCodeData?: string };

/** A fiscal invoice with an access key, or a service invoice, which has no key. */
export type Invoice =
  | { readonly kind: 'key'; readonly data: { storeIdentity: string; invoiceCode: string } }
  | {
      readonly kind: 'service';
      readonly data: {
        storeIdentity: string;
        invoiceCode: string;
        invoiceAuthProtocol: string;
        invoiceCity: string;
        invoiceUf: string;
      };
    };

/** The CNPJ of the shop, from the key in the QR code or from a valid typed key. */
export function issuerOf({ typedKey }: InvoiceFields, { QRCodeData }: InvoiceReading) {
  if (QRCodeData) return getCnpjFromUrlPattern(QRCodeData);
  return isAccessKeyValid(typedKey) ? getCnpjFromKey(typedKey) : '';
}

export const isKeyWrong = (typedKey: string) =>
  typedKey.length === ACCESS_KEY_LENGTH && !isAccessKeyValid(typedKey);

/** The invoice to send, or undefined if it is not complete. A complete service invoice comes first. */
export function invoiceOf(fields: InvoiceFields, reading: InvoiceReading): Invoice | undefined {
  const { cnpj } = fields;
  const number = fields.number.trim();
  const verificationCode = fields.verificationCode.trim();
  const city = fields.city.trim();
  const uf = fields.uf.trim();
  if (number && verificationCode && city && uf) {
    return {
      kind: 'service',
      data: {
        storeIdentity: cnpj,
        invoiceCode: number,
        invoiceAuthProtocol: verificationCode,
        invoiceCity: city,
        invoiceUf: uf,
      },
    };
  }
  const storeIdentity = issuerOf(fields, reading);
  const invoiceCode = reading.invoiceData || fields.typedKey;
  return storeIdentity ? { kind: 'key', data: { storeIdentity, invoiceCode } } : undefined;
}
