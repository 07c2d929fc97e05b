import { useRoute } from '@/services/navigation';
import { GoBack } from '../GoBack';
import { ChangeCardPassword } from './ChangeCardPassword';

/** Changes the PIN of a wallet card. */
export const ChangeCardPasswordScreen = () => {
  const card = useRoute<'more/change-card-password'>().params?.card;
  return card ? <ChangeCardPassword card={card} /> : <GoBack />;
};
