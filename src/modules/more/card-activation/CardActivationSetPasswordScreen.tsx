import { useRoute } from '@/services/navigation';
import { GoBack } from '../GoBack';
import { ActivateCard } from './ActivateCard';

/** Asks the holder for a PIN, and activates the card with it. */
export const CardActivationSetPasswordScreen = () => {
  const card = useRoute<'more/card-activation-set-password'>().params?.card;
  return card ? <ActivateCard card={card} /> : <GoBack />;
};
