import type { Target } from '@/services/navigation';
import { quelba } from '@/settings';
import type { Icons } from './Icons';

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

/** A row of the menu. It opens the screen `redirect` of the stack `mainRoute`. */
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

export const moreConfig = {
  /** The stack that most rows open. */
  frontEndUrl: 'more',
  settings,
  quelba,
} as const;

/**
 * The arguments for `navigate` that open the screen of the row. Both branches give the same, but only with
 * a branch for each stack can the compiler check that the screen belongs to the stack.
 */
export const targetOf = ({ mainRoute, redirect }: SettingRow): Target =>
  mainRoute === 'more' ? [mainRoute, { screen: redirect }] : [mainRoute, { screen: redirect }];
