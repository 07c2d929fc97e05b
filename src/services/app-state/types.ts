import type {
  CompanyFirebaseParameters,
  CompanyParameter,
  LocalInvite,
} from '@/records/beneficiary';
import type { CurrentSale } from '@/records/purchase';
import type { CardStatement, CycleEdge } from '@/records/statement';

export type CompanyFeatureToggle = Readonly<Record<string, CompanyParameter>>;

/** Which parts of the pharmacy statement may be shown, as its last answer said. */
export type ExtractFeatureToggle = {
  readonly showLimit?: boolean | null;
  readonly showBalance?: boolean | null;
  readonly showRenewDate?: boolean | null;
};

/** For the medication screens when a refund uses them: who opened them, and where they return to. */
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
  /** The last cycles of a card, the newest first; an empty record until they are loaded. */
  readonly cycles: readonly CycleEdge[] | { readonly length?: undefined };
  /** The number of the card to which `cycles` belong. */
  readonly cyclesCardNumber: string | undefined;
  /** Whether the last load of a statement failed; null during a load. */
  readonly statementError: boolean | null;
  readonly hasSpecialLimitPelmaroska: boolean;
  readonly isNeededToRefreshExtract: boolean;
  readonly invites: readonly LocalInvite[];
  readonly currentSale: CurrentSale | null;
  readonly routeContext: RouteContext | null;
  /** The text of the screen `showmessage`. */
  readonly messageErro: string;
};

export type AppStateSetters = {
  /** Adds the entries to the present ones. All other setters replace the old value. */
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
