import { useRoute } from '@/services/navigation';
import { GoBack } from '../GoBack';
import { ActivateCard } from './ActivateCard';

/** Activates the card that was found by its number, with a PIN of the holder's choice. */
export const CardActivationSetPasswordScreen = () => {
  const card = useRoute<'more/card-activation-set-password'>().params?.card;
  return card ? <ActivateCard card={card} /> : <GoBack />;
};
