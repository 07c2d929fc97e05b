import { useRoute } from '@/services/navigation';
import { GoBack } from '../GoBack';
import { PharmacyCard } from './PharmacyCard';

/** Shows the pharmacy benefit's card of one family member. */
export const CardDetailsPharmacyScreen = () => {
  const { params } = useRoute<'more/card-details-pharmacy'>();
  const { card, holder, dependents = [] } = params ?? {};
  return card ? <PharmacyCard card={card} holder={holder} dependents={dependents} /> : <GoBack />;
};
