/*
 * Ties the icon names that the rows of the menu carry to components, so that a row stays plain
 * data and a name without an icon does not compile.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import FileText from 'lucide-react-native/icons/file-text';
import KeyRound from 'lucide-react-native/icons/key-round';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import UsersRound from 'lucide-react-native/icons/users-round';
import { ReceiptDiscount } from '@/components/icons';

export const Icons = {
  ReceiptDiscount,
  KeySquare: KeyRound,
  ProfileTwoUserIcon: UsersRound,
  CardIcon: CreditCard,
  SmsIcon: MessageCircle,
  DocumentTextIcon: FileText,
};
