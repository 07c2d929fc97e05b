import type { CompanyFirebaseParameters, CompanyParameter } from '@/records/beneficiary';
import type { LocalInvite } from '@/services/graphql';

export type CompanyFeatureToggle = Readonly<Record<string, CompanyParameter>>;

/** What the last pharmacy statement says may be shown. */
export type ExtractFeatureToggle = {
  readonly showLimit?: boolean | null;
  readonly showBalance?: boolean | null;
  readonly showRenewDate?: boolean | null;
};

/** The purchase that a picture or an invoice is sent for. */
export type CurrentSale = {
  readonly cardNumber?: string | null;
  readonly sequenceCode?: string | null;
  readonly purchaseCode?: string | null;
  readonly purchaseDate?: string | null;
};

/** Who opened the borrowed medication screens, and where they lead back to. */
export type RouteContext = {
  readonly route?: string;
  readonly redirectUrl?: string;
  readonly redirectStack?: string;
  readonly isQrCodeRead?: boolean;
};

/** Kept for the statement's screens, which alone know its fields. */
export type StatementRecord = Readonly<Record<string, unknown>>;

export type AppStateSlices = {
  readonly companyFeatureToggle: CompanyFeatureToggle;
  readonly extractFeatureToggle: ExtractFeatureToggle;
  readonly companyFirebaseParameters: CompanyFirebaseParameters | null;
  readonly statement: StatementRecord;
  readonly cycles: StatementRecord;
  readonly statementError: unknown;
  readonly hasSpecialLimitPelmaroska: boolean;
  readonly isNeededToRefreshExtract: boolean;
  readonly invites: readonly LocalInvite[];
  readonly currentSale: CurrentSale | null;
  readonly routeContext: RouteContext | null;
  /** Text of the error-message screen. */
  readonly messageErro: string;
};

export type AppStateSetters = {
  /** Merges the entries into those at hand; every other setter replaces. */
  saveCompanyFeatureToggle: (entries: CompanyFeatureToggle) => void;
  saveExtractFeatureToggle: (features: ExtractFeatureToggle) => void;
  saveCompanyFirebaseParameters: (parameters: CompanyFirebaseParameters | null) => void;
  saveStatementData: (statement: StatementRecord) => void;
  saveCyclesData: (cycles: StatementRecord) => void;
  saveStatementError: (error: unknown) => void;
  checkSpecialLimitPelmaroska: (hasLimit: boolean) => void;
  handleRefreshExtract: (isNeeded: boolean) => void;
  saveInvite: (invites: readonly LocalInvite[]) => void;
  saveCurrentSale: (sale: CurrentSale | null) => void;
  saveRouteContext: (context: RouteContext | null) => void;
  setErro: (message: string) => void;
  resetContext: () => void;
};

export type AppState = AppStateSlices & AppStateSetters;
