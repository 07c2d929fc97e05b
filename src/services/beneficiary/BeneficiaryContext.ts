import { createContext, use } from 'react';
import type {
  Beneficiary,
  BeneficiaryProfile,
  Company,
  CompanyParameter,
} from '@/records/beneficiary';
import { getAllStatus, getProfileStatus } from './profileStatus';

export type BeneficiaryState = {
  readonly data: {
    readonly currentBeneficiary: BeneficiaryProfile | null;
    readonly beneficiaryProfiles: readonly BeneficiaryProfile[] | null;
  };
  /** The selected profile's person, with the user's own name, e-mail and phone put first. */
  readonly beneficiary: Beneficiary;
  readonly company: Company;
  /** Holds the address of the company's own benefit page. */
  readonly customBenefitsHTML: string;
  /** A refresh is running. */
  readonly loading: boolean;
  /** The company's beneficiaries have the wallet. */
  readonly isBeneficiaryVorna: boolean;
  /** They have the pharmacy benefit. */
  readonly isPharmacyAuthorized: boolean;
  readonly error?: boolean;
};

export type BeneficiaryActions = {
  /** Gives the selected profile, the whole list while none is selected, or null after a failure. */
  getBeneficiary: () => Promise<
    BeneficiaryProfile | readonly BeneficiaryProfile[] | null | undefined
  >;
  /** Starts a refresh; its outcome shows in the state. */
  updateBeneficiary: () => void;
  resetBeneficiary: () => void;
  resetBeneficiaryError: () => void;
  /** Restores what an earlier pass has stored; null when the next launch was to load it anew. */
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
  /** The company's parameter of that name. Being there is being on, whatever its value. */
  getFeatureFlag: (name: string) => CompanyParameter | undefined;
};

/** Who the signed-in user is within the benefit programme. */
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
    updateBeneficiary: doNothing,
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
