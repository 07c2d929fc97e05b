import type { BalanceItem, ExtractModel } from '@/records/wallet';

const names: { readonly [Model in ExtractModel]: string } = {
  PHARMACY: 'Farmácia',
  MEAL: 'Refeição',
  FOOD: 'Alimentação',
  FOOD_MEAL: 'Alimentação & Refeição',
  FUEL: 'Mobilidade',
  AWARD: 'Premiação',
  HOME_OFFICE: 'Home Office',
  INCENTIVE: 'Vorna Tivaro',
  CORPORATIVE: 'Despesas corporativas',
  EDUCATION: 'Educação',
  CHRISTMAS: 'Natal',
  FREE_BALANCE: 'Saldo livre',
  DEFAULT: '',
};

/** The name of a benefit in the new interface. Unknown benefits keep the title that the gateway gives. */
export const benefitName = ({ model, title }: Pick<BalanceItem, 'model' | 'title'>) =>
  names[model] || title;

/** The name of a balance in a list. Balances of the pharmacy benefit have the name of their credit. */
export const balanceName = (balance: Pick<BalanceItem, 'model' | 'title' | 'isSpecialCredit'>) => {
  if (balance.isSpecialCredit) return balance.title.replace('Adicional - lista', 'Saldo');
  return balance.model === 'PHARMACY' ? 'Saldo' : benefitName(balance);
};
