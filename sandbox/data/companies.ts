/** A company as the business gateway gives it, with the enrolment numbers of its people. */
export interface Company {
  /**
   * Compared with `===` when people.ts looks for an employer, so it stays a string such as '1041'.
   * An id that a person names and this list lacks makes `people` throw.
   */
  id: string;
  name: string;
  businessName: string;
  /**
   * The id is passed in separately, but the name is cut from the first two words of the company's
   * name, whatever they are: 'Vale da Lua Tecidos' gives 'Grupo Vale da'.
   */
  group: { id: string; name: string };
  /**
   * A list of entries in the order in which they were written, not a lookup by name. A setting
   * that a company lacks has no entry at all, rather than one with the value 'false', so a reader
   * has to cope with both a missing name and an empty list.
   */
  parameters: CompanyParameter[];
  /**
   * `company` leaves this empty; a company that has numbers gets them by spreading its result and
   * replacing the field, as '1086' does with 'CS2024'.
   */
  enrollments: string[];
  /** For companies whose people see list price, discount and paid price in place of limits and shares. */
  appBenefits?: AppBenefits;
}

export interface AppBenefits {
  /**
   * Built from the `origin` given to `companies`, so the address points at the running sandbox.
   * Without an origin it is just the path '/pages/banner.svg'.
   */
  urlBanner: string[];
  isCopaymentBenefitEnabled: boolean;
  /**
   * Headings in the order list price, discount, paid price: 'Valor total', 'Desconto', 'Você
   * pagou'.
   */
  statmentColumnTexts: { first: string; second: string; third: string };
}

interface CompanyParameter {
  name: string;
  /**
   * Text even for switches and numbers: a limit of 45 days is '45', and readers have to convert
   * it.
   */
  value: string;
  description: string;
  /**
   * 'BOOLEAN' just for the exact texts 'true' and 'false'. Anything else is 'STRING', also digits
   * such as '45'.
   */
  type: string;
}

/** Lets people send the invoices of purchases for this many days. */
const invoiceSending = {
  PermiteEnvioChaveDanfeApp: 'true',
  LimiteDiasEnvioChaveDanfe: '45',
};

/** All companies. `origin` is the sandbox's own, which also has the companies' web pages. */
export const companies = (origin = ''): Company[] => [
  company('1011', '11', 'Vale da Lua Tecidos', {
    ExigeToken: 'true',
    UtilizaCartaoTemporario: 'true',
  }),
  company('1041', '41', 'Pedra Clara Alimentos', {
    PermiteDigitalizacaoApp: 'true',
    PermiteReembolso: 'true',
    ReembolsoExigeConta: 'true',
    ExigeToken: 'true',
    HabilitaClarityApp: 'true',
    NovaApiReceitas: 'true',
    LimiteDiasEnvioReceita: '30',
    ValidaReceitaIA: 'true',
    HabilitaTavelmiraStoreApp: 'true',
    HabilitaIntegraçãoPBMApp: 'true',
    ...invoiceSending,
  }),
  company('1052', '52', 'Rota Serena Transportes', { PermiteDigitalizacaoApp: 'true' }),
  company('1063', '63', 'Casa Jacuruna Móveis', {}),
  company('1074', '74', 'Ipê Dourado Tecnologia', {
    HabilitaReconhecimentoFacialApp: 'true',
    InterceptaLoginColetaBiometriaFacialApp: 'true',
  }),
  company('1075', '75', 'Farol da Barra Energia', {
    InterceptaLoginColetaBiometriaFacialApp: 'true',
  }),
  {
    ...company('1086', '86', 'Campo Sereno Papéis', {
      HabilitaReconhecimentoFacialApp: 'true',
      UtilizaCartaoTemporario: 'Troca o número do cartão a cada compra',
      ValidarMatriculaAppPortalBeneficiario: 'true',
    }),
    enrollments: ['CS2024'],
  },
  {
    ...company('1097', '97', 'Mata Mansa Livros', {
      PermiteDigitalizacaoApp: 'true',
      NovaApiReceitas: 'true',
      LimiteDiasEnvioReceita: '30',
      ...invoiceSending,
    }),
    appBenefits: {
      urlBanner: [`${origin}/pages/banner.svg`],
      isCopaymentBenefitEnabled: false,
      statmentColumnTexts: { first: 'Valor total', second: 'Desconto', third: 'Você pagou' },
    },
  },
  company('1180', '180', 'Quelba Serviços', {
    PermiteDigitalizacaoApp: 'true',
    LimiteDiasEnvioReceita: '30',
  }),
  company('1163', '163', 'Vereda Azul Seguros', {
    DesbloqueioContaApp: 'true',
    ValidaBiometriaFacialEsqueciSenhaApp: 'true',
  }),
  company('1118', '118', 'Lago Manso Tecelagem', {}),
  company('1129', '129', 'Alto da Serra Cafés', {
    MeuBeneficioPersonalizado: `As regras do benefício estão em ^${origin}/pages/my-benefit^`,
  }),
  company('1252', '252', 'Serra Azul Cimentos', {
    PermiteDigitalizacaoApp: 'true',
    LimiteDiasEnvioReceita: '60',
    ...invoiceSending,
  }),
  company('1279', '279', 'Lagoa Mansa Metais', { PermiteReembolso: 'true' }),
  company('1271', '271', 'Enseada Clara Hotéis', {
    ExigeToken: 'true',
    UtilizaCartaoTemporario: 'true',
    HabilitaTavelmiraStoreApp: 'true',
  }),
  company('1282', '282', 'Monte Areia Papelaria', {
    PermiteReembolso: 'true',
    ReembolsoExigeConta: 'true',
    ReembolsoAceitaContaDeTerceiro: 'true',
  }),
];

