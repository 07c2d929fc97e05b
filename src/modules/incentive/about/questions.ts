/**
 * Holds the question and answer texts in Portuguese as plain data, in the order in which they are
 * listed here. Each entry is one question with one answer, and both are required strings. The type
 * and the array are readonly, so importing code can't add, drop or rewrite entries without a type
 * error, though nothing is frozen at run time. Several answers state terms that rules.ts states
 * too: up to 50% of the amount spent, 60 days from the date of the invoice, 5 working days for the
 * confirmation. When one of these terms changes, both texts have to change together, or people
 * read two different rules.
 */
type Question = { readonly question: string; readonly answer: string };

/** Questions and answers about the programme. The company will replace these texts by its own. */
export const questions: readonly Question[] = [
  {
    question: 'Como funciona o programa?',
    answer:
      'Você compra um medicamento participante, envia a receita médica e a nota fiscal pelo aplicativo e, depois da análise, recebe parte do valor como crédito no saldo Vorna Tivaro.',
  },
  {
    question: 'Quais formas de pagamento são aceitas?',
    answer:
      'A compra pode ser paga como você preferir. O que conta é a nota fiscal, que precisa mostrar os produtos e os valores.',
  },
  {
    question: 'Quais classes de medicamentos participam?',
    answer:
      'Participam determinadas classes terapêuticas. A análise da sua solicitação mostra se o medicamento comprado faz parte do programa.',
  },
  {
    question: 'Onde posso usar o incentivo recebido?',
    answer:
      'Em academias, estúdios de yoga, massagens, clínicas, farmácias e outros estabelecimentos de saúde e bem-estar, na função crédito do cartão Vorna.',
  },
  {
    question: 'Quanto recebo de volta?',
    answer: 'Até 50% do valor gasto com os medicamentos participantes, dentro do limite do mês.',
  },
  {
    question: 'O que a receita médica precisa mostrar?',
    answer:
      'O nome do paciente, o medicamento, a data e a identificação de quem receitou. Tudo precisa estar legível.',
  },
  {
    question: 'A receita pode estar no nome de outra pessoa?',
    answer:
      'Pode, quando ela é seu dependente no benefício. Receitas de outras pessoas não são aceitas.',
  },
  {
    question: 'Minha solicitação foi reprovada. Posso reabrir?',
    answer:
      'Uma solicitação encerrada não é reaberta. Veja o motivo nos detalhes, corrija o que faltou e envie uma nova.',
  },
  {
    question: 'Comprei só uma parte da receita. Posso pedir de novo depois?',
    answer:
      'Sim. Quando comprar o restante, envie uma nova solicitação com a mesma receita e a nova nota fiscal.',
  },
  {
    question: 'Em quanto tempo recebo o incentivo?',
    answer: 'O tempo médio para a confirmação do incentivo é de até 5 dias úteis.',
  },
  {
    question: 'Existe um limite por mês?',
    answer: 'Sim. O limite e o quanto você já usou aparecem no saldo Vorna Tivaro, em Benefícios.',
  },
  {
    question: 'O incentivo recebido expira?',
    answer: 'Sim. A data aparece nos detalhes de cada incentivo aprovado.',
  },
  {
    question: 'E se eu pedir depois de atingir o limite do mês?',
    answer: 'A solicitação é analisada, mas o que passar do limite do mês não é creditado.',
  },
  {
    question: 'Até quando posso enviar a solicitação?',
    answer: 'Até 60 dias depois da data da nota fiscal.',
  },
];
