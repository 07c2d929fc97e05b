import type {
  CompanyFirebaseParameters,
  CompanyParameter,
  LocalInvite,
} from '@/records/beneficiary';
import type { CurrentSale } from '@/records/purchase';
import type { CardStatement, CycleEdge } from '@/records/statement';

export type CompanyFeatureToggle = Readonly<Record<string, CompanyParameter>>;

/** What the last pharmacy statement says may be shown. */
export type ExtractFeatureToggle = {
  readonly showLimit?: boolean | null;
  readonly showBalance?: boolean | null;
  readonly showRenewDate?: boolean | null;
};

/** Who opened the borrowed medication screens, and where they lead back to. */
type RouteContext = {
  readonly route?: string;
  readonly redirectUrl?: string;
  readonly redirectStack?: string;
  readonly isQrCodeRead?: boolean;
};

export type AppStateSlices = {
  readonly companyFeatureToggle: CompanyFeatureToggle;
  readonly extractFeatureToggle: ExtractFeatureToggle;
  readonly companyFirebaseParameters: CompanyFirebaseParameters | null;
  readonly statement: CardStatement;
  /** The last cycles of a card, newest first; an empty record before any. */
  readonly cycles: readonly CycleEdge[] | { readonly length?: undefined };
  /** The card that they are of. */
  readonly cyclesCardNumber: string | undefined;
  /** Whether the last load of a statement has failed; null while one runs. */
  readonly statementError: boolean | null;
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
  saveStatementData: (statement: CardStatement) => void;
  saveCyclesData: (cycles: readonly CycleEdge[], cardNumber: string) => void;
  saveStatementError: (hasFailed: boolean | null) => void;
  checkSpecialLimitPelmaroska: (hasLimit: boolean) => void;
  handleRefreshExtract: (isNeeded: boolean) => void;
  saveInvite: (invites: readonly LocalInvite[]) => void;
  saveCurrentSale: (sale: CurrentSale | null) => void;
  saveRouteContext: (context: RouteContext | null) => void;
  setErro: (message: string) => void;
  resetContext: () => void;
};

export type AppState = AppStateSlices & AppStateSetters;
