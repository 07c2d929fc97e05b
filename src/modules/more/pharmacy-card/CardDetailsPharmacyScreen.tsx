import { useRoute } from '@/services/navigation';
import { GoBack } from '../GoBack';
import { PharmacyCard } from './PharmacyCard';

/** One family member's card of the pharmacy benefit. */
export const CardDetailsPharmacyScreen = () => {
  const { params } = useRoute<'more/card-details-pharmacy'>();
  const { card, holder, dependents = [] } = params ?? {};
  return card ? <PharmacyCard card={card} holder={holder} dependents={dependents} /> : <GoBack />;
};
