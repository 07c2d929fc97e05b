/*
 * Turns a chosen profile into the fields that the app's state holds for it. The company and two
 * lists of groups from the remote configuration decide on the flags, and the user's account
 * completes the person's data. Nothing is stored here; the caller puts the result into use.
 */
import type { Beneficiary, BeneficiaryProfile } from '@/records/beneficiary';
import { getJsonRC } from '@/services/firebase';
import type { SSOProfile } from '@/services/profile';
import {
  customBenefitsHTML,
  type GroupIds,
  isBeneficiaryVorna,
  isPharmacyAuthorized,
} from './companyFlags';

/** The state of the app for a chosen profile of the signed-in user. */
export function profileState(profile: BeneficiaryProfile, user: Partial<SSOProfile>) {
  const company = profile.company ?? {};
  // The two lists work in opposite ways: a listed group gets the wallet but loses the pharmacy
  // benefit. With both lists empty, there is no wallet and the pharmacy is on.
  const withWallet = getJsonRC<GroupIds>('vorna_benefits_authorized_companies', []);
  const withoutPharmacy = getJsonRC<GroupIds>('pharmacy_benefit_not_authorized_companies', []);
  // If a parameter name occurs twice, the last entry wins in `companyFeatureToggle`, whereas
  // `getParameter` takes the first.
  return {
    beneficiary: withOwnData(profile.beneficiary ?? {}, user),
    company,
    customBenefitsHTML: customBenefitsHTML(company),
    isBeneficiaryVorna: isBeneficiaryVorna(company, withWallet),
    isPharmacyAuthorized: isPharmacyAuthorized(company, withoutPharmacy),
    companyFeatureToggle: Object.fromEntries(
      company.parameters?.flatMap((entry) => (entry?.name ? [[entry.name, entry]] : [])) ?? [],
    ),
    companyFirebaseParameters: profile.companyFirebaseParameters ?? null,
  };
}

/** Puts the name, e-mail and phone of the user's account before those that the company has. */
function withOwnData(beneficiary: Beneficiary, own: Partial<SSOProfile>): Beneficiary {
  const { person } = beneficiary;
  if (!person) return beneficiary;
  const { emails, phones } = person;
  // A list that is missing stays missing, even if the account has an e-mail or phone to add.
  return {
    ...beneficiary,
    person: {
      ...person,
      name: own.name || person.name,
      emails:
        own.email && emails
          ? [{ __typename: 'Beneficiary_Email', email: own.email }, ...emails]
          : emails,
      phones:
        own.mobileNumber && phones
          ? [{ __typename: 'Beneficiary_Phone', phone: own.mobileNumber }, ...phones]
          : phones,
    },
  };
}
