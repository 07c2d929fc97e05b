import {
  getCnpjFromKey,
  getCnpjFromUrlPattern,
  isAccessKeyValid,
  stringOnlyNumbers,
} from '@/services/brazil';

export const ACCESS_KEY_LENGTH = 44;
export const CNPJ_LENGTH = 14;

/** What the user has typed. */
export type InvoiceFields = {
  readonly typedKey: string;
  /** Of a service invoice, digits. */
  readonly cnpj: string;
  readonly number: string;
  readonly verificationCode: string;
  readonly city: string;
  readonly uf: string;
};

/** What was read from a QR code: the key, and the whole text that held it. */
export type InvoiceReading = { readonly invoiceData?: string; readonly QRCodeData?: string };

/** A fiscal invoice by its access key, or that of a service, which has none. */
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

export const digitsOf = (text: string, length: number) =>
  (stringOnlyNumbers(text) ?? '').slice(0, length);

/** The issuer by the key that was read, or by a typed one that is right. */
export function issuerOf({ typedKey }: InvoiceFields, { QRCodeData }: InvoiceReading) {
  if (QRCodeData) return getCnpjFromUrlPattern(QRCodeData);
  return isAccessKeyValid(typedKey) ? getCnpjFromKey(typedKey) : '';
}

export const isKeyWrong = (typedKey: string) =>
  typedKey.length === ACCESS_KEY_LENGTH && !isAccessKeyValid(typedKey);

/** The invoice as it can be sent, or nothing yet. A service invoice that is complete goes first. */
export function invoiceOf(fields: InvoiceFields, reading: InvoiceReading): Invoice | undefined {
  const { cnpj, number, verificationCode, city, uf } = fields;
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
