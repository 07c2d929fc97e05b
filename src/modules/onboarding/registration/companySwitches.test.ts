/*
 * Checks how the parameters of a person's companies become the two switches of the registration.
 */
import { type CompanyProfile, companySwitches } from './companySwitches';

const FACIAL = 'HabilitaReconhecimentoFacialApp';
const ENROLLMENT = 'ValidarMatriculaAppPortalBeneficiario';

/**
 * Builds a profile from name and value pairs, without the nulls that the last case writes out by
 * hand.
 */
const company = (...parameters: [string, string | null][]): CompanyProfile => ({
  company: { parameters: parameters.map(([name, value]) => ({ name, value })) },
});

// Only the exact text 'true' switches on. A later company overrules an earlier one, but only if it
// has the parameter itself.
test.each<[string, CompanyProfile[], boolean, boolean]>([
  ['both', [company([FACIAL, 'true'], [ENROLLMENT, 'true'])], true, true],
  ['any other text', [company([FACIAL, 'True'], [ENROLLMENT, '1'])], false, false],
  [
    'the last word of two companies',
    [company([FACIAL, 'true']), company([FACIAL, 'false'])],
    false,
    false,
  ],
  [
    'the only word of two companies',
    [company([FACIAL, 'true']), company([ENROLLMENT, 'true'])],
    true,
    true,
  ],
  [
    'gaps',
    [company([FACIAL, 'true']), { company: null }, { company: { parameters: null } }],
    true,
    false,
  ],
])('reads %s', (_, profiles, shoudIncludeLiveness, enableEnrollment) => {
  expect(companySwitches(profiles)).toEqual({ shoudIncludeLiveness, enableEnrollment });
});
