import type { Beneficiary, LocalInvite } from '@/records/beneficiary';

/** The family with the typed data of the invited dependents. Undefined if one of them isn't in it. */
export function withInvited(
  family: Beneficiary,
  invited: readonly LocalInvite[],
): Beneficiary | undefined {
  const dependents = family.dependents ?? [];
  const isKnown = ({ id }: LocalInvite) =>
    dependents.some((dependent) => Number(dependent?.id) === Number(id));
  if (!invited.every(isKnown)) return undefined;

  return {
    ...family,
    dependents: dependents.map((dependent) => {
      const invite = invited.find(({ id }) => Number(id) === Number(dependent?.id));
      if (!dependent || !invite) return dependent;
      const { cpf, phone, email } = invite;
      return {
        ...dependent,
        person: { ...dependent.person, identity: cpf, emails: [{ email }], phones: [{ phone }] },
      };
    }),
  };
}