/** A company's parameter as the gateway gives it. */
export const parameter = (name: string, value: string): CompanyParameter => ({
  name,
  value,
  description: descriptions[name] ?? name,
  type: value === 'true' || value === 'false' ? 'BOOLEAN' : 'STRING',
});

/**
 * Keys must match the parameter names exactly, accents included. A name without an entry is
 * described by itself: 'UtilizaCartaoTemporario' gets 'UtilizaCartaoTemporario' as its
 * description. `parameter` reads this table when it is called, so it can't be called before the
 * module has finished loading.
 */
const descriptions: Record<string, string> = {
  DesbloqueioContaApp: 'Permite desbloquear a conta pela validação facial',
  ValidaBiometriaFacialEsqueciSenhaApp: 'Pede a validação facial para criar uma nova senha',
  ExigeToken: 'Exige token na compra',
  HabilitaClarityApp: 'Habilita a gravação de sessões do aplicativo',
  HabilitaIntegraçãoPBMApp: 'Habilita os programas da indústria',
  HabilitaReconhecimentoFacialApp: 'Habilita o reconhecimento facial no aplicativo',
  HabilitaTavelmiraStoreApp: 'Habilita a farmácia on-line no aplicativo',
  InterceptaLoginColetaBiometriaFacialApp: 'Pede a validação facial depois do login',
  LimiteDiasEnvioChaveDanfe: 'Dias para enviar a nota fiscal de uma compra',
  LimiteDiasEnvioReceita: 'Dias para enviar a receita de uma compra',
  MeuBeneficioPersonalizado: 'Página de benefícios da empresa',
  NovaApiReceitas: 'Permite enviar receitas antes da compra',
  PermiteDigitalizacaoApp: 'Permite enviar receitas pelo aplicativo',
  PermiteEnvioChaveDanfeApp: 'Permite enviar notas fiscais pelo aplicativo',
  PermiteReembolso: 'Permite pedir reembolso pelo aplicativo',
  ReembolsoAceitaContaDeTerceiro: 'Paga o reembolso também na conta de outra pessoa',
  ReembolsoExigeConta: 'Pede a conta bancária com cada reembolso',
  ValidaReceitaIA: 'Valida as receitas antes do envio',
  ValidarMatriculaAppPortalBeneficiario: 'Valida a matrícula no cadastro',
};

/**
 * Turns the short form of the list above into the gateway's shape, with new arrays and objects on
 * each call. It has no argument for `enrollments` or `appBenefits`; companies that need them
 * spread the result into a larger literal, where the later fields win.
 */
const company = (
  id: string,
  groupId: string,
  name: string,
  parameters: Record<string, string>,
): Company => ({
  id,
  name,
  businessName: `${name} Ltda.`,
  group: { id: groupId, name: `Grupo ${name.split(' ').slice(0, 2).join(' ')}` },
  parameters: Object.entries(parameters).map(([key, value]) => parameter(key, value)),
  enrollments: [],
});
