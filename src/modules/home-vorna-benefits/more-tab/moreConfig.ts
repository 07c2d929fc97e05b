import BadgePercent from 'lucide-react-native/icons/badge-percent';
import CreditCard from 'lucide-react-native/icons/credit-card';
import FileText from 'lucide-react-native/icons/file-text';
import KeyRound from 'lucide-react-native/icons/key-round';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { Target } from '@/services/navigation';

export const Icons = {
  ReceiptDiscount: BadgePercent,
  KeySquare: KeyRound,
  ProfileTwoUserIcon: UsersRound,
  CardIcon: CreditCard,
  SmsIcon: MessageCircle,
  DocumentTextIcon: FileText,
};

type Place =
  | { mainRoute: 'programs'; redirect: 'programs/index' }
  | {
      mainRoute: 'more';
      redirect:
        | 'more/security'
        | 'more/dependents-list'
        | 'more/my-cards'
        | 'more/contact-us-vorna'
        | 'more/support-vorna';
    };

/** A row of the menu: it opens `redirect` inside the root route `mainRoute`. */
export type SettingRow = Place & {
  label: string;
  description: string;
  iconName: keyof typeof Icons;
};

const settings: SettingRow[] = [
  {
    mainRoute: 'programs',
    redirect: 'programs/index',
    label: 'Programas da Indústria',
    description: 'Cadastre-se para receber mais descontos',
    iconName: 'ReceiptDiscount',
  },
  {
    mainRoute: 'more',
    redirect: 'more/security',
    label: 'Segurança',
    description: 'Senha, autenticação, biometria',
    iconName: 'KeySquare',
  },
  {
    mainRoute: 'more',
    redirect: 'more/dependents-list',
    label: 'Dependentes',
    description: 'Contas e convites',
    iconName: 'ProfileTwoUserIcon',
  },
  {
    mainRoute: 'more',
    redirect: 'more/my-cards',
    label: 'Meus Cartões',
    description: 'Dados dos cartões',
    iconName: 'CardIcon',
  },
  {
    mainRoute: 'more',
    redirect: 'more/contact-us-vorna',
    label: 'Fale conosco',
    description: 'Como podemos te ajudar?',
    iconName: 'SmsIcon',
  },
  {
    mainRoute: 'more',
    redirect: 'more/support-vorna',
    label: 'Suporte',
    description: 'Documentos e termos de uso',
    iconName: 'DocumentTextIcon',
  },
];

export const moreConfig = { settings };

/** What the row opens, as `navigate` takes it. */
export const targetOf = ({ mainRoute, redirect }: SettingRow): Target =>
  mainRoute === 'more' ? [mainRoute, { screen: redirect }] : [mainRoute, { screen: redirect }];
