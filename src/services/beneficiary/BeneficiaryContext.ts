import { createContext, use } from 'react';
import type {
  Beneficiary,
  BeneficiaryProfile,
  Company,
  CompanyParameter,
} from '@/records/beneficiary';
import type { ParameterName } from './companyFlags';
import { getAllStatus, getProfileStatus } from './profileStatus';

export type BeneficiaryState = {
  readonly data: {
    readonly currentBeneficiary: BeneficiaryProfile | null;
    readonly beneficiaryProfiles: readonly BeneficiaryProfile[] | null;
  };
  /** The person of the selected profile. Name, e-mail and phone of the user's account come first. */
  readonly beneficiary: Beneficiary;
  readonly company: Company;
  /** A text that contains the address of the company's benefit page. */
  readonly customBenefitsHTML: string;
  /** Whether the data are being loaded again. */
  readonly loading: boolean;
  /** Whether the company offers the wallet. */
  readonly isBeneficiaryVorna: boolean;
  /** Whether the company offers the pharmacy benefit. */
  readonly isPharmacyAuthorized: boolean;
  readonly error?: boolean;
};

export type BeneficiaryActions = {
  /** Loads the profiles. Gives the selected one, all if none is selected, or null after a failure. */
  getBeneficiary: () => Promise<
    BeneficiaryProfile | readonly BeneficiaryProfile[] | null | undefined
  >;
  /** Why the last `getBeneficiary` has failed. */
  getBeneficiaryFailure: () => unknown;
  /** Loads the data again and puts them into the state. Ends after a failure, too. */
  updateBeneficiary: () => Promise<void>;
  resetBeneficiary: () => void;
  resetBeneficiaryError: () => void;
  /** Restores the stored data. Gives null if `updateBeneficiaryInNextLaunch` has asked for new data. */
  initializeBeneficiaryData: () => Promise<BeneficiaryProfile | null | undefined>;
  getAllStatus: typeof getAllStatus;
  getProfileStatus: typeof getProfileStatus;
  saveSelectedBeneficiaryProfile: (index: number) => Promise<void>;
  saveBeneficiaryData: (beneficiary: Beneficiary) => void;
  saveCompanyData: (company: Company) => void;
  showSubsidized: () => boolean;
  updateBeneficiaryInNextLaunch: () => Promise<void>;
  saveCustomBenefitsHTML: (html: string) => void;
  saveIsBeneficiaryVorna: (isVorna: boolean) => void;
  saveIsPharmacyAuthorized: (isAuthorized: boolean) => void;
  /** The company's parameter with this name. If there is one, the feature is on, whatever its value. */
  getFeatureFlag: (name: ParameterName) => CompanyParameter | undefined;
};

/** The signed-in person's profile, company and family in the benefit programme. */
export const useBeneficiaryService = () => use(BeneficiaryContext);

export const startingState: BeneficiaryState = {
  data: { currentBeneficiary: null, beneficiaryProfiles: null },
  beneficiary: {},
  company: {},
  customBenefitsHTML: '',
  loading: false,
  isBeneficiaryVorna: false,
  isPharmacyAuthorized: false,
};

const doNothing = () => undefined;
const doNothingLater = async () => undefined;

export const BeneficiaryContext = createContext<readonly [BeneficiaryState, BeneficiaryActions]>([
  startingState,
  {
    getBeneficiary: doNothingLater,
    getBeneficiaryFailure: doNothing,
    updateBeneficiary: doNothingLater,
    resetBeneficiary: doNothing,
    resetBeneficiaryError: doNothing,
    initializeBeneficiaryData: doNothingLater,
    getAllStatus,
    getProfileStatus,
    saveSelectedBeneficiaryProfile: doNothingLater,
    saveBeneficiaryData: doNothing,
    saveCompanyData: doNothing,
    showSubsidized: () => false,
    updateBeneficiaryInNextLaunch: doNothingLater,
    saveCustomBenefitsHTML: doNothing,
    saveIsBeneficiaryVorna: doNothing,
    saveIsPharmacyAuthorized: doNothing,
    getFeatureFlag: doNothing,
  },
]);
