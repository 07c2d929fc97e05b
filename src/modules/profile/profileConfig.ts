/*
 * Describes the rows of the settings list as data and turns a row into arguments for `navigate`.
 * The `Place` union ties each stack to the screens it may open, so the compiler rejects a row with
 * a wrong pair. A list reads the rows from `profileConfig.settings` and passes the chosen one to
 * `targetOf`.
 */
import type { CardEdit } from '@/routes/profile';
import type { Target } from '@/services/navigation';
import { quelba } from '@/settings';

/** The names of the icons. The list that shows the rows decides how each icon looks. */
export type SettingIcon =
  | 'CardAccountDetailOutlineIcon'
  | 'GiftOutlineIcon'
  | 'UsersOutlineIcon'
  | 'KeyOutlineIcon'
  | 'DoneAllIcon'
  | 'CardIcon'
  | 'SyncOutlineIcon'
  | 'MailOutlineIcon'
  | 'ListIcon'
  | 'CardPinIcon';

/**
 * The card password screen has its own member because it alone needs a `type`. Leaving that out of
 * such a row doesn't compile.
 */
type Place =
  | { mainRoute: 'cards'; redirect: 'cards/virtual-card' }
  | { mainRoute: 'refund'; redirect: 'refund/my-refunds' }
  | {
      /**
       * A new profile screen must be added to this union before a row can point to it.
       */
      mainRoute: 'profile';
      redirect:
        | 'profile/personal-info'
        | 'profile/my-profile'
        | 'profile/dependents'
        | 'profile/change-password'
        | 'profile/all-transactions'
        | 'profile/contact-us';
    }
  | { mainRoute: 'profile'; redirect: 'profile/change-password-card'; type: CardEdit };

/** A row of the settings list. It opens the screen `redirect` of the stack `mainRoute`. */
export type SettingRow = Place & { label: string; description: string; iconName: SettingIcon };

/**
 * The array order is the order of the settings. Two rows share the screen
 * `profile/change-password-card` and differ in `type`, so `redirect` doesn't identify a row, while
 * `label` does.
 */
const rows: SettingRow[] = [
  {
    mainRoute: 'profile',
    redirect: 'profile/personal-info',
    label: 'Meus dados',
    description: 'Seus dados cadastrais',
    iconName: 'CardAccountDetailOutlineIcon',
  },
  {
    mainRoute: 'profile',
    redirect: 'profile/my-profile',
    label: 'Meu benefício',
    description: 'Entenda mais sobre o benefício',
    iconName: 'GiftOutlineIcon',
  },
  {
    mainRoute: 'profile',
    redirect: 'profile/dependents',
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
    mainRoute: 'profile',
    redirect: 'profile/change-password-card',
    label: 'Ativar cartão',
    description: 'Ative o seu cartão',
    iconName: 'DoneAllIcon',
    type: 'activate-card',
  },
  {
    mainRoute: 'profile',
    redirect: 'profile/change-password',
    label: 'Trocar senha',
    description: 'Seus dados cadastrais',
    iconName: 'KeyOutlineIcon',
  },
  {
    mainRoute: 'profile',
    redirect: 'profile/change-password-card',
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
    mainRoute: 'profile',
    redirect: 'profile/all-transactions',
    label: 'Transações',
    description: 'Veja todas as suas transações (exceto farmácia)',
    iconName: 'ListIcon',
  },
  {
    mainRoute: 'profile',
    redirect: 'profile/contact-us',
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

/** The screen that the row opens, as arguments for `navigate`. */
export function targetOf(row: SettingRow): Target {
  // This check comes before those on the stack, because the last branch would open the same screen
  // without its `type`. For example, "Ativar cartão" gives ['profile', { screen:
  // 'profile/change-password-card', params: { type: 'activate-card' } }].
  if (row.redirect === 'profile/change-password-card')
    return [row.mainRoute, { screen: row.redirect, params: { type: row.type } }];
  // With a branch for each stack, the compiler can check that the screen belongs to the stack.
  if (row.mainRoute === 'cards') return [row.mainRoute, { screen: row.redirect }];
  if (row.mainRoute === 'refund') return [row.mainRoute, { screen: row.redirect }];
  // Only profile screens without parameters are left. "Meus dados" gives ['profile', { screen:
  // 'profile/personal-info' }].
  return [row.mainRoute, { screen: row.redirect }];
}
