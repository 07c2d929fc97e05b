/** Who paid how much, in reais. */
export type PaymentShares = {
  readonly total: number;
  /** Taken from the beneficiary's wages. */
  readonly paidInSheet: number;
  /** Paid by the beneficiary at the till. */
  readonly cash: number;
  readonly paidCompany: number;
};

/** List price, discount and what was paid after it. */
export type MassifiedValues<Value = number | null | undefined> = {
  readonly massifiedPMC: Value;
  readonly massifiedDiscount: Value;
  readonly massifiedProductValue: Value;
};

/** One purchase of the pharmacy benefit with all that is known of it. */
export type PurchaseDetail = {
  readonly items: readonly PurchasedItem[];
  readonly store: PurchaseStore;
  readonly payment: PaymentShares & MassifiedValues;
  readonly purchase: PurchaseFacts;
  readonly rate: {
    readonly level: string | null;
    readonly description: string;
    readonly source: string;
  };
};

export type PurchasedItem = Omit<PaymentShares, 'total'> &
  MassifiedValues & {
    readonly quantity?: number | null;
    readonly isSpecialProgram?: boolean | null;
    readonly name?: string | null;
    readonly price: number;
    readonly industry?: string | null;
    readonly description?: string | null;
  };

export type PurchaseStore = {
  readonly id: string | number;
  readonly nameEstablishment: string;
  readonly addressEstablishment: string;
  readonly addressNeighborhood?: string | null;
  readonly addressCity?: string | null;
};

export type PurchaseFacts = {
  readonly cardNumber?: string | null;
  readonly sequence: number;
  /** The time of the purchase, as the gateway gave it. */
  readonly purchaseDate?: string | null;
  /** The authorization's number. */
  readonly purchaseCode: string | null;
  /** Always empty, but the receivers of a purchase expect the field. */
  readonly dateLimit: '';
  readonly authorizationId?: string;
  readonly prescriptionSent: boolean;
  readonly prescriptionSendingDeadlineInDays: number;
  readonly danfeKeySended?: boolean | null;
};

/** A line of a statement. */
export type PurchaseEntry = {
  readonly purchaseDate?: string | null;
  readonly cardNumber?: string | null;
  readonly drugstore?: string | null;
  /** The time from which the days for sending a prescription are counted. */
  readonly prescriptionsDateLimit?: string | null;
  readonly prescriptionSendingDeadlineInDays: number;
  readonly prescriptionSent?: boolean | null;
  readonly price?: number | null;
  /** Absent while the purchase is still being processed. */
  readonly detail: PurchaseDetail | null;
};

/** The purchases of one member of the family in a cycle. */
export type MemberExtract = {
  readonly name: string;
  readonly cardNumber?: string | null;
  readonly data: readonly PurchaseEntry[];
  readonly total: PaymentShares & MassifiedValues<number>;
};

/** The purchase that a prescription, an invoice or an incentive is being sent for. */
export type CurrentSale = {
  readonly cardNumber?: string | null;
  readonly sequenceCode?: string | number | null;
  readonly purchaseCode?: string | null;
  readonly purchaseDate?: string | null;
};
