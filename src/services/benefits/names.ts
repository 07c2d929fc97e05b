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

/** What the new interface calls a benefit; one that the app does not know goes by its own title. */
export const benefitName = ({ model, title }: Pick<BalanceItem, 'model' | 'title'>) =>
  names[model] || title;

/** The same in a list of balances, where the pharmacy benefit's are told apart by their credits. */
export const balanceName = (balance: Pick<BalanceItem, 'model' | 'title' | 'isSpecialCredit'>) => {
  if (balance.isSpecialCredit) return balance.title.replace('Adicional - lista', 'Saldo');
  return balance.model === 'PHARMACY' ? 'Saldo' : benefitName(balance);
};
