import { useRoute } from '@/services/navigation';
import { GoBack } from '../GoBack';
import { ChangeCardPassword } from './ChangeCardPassword';

/** Gives a wallet card a new PIN. */
export const ChangeCardPasswordScreen = () => {
  const card = useRoute<'more/change-card-password'>().params?.card;
  return card ? <ChangeCardPassword card={card} /> : <GoBack />;
};
