import { MODULE, PROFILE_SCREEN } from '@/routes';
import { quelba } from '@/settings';

/** A row of the settings list: it opens `redirect` inside the root route `mainRoute`. */
export type SettingRow = {
  mainRoute: string;
  redirect: string;
  label: string;
  description: string;
  iconName: string;
  type?: 'activate-card' | 'change-password-card';
};

const rows: SettingRow[] = [
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.PERSONAL_INFO,
    label: 'Meus dados',
    description: 'Seus dados cadastrais',
    iconName: 'CardAccountDetailOutlineIcon',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.MY_PROFILE,
    label: 'Meu benefício',
    description: 'Entenda mais sobre o benefício',
    iconName: 'GiftOutlineIcon',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.DEPENDENTS,
    label: 'Dependentes',
    description: 'Veja o status dos seus dependentes',
    iconName: 'UsersOutlineIcon',
  },
  {
    mainRoute: 'cards',
    redirect: 'cards/virtual-card',
    label: 'Cartão virtual',
    description: 'Veja aqui o seu cartão virtual',
    iconName: 'CardIcon',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.CHANGE_PASSWORD_CARD,
    label: 'Ativar cartão',
    description: 'Ative o seu cartão',
    iconName: 'DoneAllIcon',
    type: 'activate-card',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.CHANGE_PASSWORD,
    label: 'Trocar senha',
    description: 'Seus dados cadastrais',
    iconName: 'KeyOutlineIcon',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.CHANGE_PASSWORD_CARD,
    label: 'Trocar senha do cartão',
    description: 'Troque a senha do seu cartão',
    iconName: 'CardPinIcon',
    type: 'change-password-card',
  },
  {
    mainRoute: 'refund',
    redirect: 'refund/my-refunds',
    label: 'Reembolso',
    description: 'Tome seus medicamentos em dia',
    iconName: 'SyncOutlineIcon',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.ALL_TRANSACTIONS,
    label: 'Transações',
    description: 'Veja todas as suas transações (exceto farmácia)',
    iconName: 'ListIcon',
  },
  {
    mainRoute: MODULE.PROFILE,
    redirect: PROFILE_SCREEN.CONTACT_US,
    label: 'Fale conosco',
    description: 'Como podemos te ajudar?',
    iconName: 'MailOutlineIcon',
  },
];

export const profileConfig = {
  frontEndUrl: 'profile',
  settings: rows,
  quelba,
};
