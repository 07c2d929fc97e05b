/*
 * Maps the icon names that the profile module uses for its settings to the drawings from lucide.
 * The names are only keys, so a setting can name its icon without importing a drawing. Each icon
 * has its own import path, so the rest of the set need not be loaded.
 */
import type { LucideIcon } from 'lucide-react-native';
import CheckCheck from 'lucide-react-native/icons/check-check';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Gift from 'lucide-react-native/icons/gift';
import IdCard from 'lucide-react-native/icons/id-card';
import KeyRound from 'lucide-react-native/icons/key-round';
import List from 'lucide-react-native/icons/list';
import Mail from 'lucide-react-native/icons/mail';
import RectangleEllipsis from 'lucide-react-native/icons/rectangle-ellipsis';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { SettingIcon } from '@/modules/profile';

/**
 * A name added to SettingIcon without an entry here fails to compile.
 */
export const icons: Readonly<Record<SettingIcon, LucideIcon>> = {
  CardAccountDetailOutlineIcon: IdCard,
  GiftOutlineIcon: Gift,
  UsersOutlineIcon: UsersRound,
  KeyOutlineIcon: KeyRound,
  DoneAllIcon: CheckCheck,
  CardIcon: CreditCard,
  SyncOutlineIcon: RefreshCw,
  MailOutlineIcon: Mail,
  ListIcon: List,
  CardPinIcon: RectangleEllipsis,
};
