import { useState } from 'react';
import type { SelectedUser } from '@/records/prescription';
import type { CurrentSale } from '@/records/purchase';
import { logEvent } from '@/services/analytics';
import { selectedUser } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { isPurchase, useIsOnItsWay, useSending } from '@/services/prescriptions';
import { useWaitingPictures } from '../send/useWaitingPictures';
import { useFamily } from '../useFamily';
import { useNewPicture } from './useNewPicture';

/** Leads from "Anexar receita" to the summary: asks for the person, takes the picture and has it checked. */
export function useAttachment(sale: CurrentSale | null) {
  const { navigate } = useNavigation();
  const { self, dependentsWithCard, hasDependents } = useFamily();
  const [chosen, setChosen] = useState<SelectedUser>();
  /** Whether the person is chosen for a new picture or for those that wait to be sent. */
  const [asking, setAsking] = useState<'picture' | 'waiting'>();
  const person = chosen ?? self;
  const running = useSending();
  const isOnItsWay = useIsOnItsWay(sale);
  const { records = [], hasWaiting } = useWaitingPictures(sale);

  const goToSummary = (beneficiary: SelectedUser) =>
    navigate('prescription/send', { beneficiary, saleData: sale });
  const { take, ...picture } = useNewPicture({
    cardNumber: person.cardNumber,
    sale,
    onSaved: () => goToSummary(person),
  });

  // A purchase already belongs to a person. Other prescriptions can be for any member of the family.
  const mustAsk = !isPurchase(sale) && hasDependents;

  const ownerOf = (cardNumber: string | null | undefined) =>
    [self, ...dependentsWithCard.map(selectedUser)].find(
      (member) => member.cardNumber === cardNumber,
    );

  return {
    ...picture,
    hasWaiting,
    attach() {
      logEvent('onAttachmentPress');
      if (mustAsk) setAsking('picture');
      else take();
    },
    sendWaiting() {
      // Older pictures don't tell for whom they were taken.
      const isKnown = records.every(({ cardNumber }) => ownerOf(cardNumber));
      // Those that are being sent are for the person who was chosen then.
      if (!isKnown && isOnItsWay) return goToSummary(ownerOf(running?.sender.cardNumber) ?? person);
      if (!isKnown && mustAsk) return setAsking('waiting');
      // The pictures' numbers don't tell the newest one, because they begin anew after a sign-out.
      const [newest] = [...records].sort(
        (one, other) => Number(other.created_at) - Number(one.created_at),
      );
      goToSummary(ownerOf(newest?.cardNumber) ?? person);
    },
    /** The properties of the sheet that asks for the person. Undefined while it is closed. */
    chooser: asking && {
      user: self,
      dependents: dependentsWithCard,
      onClose: () => setAsking(undefined),
      onSelect(user: SelectedUser) {
        setAsking(undefined);
        if (asking === 'waiting') return goToSummary(user);
        setChosen(user);
        take();
      },
    },
  };
}

export type Attachment = ReturnType<typeof useAttachment>;
