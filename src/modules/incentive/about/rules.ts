/**
 * Holds the programme's rules as plain data: a title in two parts, the sections in reading order,
 * and the names that get emphasis inside the texts. A section has a heading and a list of
 * paragraphs, and a paragraph is either a sentence or an object with a list of cases. Code that
 * shows the sections has to tell these two apart before it uses a paragraph as text. The limits in
 * the sentences, such as 50%, 60 days and 5 working days, are only text here: changing them
 * changes no check, and questions.ts repeats them.
 */
type Section = {
  readonly heading: string;
  /**
   * A `cases` object has no introduction of its own, so it relies on the string before it. In the
   * last section, "Uma solicitação é reprovada nestes casos:" comes first and the object with its
   * five cases follows. Moving one without the other would leave the list without its meaning. The
   * cases end in semicolons and the last one in a full stop, so a case added at the end needs the
   * punctuation of its neighbour changed as well.
   */
  readonly paragraphs: readonly (string | { readonly cases: readonly string[] })[];
};

/** These names are bold wherever they occur in the rules. */
export const names = ['Vorna Tivaro', 'Cartão Vorna', 'Tavelmira'] as const;

/**
 * With `as const` this is a tuple of exactly two strings, so index 0 and index 1 are known to
 * exist without a check. The second part is also one of `names`.
 */
export const title = ['Regulamento do programa Vorna Tivaro', 'Cartão Vorna'] as const;

/** The rules that people accept when they join. The company will replace these texts by its own. */
export const sections: readonly Section[] = [
  {
    heading: 'Conceito do programa',
    paragraphs: [
      'O Vorna Tivaro é um programa de incentivo à saúde e ao bem-estar para quem usa o Cartão Vorna.',
      'A participação é gratuita e voluntária.',
      'Quem participa recebe como crédito uma parte do que gastou com determinados medicamentos.',
      'O crédito é chamado de incentivo e entra no saldo Vorna Tivaro.',
      'Para receber um incentivo, é preciso solicitá-lo no aplicativo, com a receita médica e a nota fiscal da compra.',
      'Compras feitas com o benefício farmácia também podem ser solicitadas.',
      'Cada solicitação é analisada antes do crédito.',
      'O incentivo pode ser usado em academias, clínicas, farmácias e outros estabelecimentos de saúde e bem-estar.',
      'Os incentivos são usados na função crédito do Cartão Vorna.',
    ],
  },
  {
    heading: 'Elegibilidade',
    paragraphs: [
      'Pode participar quem tem um Cartão Vorna ativo com o saldo Vorna Tivaro e aceitou este regulamento.',
    ],
  },
  {
    heading: 'Regras gerais do programa',
    paragraphs: [
      'A receita médica e a nota fiscal precisam estar completas e legíveis.',
      'A receita precisa estar no nome de quem participa ou de um dependente.',
      'Cada compra pode ser solicitada uma vez. Depois de uma reprovação, uma nova solicitação pode ser enviada.',
      'O incentivo é de até 50% do valor gasto com os medicamentos participantes.',
      'Existe um limite de ganho por mês, que o aplicativo mostra. O que passar dele não é creditado.',
      'O tempo médio para a confirmação é de até 5 dias úteis.',
      'O incentivo aprovado expira na data que aparece nos detalhes da solicitação.',
    ],
  },
  {
    heading: 'Disposições finais',
    paragraphs: [
      'Ao participar, você declara que leu e aceitou este regulamento.',
      'Uma solicitação é reprovada nestes casos:',
      {
        cases: [
          'a receita médica ou a nota fiscal está ilegível ou incompleta;',
          'o medicamento não faz parte do programa;',
          'a compra já foi solicitada;',
          'a solicitação foi enviada mais de 60 dias depois da data da nota fiscal;',
          'os dados da receita e da nota fiscal não correspondem.',
        ],
      },
      'O motivo de uma reprovação aparece nos detalhes da solicitação.',
      'O incentivo não pode ser sacado nem transferido.',
      'O incentivo que expirou não é creditado de novo.',
      'Quem deixa de ter o Cartão Vorna deixa de participar do programa.',
      'Os documentos enviados são usados para analisar as solicitações.',
      'A Tavelmira trata os dados pessoais conforme a sua política de privacidade.',
      'Este regulamento pode mudar. A versão em vigor é a que está no aplicativo.',
      'O programa pode ser encerrado, com aviso a quem participa.',
      'Dúvidas são respondidas pelos canais de atendimento da Tavelmira, no aplicativo.',
    ],
  },
];
