import { useHomeAhead } from '@/modules/home-vorna-benefits';
import { handleLoginSuccess, setBenefitsUser } from '@/services/analytics';
import { useAppState } from '@/services/app-state';
import {
  type BeneficiaryProfile,
  profileState,
  useBeneficiaryService,
} from '@/services/beneficiary';
import { loadSchemas } from '@/services/database';
import { FirebaseApp, useJsonRC } from '@/services/firebase';
import { useNotificationsState } from '@/services/notifications';
import { type SSOProfile, storeProfileFromToken, useProfileService } from '@/services/profile';
import { PushNotifications } from '@/services/push';
import { recordSession } from '@/services/session-recording';
import { within } from '@/services/timing';
import { type CompanyGate, isEnableToUseApp } from '../companyGate';

type Outcome =
  /** No company knows the person. */
  | { type: 'no-profile' }
  | { type: 'several-profiles' }
  /** The person's company doesn't use the app yet. */
  | { type: 'refused' }
  /** The home can open. `registration` ends when the wallet's group is loaded, which push messages need. */
  | { type: 'ready'; cardNumber?: string | null; registration: Promise<void> };

type ProfileState = ReturnType<typeof profileState>;

const CONFIGURATION_LIMIT = 3000;

/** Loads the signed-in person, the chosen profile and its company into the shared state. */
export function useInitializing() {
  const [{ data }, beneficiaryService] = useBeneficiaryService();
  const [, profileService] = useProfileService();
  const [, { saveUserCardNumber }] = useNotificationsState();
  const { saveCompanyFeatureToggle, saveCompanyFirebaseParameters } = useAppState();
  const loadHomeAhead = useHomeAhead();
  const gate: CompanyGate = {
    publicAccess: useJsonRC<CompanyGate['publicAccess']>('public_access', { active: false }),
    clientGroups: useJsonRC<unknown>('client_groups', []),
  };

  const initializeFlow = async (): Promise<Outcome> => {
    // Already there if the person has just chosen a profile.
    const chosen = data.currentBeneficiary;
    const configuration = chosen ? undefined : refreshConfiguration();
    const person = await loadPerson(profileService.initializeProfileData);
    const profile = chosen ?? (await getBeneficiaryProfile());
    await configuration;
    if (profile === 'none') return { type: 'no-profile' };
    if (profile === 'several') return { type: 'several-profiles' };

    const state = profileState(profile, person);
    const dependents = initializeBeneficiaryFlow(state, profile.beneficiary?.person?.name);
    if (!initializeCompanyFlow(state)) return { type: 'refused' };

    // If some fields have failed, loads the profiles once more. The start doesn't wait for them.
    if (beneficiaryService.getBeneficiaryFailure()) void beneficiaryService.updateBeneficiary();
    recordSession(profile.company);
    const registration = registerForPush(profile, state.isBeneficiaryVorna);
    const cardNumber = profile.beneficiary?.activeCard?.number;
    loadHomeAhead({ ...state, cardNumber });
    if (cardNumber) saveUserCardNumber({ cardNumber });
    loadSchemas().catch(() => undefined);
    handleContextComplete(dependents);
    return { type: 'ready', cardNumber, registration };
  };

  const getBeneficiaryProfile = async (): Promise<BeneficiaryProfile | 'none' | 'several'> => {
    const answer = await beneficiaryService.getBeneficiary();
    if (!answer) {
      const cause = beneficiaryService.getBeneficiaryFailure();
      throw new Error('The profiles could not be read', { cause });
    }
    if (!('length' in answer)) return answer;
    const [first, ...others] = answer;
    if (!first) return 'none';
    if (others.length > 0) return 'several';
    await beneficiaryService.saveSelectedBeneficiaryProfile(0);
    return first;
  };

  const initializeBeneficiaryFlow = (
    { beneficiary, company }: ProfileState,
    /** The name that the company has for the person. */
    name?: string | null,
  ) => {
    const { id, activeCard: card, dependents } = beneficiary;
    // Many screens wait for the id before they load anything.
    if (!id || !card || !dependents) throw new Error('The profile is incomplete');

    beneficiaryService.saveBeneficiaryData(beneficiary);
    setBenefitsUser({
      id,
      name,
      cpf: beneficiary.person?.identity,
      dependents: String(dependents.length),
      card: card.number,
      company: company.businessName,
      clientGroup: company.group?.name,
    });
    return dependents.length;
  };

  const initializeCompanyFlow = ({ company, ...state }: ProfileState) => {
    // Without its group, the company would seem not to use the app.
    if (!company.group?.id && beneficiaryService.getBeneficiaryFailure()) {
      throw new Error('The company could not be read');
    }
    if (!isEnableToUseApp(company.group?.id, gate)) {
      handleLoginSuccess({
        risk: 'high',
        message: 'Usuário não permitido para acessar o cartão!',
        redirectTo: 'onboarding/user-deny',
      });
      return false;
    }
    if (!company.parameters) throw new Error('The company is incomplete');

    beneficiaryService.saveCompanyData(company);
    saveCompanyFeatureToggle(state.companyFeatureToggle);
    beneficiaryService.saveCustomBenefitsHTML(state.customBenefitsHTML);
    saveCompanyFirebaseParameters(state.companyFirebaseParameters);
    beneficiaryService.saveIsBeneficiaryVorna(state.isBeneficiaryVorna);
    beneficiaryService.saveIsPharmacyAuthorized(state.isPharmacyAuthorized);
    return true;
  };

  /** Waits only for the wallet's group, not for the registration itself. */
  const registerForPush = async (profile: BeneficiaryProfile, hasWallet: boolean) => {
    const registration = hasWallet
      ? PushNotifications.init(profile, await profileService.getBalanceAccountGroupsId())
      : PushNotifications.init(profile);
    registration.catch(() => undefined);
  };

  return { initializeFlow };
}

/** Loads the remote configuration. The start goes on after a failure, or if it takes too long. */
const refreshConfiguration = () =>
  within(CONFIGURATION_LIMIT, new FirebaseApp().load()).catch(() => undefined);

/** Gives the stored profile, otherwise the profile in the session token. */
async function loadPerson(
  restore: () => Promise<Partial<SSOProfile> | null | undefined>,
): Promise<Partial<SSOProfile>> {
  try {
    const stored = await restore();
    if (stored && Object.keys(stored).length > 0) return stored;
    return (await storeProfileFromToken()) ?? {};
  } catch {
    return {};
  }
}

const handleContextComplete = (dependents: number) =>
  handleLoginSuccess({
    message: `Usuário ${dependents === 0 ? 'não' : ''} possui dependentes, termos aceitos e onboarding finalizado.`,
    dependents: `Quantidade de dependentes: ${dependents}`,
    checkOnboarding: 'Onboarding já foi finalzado? ',
    checkTermsAgree: 'Termos aceitos?',
    redirectTo: 'home',
  });
