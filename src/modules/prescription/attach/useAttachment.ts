import { useState } from 'react';
import type { SelectedUser } from '@/records/prescription';
import type { CurrentSale } from '@/records/purchase';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { isPurchase } from '@/services/prescriptions';
import { useFamily } from '../useFamily';
import { useNewPicture } from './useNewPicture';

/** The way from "Anexar receita" to the summary: for whom, which picture, and its check. */
export function useAttachment(sale: CurrentSale | null) {
  const { navigate } = useNavigation();
  const { self, dependentsWithCard, hasDependents } = useFamily();
  const [chosen, setChosen] = useState<SelectedUser>();
  /** What the choice of a person is for. */
  const [asking, setAsking] = useState<'picture' | 'waiting'>();
  const person = chosen ?? self;

  const goToSummary = (beneficiary: SelectedUser) =>
    navigate('prescription/send', { beneficiary, saleData: sale });
  const { take, ...picture } = useNewPicture({
    cardNumber: person.cardNumber,
    sale,
    onSaved: () => goToSummary(person),
  });

  // A purchase has its person; otherwise it may be for anybody of the family.
  const mustAsk = !isPurchase(sale) && hasDependents;

  return {
    ...picture,
    attach() {
      logEvent('onAttachmentPress');
      if (mustAsk) setAsking('picture');
      else take();
    },
    sendWaiting() {
      if (mustAsk) setAsking('waiting');
      else goToSummary(person);
    },
    /** Properties of the chooser while it is shown. */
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
