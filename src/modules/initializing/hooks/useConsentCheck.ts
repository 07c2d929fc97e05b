/*
 * Works out which consent a signed-in person has to give next. It reads the stored profile, asks
 * the consent service and the beneficiary profiles side by side, and then compares what was given
 * with what is required. On the way it stores whether the facial consent is required and may start
 * a biometrics record. A failed profile query counts as not required, but a failure of the consent
 * service fails the whole check.
 */
import { useApolloClient } from '@apollo/client/react';
import { isSwitchedOn } from '@/services/beneficiary';
import { QUERY_BENEFICIARY_PROFILES_BY_IDENTITY_DOCUMENT } from '@/services/beneficiary/documents';
import { useSavedUserBiometrics } from '@/services/biometrics';
import { readStoredProfile, type SSOProfile } from '@/services/profile';
import { setItem } from '@/services/storage';
import { digitsOf } from '@/services/text';
import { settings } from '@/settings';
import { type ConsentProfiles, getOneTrustProfiles } from '../getOneTrustProfiles';

type MissingConsent = 'facial' | 'terms' | 'none';

/** Finds the consent that a signed-in person still has to give before the home opens. */
export function useConsentCheck() {
  const client = useApolloClient();
  const { getSavedUserBiometricsById, saveUserBiometrics } = useSavedUserBiometrics({
    loadCurrentUserOnMount: false,
  });

  const lookUpFacialConsent = async (identity: string) => {
    const isRequired = await client
      .query({
        query: QUERY_BENEFICIARY_PROFILES_BY_IDENTITY_DOCUMENT,
        variables: { identity: digitsOf(identity) },
        fetchPolicy: 'no-cache',
        // If another field fails, people still have to be asked for their consent.
        errorPolicy: 'all',
      })
      .then(({ data }) => wantsFace(data?.Beneficiary_profilesByIdentity))
      .catch(() => false);
    // This also runs after a failed query, so an earlier 'true' is replaced by 'false'.
    await setItem('facial_terms', String(isRequired));
    return isRequired;
  };

  /** Stores a record for people who sign in on this phone for the first time, to offer them biometrics. */
  const rememberForBiometrics = async ({ id, name, identity }: SSOProfile) => {
    // A record that exists stays untouched, because the one below would replace its tokens with
    // empty texts.
    if (!id || (await getSavedUserBiometricsById(id))) return;
    void saveUserBiometrics({
      id,
      name: name ?? '',
      login: identity ?? '',
      accessToken: '',
      refreshToken: '',
      isBiometricActive: false,
      showBiometricModal: true,
      lastModalAppearanceDate: new Date(),
    });
  };

  const missingConsent = async (): Promise<MissingConsent> => {
    const profile = await readStoredProfile();
    // Without an e-mail, the empty list counts as nothing given, so the outcome is 'facial' or
    // 'terms', never 'none'.
    const [consents, isFacialRequired] = await Promise.all([
      profile.email ? getOneTrustProfiles(profile.email) : { content: [] },
      profile.identity ? lookUpFacialConsent(profile.identity) : false,
    ]);
    await rememberForBiometrics(profile);
    return firstMissing(consents, isFacialRequired);
  };

  return { missingConsent };
}

const wantsFace = (profiles: Parameters<typeof isSwitchedOn>[0]) =>
  isSwitchedOn(profiles, 'HabilitaReconhecimentoFacialApp') &&
  isSwitchedOn(profiles, 'InterceptaLoginColetaBiometriaFacialApp');

function firstMissing({ content }: ConsentProfiles, isFacialRequired: boolean): MissingConsent {
  const given = content?.[0]?.Purposes?.map(({ Id }) => Id) ?? [];
  const hasFacial = given.includes(settings.ONE_TRUST_FACIAL_PURPOSE_ID);
  const hasTerms = given.includes(settings.ONE_TRUST_TERMS_PURPOSE_ID);
  if (isFacialRequired && !hasFacial) return 'facial';
  // The facial consent also stands in for the terms: with only that one given, the result is
  // 'none'.
  return hasTerms || hasFacial ? 'none' : 'terms';
}
