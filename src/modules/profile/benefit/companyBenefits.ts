/** A section of the benefit's rules. */
type BenefitText = { title?: string; description?: string };

/** The group of companies that has its own rules. */
const GROUP_WITH_SUBSIDY = '41';

/** The rules of the pharmacy benefit for people of this group of companies. */
export const handleCompanyBenefits = (
  groupId: string | number | null | undefined,
): readonly BenefitText[] =>
  String(groupId) === GROUP_WITH_SUBSIDY ? subsidisedBenefit : defaultBenefit;

/** Finds a web address between two "^" in a company's parameter. Undefined if there is none. */
export const findUrlInText = (text: string): string | undefined => text.match(/\^([^"^]+)\^/)?.[1];

/**
 * Used in both lists below, so an edit here changes what group 41 and all other groups read. The
 * shared sections must be declared before the lists, which read them while the module loads.
 * `handleCompanyBenefits` can stand above the lists because it reads them only when it is called.
 */
const card: BenefitText = {
  title: 'O cartão',
  description:
    'O cartão é pessoal e intransferível. A guarda e o uso dele são de responsabilidade do titular.',
};

/**
 * Third in the default list and seventh in the subsidised one. The latter also has a section
 * titled 'Rede credenciada', so the two titles must stay different to give distinct keys in
 * `MyBenefit`.
 */
const medicationList: BenefitText = {
  title: 'Lista de medicamentos e rede credenciada',
  description:
    'A lista de medicamentos e a rede credenciada mudam com frequência. Elas são publicadas no site do cartão Tavelmira e no aplicativo e podem ser alteradas sem aviso prévio. Cada estabelecimento responde pelos serviços que presta.',
};

/**
 * Comes last in both lists, and `MyBenefit` keeps that order on the screen.
 */
const audits: BenefitText = {
  title: 'Auditorias',
  description:
    'A Tavelmira pode realizar auditorias eletrônicas aleatórias do uso do benefício. Em caso de fraude, elas podem levar a penalidades.',
};

/**
 * Six sections for every group id other than 41. A missing id also ends here: `String(undefined)`
 * is 'undefined', which does not equal '41'. Callers get this very array and not a copy, so it is
 * typed as readonly.
 */
const defaultBenefit: readonly BenefitText[] = [
  card,
  {
    title: 'Compra de medicamentos',
    description:
      'Consulte o gestor do benefício na sua empresa sobre as regras de cobertura e os produtos incluídos.',
  },
  medicationList,
  {
    title: 'Saldo e extrato de movimentação',
    description:
      'O saldo, o extrato e outras informações sobre o uso do benefício estão no site do cartão e no aplicativo.',
  },
  {
    title: 'Solicitação de segunda via ou bloqueio de cartão',
    description:
      'Em caso de perda, roubo ou extravio, avise a Tavelmira imediatamente pelos canais de atendimento do site ou do aplicativo.',
  },
  audits,
];

/**
 * Nine sections for group 41. The first has no title and gets the key 'introduction' in
 * `MyBenefit`; a second one without a title would repeat that key. 'Utilização do benefício' has
 * no description, so it appears as a heading alone. The template strings keep their line breaks
 * and leading spaces, so the numbered steps start at the left margin of the source.
 */
const subsidisedBenefit: readonly BenefitText[] = [
  {
    description: `A sua empresa oferece este benefício aos funcionários e aos seus dependentes elegíveis*, para a compra de medicamentos e artigos de tratamento de saúde receitados por médicos ou dentistas. Parte do valor é subsidiada pela empresa, conforme a política de recursos humanos.

* Consulte na política de recursos humanos quem pode ser dependente.`,
  },
  card,
  { title: 'Utilização do benefício' },
  {
    title: 'Rede credenciada',
    description: `1. Encontre a rede credenciada no site ou no aplicativo.
2. No balcão, apresente a receita original, o cartão (físico ou virtual) e um documento de identidade com foto, todos em nome do paciente*.
3. O sistema de autorização confere as regras da política da empresa.
4. No caixa, apenas assine o comprovante, que autoriza o desconto em folha da parte não subsidiada.

* Menores de idade apresentam a certidão de nascimento.`,
  },
  {
    title: 'Reembolso',
    description: `1. Compre em qualquer farmácia.
2. Apresente a receita original.
3. Pague o valor integral da compra.
4. Peça o reembolso no aplicativo ou no site, com a nota ou o cupom fiscal e a receita.
5. A Tavelmira confere os documentos e os produtos de acordo com a política da empresa.
6. O subsídio é pago a cada duas semanas, na conta bancária informada no pedido.`,
  },
  {
    title: 'Subsídio',
    description:
      'O subsídio de um medicamento pode ser simulado na busca de produtos do aplicativo. As demais regras estão no portal de recursos humanos da empresa.',
  },
  medicationList,
  {
    title: 'Extratos de Desconto em Folha',
    description:
      'O extrato dos descontos em folha e outras informações estão no site ou no aplicativo.',
  },
  audits,
];
