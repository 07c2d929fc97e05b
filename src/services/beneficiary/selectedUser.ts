import type { FamilyMember } from '@/records/beneficiary';
import type { SelectedUser } from '@/records/prescription';

/** Gives the data of a family member for whom the app does something. */
export const selectedUser = ({ person, profile, activeCard }: FamilyMember): SelectedUser => ({
  name: person?.name ?? '',
  id: profile?.id ?? '',
  cardNumber: activeCard?.number ?? '',
});
