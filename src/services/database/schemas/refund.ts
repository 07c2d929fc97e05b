import { uuid } from '@/services/text';
import {
  boolean,
  date,
  float,
  integer,
  listOf,
  optional,
  text,
  withDefault,
  withNewDefault,
} from '../fields';
import { defineSchema, embedded } from '../schema';

export const BankSchema = defineSchema({
  name: 'Bank',
  fields: { name: optional(text()), id: optional(text()), code: optional(text()) },
});

/** The person for whom the refund is asked. */
export const BeneficiarySchema = defineSchema({
  name: 'Beneficiary',
  fields: { name: optional(text()), id: optional(text()), cardNumber: optional(text()) },
});

export const PaymentAccountScheme = defineSchema({
  name: 'PaymentAccount',
  fields: {
    /** "DONE" if the person has given the account for this request. */
    status: optional(text()),
    id: optional(text()),
    name: optional(text()),
    document: optional(text()),
    bank: optional(embedded(BankSchema)),
    agency: optional(text()),
    agencyDigit: optional(text()),
    account: optional(text()),
    accountDigit: optional(text()),
  },
});

export const ProductsSchema = defineSchema({
  name: 'Products',
  fields: {
    id: optional(text()),
    /** The `uuid`s of the prescriptions that name the product. */
    prescriptionUUID: listOf(text()),
    description: optional(text()),
    name: optional(text()),
    industry: optional(text()),
    quantity: optional(integer()),
    unitValue: optional(float()),
    totalValue: optional(float()),
    isGeneric: optional(boolean()),
    benefits: optional(boolean()),
  },
});

export const StateSchema = defineSchema({
  name: 'State',
  fields: { id: optional(text()), name: optional(text()), abbrev: optional(text()) },
});

export const CitySchema = defineSchema({
  name: 'City',
  fields: { id: optional(text()), name: optional(text()) },
});

export const PrescriberSchema = defineSchema({
  name: 'Prescriber',
  fields: {
    prescriptionDate: optional(date()),
    enrollment: optional(text()),
    state: optional(embedded(StateSchema)),
    name: optional(text()),
    concil: optional(text()),
  },
});

export const MotiveSchema = defineSchema({
  name: 'Motive',
  fields: {
    status: withDefault(text(), 'NONE'),
    screen: optional(text()),
    id: optional(text()),
    description: optional(text()),
  },
});

export const InvoicePhotoSchema = defineSchema({
  name: 'InvoicePhoto',
  fields: {
    status: withDefault(text(), 'NONE'),
    screen: optional(text()),
    path: optional(text()),
    name: optional(text()),
    bucketUrl: optional(text()),
    kind: withDefault(text(), 'RECEIPT'),
  },
});

export const InvoiceInfoSchema = defineSchema({
  name: 'InvoiceInfo',
  fields: {
    purchaseDate: optional(date()),
    couponNumber: optional(integer()),
    cnpj: optional(text()),
    totalRefundValue: optional(float()),
  },
});

export const EstablishmentSchema = defineSchema({
  name: 'Establishment',
  fields: {
    id: optional(text()),
    cnpj: optional(text()),
    name: optional(text()),
    neighborhood: optional(text()),
    phone: optional(text()),
    validated: optional(boolean()),
    state: optional(embedded(StateSchema)),
    city: optional(embedded(CitySchema)),
  },
});

export const InvoiceDataSchema = defineSchema({
  name: 'InvoiceData',
  fields: {
    status: withDefault(text(), 'NONE'),
    screen: optional(text()),
    info: optional(embedded(InvoiceInfoSchema)),
    establishment: optional(embedded(EstablishmentSchema)),
    products: listOf(embedded(ProductsSchema)),
  },
});

export const PrescriptionsRefundSchema = defineSchema({
  name: 'PrescriptionsRefund',
  fields: {
    uuid: optional(text()),
    kind: withDefault(text(), 'PRESCRIPTION'),
    status: withDefault(text(), 'INCOMPLETE'),
    path: optional(text()),
    name: optional(text()),
    bucketUrl: optional(text()),
    prescriber: optional(embedded(PrescriberSchema)),
    products: listOf(embedded(ProductsSchema)),
  },
});

export const PrescriptionsRefundPhotoSchema = defineSchema({
  name: 'PrescriptionsRefundPhoto',
  fields: {
    status: withDefault(text(), 'EDIT'),
    screen: optional(text()),
    prescriptions: listOf(embedded(PrescriptionsRefundSchema)),
  },
});

/** A refund request. The request that the user is filling in has the status "CREATING". */
export const RefundSchema = defineSchema({
  name: 'Refund',
  primaryKey: 'uuid',
  fields: {
    // The default is the same until the app is closed, so a second refund needs its own key.
    uuid: withDefault(text(), uuid()),
    status: withDefault(text(), 'CREATING'),
    errorLog: optional(text()),
    /** The id that the gateway gives to the request when it accepts it. */
    requestId: optional(text()),
    /** The profile of the person who was signed in when the request was begun. */
    owner: optional(text()),
    source: withDefault(text(), 'MOBILE_APP'),
    beneficiary: optional(embedded(BeneficiarySchema)),
    createAt: withNewDefault(date(), () => new Date()),
    /** When the request was last sent. Empty if the gateway can't have accepted it. */
    requestTimestamp: optional(date()),
    paymentAccount: optional(embedded(PaymentAccountScheme)),
    motive: optional(embedded(MotiveSchema)),
    invoicePhoto: optional(embedded(InvoicePhotoSchema)),
    invoiceData: optional(embedded(InvoiceDataSchema)),
    prescriptionsPhoto: optional(embedded(PrescriptionsRefundPhotoSchema)),
  },
});
