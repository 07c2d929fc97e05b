/** A refund request that is being filled in, as the phone stores it. Times are ISO texts in UTC. */

type Text = string | null;

/** Whom the refund is for. */
export type RefundBeneficiary = {
  readonly name?: Text;
  /** The profile's id. */
  readonly id?: Text;
  readonly cardNumber?: Text;
};

export type PaymentAccount = {
  /** "DONE" if the person has given the account for this request. */
  readonly status?: Text;
  /** The id of the bank account, if the gateway knows it already. */
  readonly id?: Text;
  readonly name?: Text;
  /** The holder's CPF, as it was typed. */
  readonly document?: Text;
  readonly bank?: RefundBank | null;
  readonly agency?: Text;
  readonly agencyDigit?: Text;
  readonly account?: Text;
  readonly accountDigit?: Text;
};

export type RefundBank = { readonly name?: Text; readonly id?: Text; readonly code?: Text };

export type RefundReason = { readonly id?: Text; readonly description?: Text };

/** A picture or PDF that was uploaded. */
type UploadedDocument = {
  /** The file's path on this phone. */
  readonly path?: Text;
  /** The file's name in the cloud storage. */
  readonly name?: Text;
  readonly bucketUrl?: Text;
  readonly status?: Text;
};

export type InvoiceData = {
  readonly status?: Text;
  readonly screen?: Text;
  readonly info?: InvoiceInfo | null;
  readonly establishment?: RefundEstablishment | null;
  readonly products?: readonly RefundProduct[];
};

export type InvoiceInfo = {
  readonly purchaseDate?: Text;
  /** Empty if the receipt has no coupon number. */
  readonly couponNumber?: number | '' | null;
  readonly cnpj?: Text;
  readonly totalRefundValue?: number | null;
};

type RefundEstablishment = {
  /** Missing if the pharmacy was typed by hand. */
  readonly id?: Text;
  readonly cnpj?: Text;
  readonly name?: Text;
  readonly neighborhood?: Text;
  readonly phone?: Text;
  readonly validated?: boolean | null;
  readonly state?: RefundPlace | null;
  readonly city?: { readonly id?: Text; readonly name?: Text } | null;
};

/** A state with its full name. */
type RefundPlace = { readonly id?: Text; readonly name?: Text; readonly abbrev?: Text };

export type RefundProduct = {
  readonly id?: Text;
  /** The `uuid`s of the prescriptions that cover the product. */
  readonly prescriptionUUID: readonly string[];
  readonly name?: Text;
  readonly description?: Text;
  readonly industry?: Text;
  readonly quantity?: number | null;
  /** In reais. */
  readonly unitValue?: number | null;
  readonly totalValue?: number | null;
  readonly isGeneric?: boolean | null;
  readonly benefits?: boolean | null;
};

export type RefundPrescription = UploadedDocument & {
  readonly uuid?: Text;
  readonly prescriber?: RefundPrescriber | null;
  /** The products of the purchase that this prescription covers. */
  readonly products?: readonly RefundProduct[];
};

type RefundPrescriber = {
  readonly prescriptionDate?: Text;
  /** The prescriber's number in the register of the council. */
  readonly enrollment?: Text;
  readonly state?: RefundPlace | null;
  readonly name?: Text;
  /** "CRM", "CRO" or "CRN". */
  readonly concil?: Text;
};

/**
 * The request that is being filled in; every part is there, and has no values before its step. A step's
 * status is "NONE", "EDIT" or "DONE"; only the last one counts as complete.
 */
export type CurrentRefund = {
  readonly uuid: string;
  readonly status?: Text;
  readonly errorLog?: Text;
  /** Given by the gateway once it has accepted the request. */
  readonly requestId?: Text;
  /** The profile of the person who was signed in when the request was begun. */
  readonly owner?: Text;
  readonly source?: Text;
  readonly createAt?: Text;
  /** When the request was last sent. Empty if the gateway can't have accepted it. */
  readonly requestTimestamp?: Text;
  readonly paymentAccount?: PaymentAccount | null;
  readonly beneficiary: RefundBeneficiary;
  readonly motive: RefundReason & { readonly status?: Text; readonly screen?: Text };
  readonly invoicePhoto: UploadedDocument & { readonly screen?: Text; readonly kind?: Text };
  readonly invoiceData: Required<InvoiceData> & {
    readonly info: InvoiceInfo;
    readonly establishment: RefundEstablishment;
  };
  readonly prescriptionsPhoto: {
    readonly status?: Text;
    readonly screen?: Text;
    readonly prescriptions: readonly RefundPrescription[];
  };
};

/** A state as it was chosen: its name is the abbreviation, its description the full name. */
export type ChosenState = {
  readonly id?: string | null;
  readonly name?: string | null;
  readonly description?: string | null;
};
