import { useState } from 'react';
import type { SelectedUser } from '@/records/prescription';
import type { CurrentSale } from '@/records/purchase';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { isPurchase, useIsOnItsWay } from '@/services/prescriptions';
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
  const isOnItsWay = useIsOnItsWay(sale);

  const goToSummary = (beneficiary: SelectedUser) =>
    navigate('prescription/send', { beneficiary, saleData: sale });
  const { take, ...picture } = useNewPicture({
    cardNumber: person.cardNumber,
    sale,
    onSaved: () => goToSummary(person),
  });

  // A purchase already belongs to a person. Other prescriptions can be for any member of the family.
  const mustAsk = !isPurchase(sale) && hasDependents;

  return {
    ...picture,
    attach() {
      logEvent('onAttachmentPress');
      if (mustAsk) setAsking('picture');
      else take();
    },
    sendWaiting() {
      // The person of pictures that are being sent is known already.
      if (mustAsk && !isOnItsWay) setAsking('waiting');
      else goToSummary(person);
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
