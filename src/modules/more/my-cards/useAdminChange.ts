import { useState } from 'react';
import { useExclusive } from '@/services/exclusive';
import { useStatus } from '@/services/status';
import { getFirstName, type MemberCard } from './familyProfiles';
import type { useFamilyCards } from './useFamilyCards';
import { useUpdateAdmin } from './useUpdateAdmin';

type Change = { member: MemberCard; profileId: string; admin: boolean };

/**
 * Gives a family member the right to see the family's cards, or takes it away. The user has to confirm
 * each change, and a message tells the result.
 */
export function useAdminChange({ profileIdOf, patchAdmin }: ReturnType<typeof useFamilyCards>) {
  const runUpdateAdmin = useUpdateAdmin();
  const { addError } = useStatus();
  /** The change that the user still has to confirm. */
  const [asked, setAsked] = useState<Change>();
  const [done, setDone] = useState<{ change: string; userName: string; isAdminEnabled: boolean }>();

  const [confirm, isBusy] = useExclusive(async () => {
    if (!asked) return;
    const { member, profileId, admin } = asked;
    try {
      await runUpdateAdmin(profileId, admin);
    } catch {
      addError({ message: 'Não foi possível atualizar a permissão. Tente novamente.' });
      return;
    }
    patchAdmin(profileId, admin);
    const userName = getFirstName(member.cardName || member.name);
    setDone({ change: `${profileId} ${admin}`, userName, isAdminEnabled: admin });
    setAsked(undefined);
  });

  return {
    asked,
    done,
    isBusy,
    confirm,
    ask(member: MemberCard, admin: boolean) {
      if (asked || isBusy) return;
      const profileId = profileIdOf(member);
      if (profileId) setAsked({ member, profileId: String(profileId), admin });
      else {
        addError({
          message: 'Não foi possível identificar o perfil desse dependente. Tente novamente.',
        });
      }
    },
    cancel: () => {
      if (!isBusy) setAsked(undefined);
    },
    dismissDone: () => setDone(undefined),
  };
}
