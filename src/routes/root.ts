import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Beneficiary } from '@/records/beneficiary';
import type { Survey } from '@/records/survey';
import type { AuthorizedNetworkParams } from './authorized-network';
import type { CardsParams } from './cards';
import type { ExtractParams } from './extract';
import type { HomeParams } from './home';
import type { HomeVornaBenefitsParams } from './home-vorna-benefits';
import type { IncentiveParams } from './incentive';
import type { InitializingParams } from './initializing';
import type { InvoiceParams } from './invoice';
import type { MedicationsParams } from './medications';
import type { MoreParams } from './more';
import type { NetPromoterScoreParams } from './net-promoter-score';
import type { NotificationParams } from './notification';
import type { OnboardingParams } from './onboarding';
import type { PartnersParams } from './partners';
import type { PharmacyListParams } from './pharmacy-navigator';
import type { PrescriptionParams } from './prescription';
import type { ProfileParams } from './profile';
import type { ProgramsParams } from './programs';
import type { RefundParams } from './refund';
import type { TermsVornaParams } from './terms-vorna';
import type { TokenParams } from './token';
import type { VornaBenefitsParams } from './vorna-benefits';
import type { VornaBenefitsV2Params } from './vorna-benefits-v2';

/** The names of some routes of the root stack. The other names are written as text where they are used. */
export const MODULE = {
  ONBARDING: 'onboarding',
  INITIALIZING: 'initializing',
  AUTHORIZED_NETWORK: 'authorized-network',
  EXTRACT: 'extract',
  HOME_VORNA_BENEFITS: 'home-vorna-benefits',
  VORNA_BENEFITS: 'vorna-benefits',
  VORNA_BENEFITS_V2: 'vorna-benefits-v2',
  INCENTIVE: 'incentive',
  HOME: 'home',
  MORE: 'more',
  SHOWMESSAGE: 'showmessage',
  TERMS_VORNA: 'terms-vorna',
  PROFILE: 'profile',
} as const;

/** All stacks, with the screens of each stack. */
export type Stacks = {
  initializing: InitializingParams;
  onboarding: OnboardingParams;
  showmessage: { showmessage: undefined };
  'authorized-network': AuthorizedNetworkParams;
  home: HomeParams;
  'home-vorna-benefits': HomeVornaBenefitsParams;
  'vorna-benefits': VornaBenefitsParams;
  'vorna-benefits-v2': VornaBenefitsV2Params;
  more: MoreParams;
  'terms-vorna': TermsVornaParams;
  cards: CardsParams;
  notification: NotificationParams;
  medications: MedicationsParams;
  refund: RefundParams;
  profile: ProfileParams;
  extract: ExtractParams;
  prescription: PrescriptionParams;
  token: TokenParams;
  invoice: InvoiceParams;
  partners: PartnersParams;
  programs: ProgramsParams;
  'pharmacy-navigator': PharmacyListParams;
  'net-promoter-score': NetPromoterScoreParams;
  incentive: IncentiveParams;
};

/** Parameters that belong to a whole stack, not to one of its screens. */
type OfStacks = {
  'vorna-benefits': { balanceId: string };
  /** The open surveys. The stack shows the first of them. */
  'net-promoter-score': { questions: readonly Survey[] };
};

/** The parameters of the root stack's routes: usually a screen of the stack, with the screen's parameters. */
export type RootParams = {
  [Name in keyof Stacks]:
    | NavigatorScreenParams<Stacks[Name]>
    | (Name extends keyof OfStacks ? OfStacks[Name] : never)
    | undefined;
} & {
  interceptationLiveness: { beneficiary: Beneficiary };
  tokenExpired: undefined;
};

export type RootRoute = keyof RootParams;

type AllOf<Union> = (Union extends unknown ? (each: Union) => void : never) extends (
  all: infer Intersection,
) => void
  ? Intersection
  : never;

/** The parameters of every route and screen of the app. */
export type Places = RootParams & AllOf<Stacks[keyof Stacks]>;

export type Place = keyof Places;

/** The routes and screens that can be opened without parameters. */
export type PlainPlace = {
  [Name in Place]: undefined extends Places[Name] ? Name : never;
}[Place];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParams {}
  }
}
