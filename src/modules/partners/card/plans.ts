/*
 * Holds the plans that the card page sells, ready to be shown. Shared wording is spread into each
 * plan, and two small helpers build the sign-up address and number the benefit rows. This happens
 * once, when the module loads. Prices and discounts are finished text and nothing calculates them.
 */
import { settings } from '@/settings';

export interface PartnerPlan {
  /**
   * Serves as the React key in PlansSection, so it has to be unique among the plans.
   */
  id: number;
  /** Marks the plan that is recommended. */
  isBestBenefit: boolean;
  title: string;
  /** The price without the discount. */
  oldValue: string;
  planInstallmentQuantity: string;
  planInstallmentPrice: string;
  planInstallmentMonth: string;
  planDiscount: string;
  /** The address of the page to sign up for the plan. */
  link: string;
  /**
   * The ids are unique only within one plan: 5 is "Vacinas" in the first and "Pacote cirúrgico" in
   * the second.
   */
  description: { id: number; label: string; value: string }[];
}

/**
 * The site setting has to end with a slash, because the path follows it directly. Neither code is
 * escaped, so both must already be valid in a query string.
 */
const link = (plan: string) =>
  `${settings.URL_RUVO_CARD_SITE}cadastre-se?plan_code=${plan}&partner=${settings.RUVO_PARTNER_CODE}`;

/**
 * Numbers the rows from 1 by position, so moving a row changes its id.
 */
const benefits = (rows: [label: string, value: string][]) =>
  rows.map(([label, value], at) => ({ id: at + 1, label, value }));

/**
 * A new percentage also needs new prices by hand: 15% off 39,90 is 33,915, written as R$33,90
 * below.
 */
const offer = {
  planInstallmentQuantity: '12x',
  planInstallmentMonth: '/mês',
  planDiscount: '(15% de desconto para clientes Tavelmira Vorna)',
};

export const plans: PartnerPlan[] = [
  {
    ...offer,
    id: 1,
    isBestBenefit: false,
    title: 'Plano Básico',
    oldValue: '12x R$39,90/mês',
    planInstallmentPrice: 'R$33,90',
    link: link('ruvo_basic_tavelmira'),
    description: benefits([
      ['Dependentes sem custo adicional', 'Até 4 (quatro)'],
      ['Consultas presenciais', 'A partir de R$ 55,00'],
      ['Pronto atendimento online', 'Sem custo e ilimitado'],
      ['Exames de laboratório', 'Até 50% de desconto'],
      ['Vacinas', 'Até 10% de desconto'],
      ['Nutricionista e Psicólogo Online', 'A partir de R$ 36,00'],
      ['Tele Especialidades', 'A partir de R$ 49,50'],
    ]),
  },
  {
    ...offer,
    id: 2,
    isBestBenefit: true,
    title: 'Plano Plus',
    oldValue: '12x R$59,90/mês',
    planInstallmentPrice: 'R$50,90',
    link: link('ruvo_plus_tavelmira'),
    description: benefits([
      ['Dependentes sem custo adicional', 'Até 4 (quatro)'],
      ['Consultas presenciais', 'A partir de R$ 49,00'],
      ['Pronto atendimento online', 'Sem custo e ilimitado'],
      ['Exames de laboratório', 'Até 60% de desconto'],
      ['Pacote cirúrgico', 'Descontos e financiamento'],
      ['Vacinas', 'Até 15% de desconto'],
      ['Nutricionista e Psicólogo Online', 'A partir de R$ 36,00'],
      ['Tele Especialidades', 'A partir de R$ 49,50'],
    ]),
  },
];
