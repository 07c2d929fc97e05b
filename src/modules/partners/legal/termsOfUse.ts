/*
 * Builds the card's terms of use as plain data: a preamble, fourteen numbered sections and two
 * annexes. Each constant is a flat list of blocks made with the helpers of document, and
 * termsOfUse puts them in reading order for DocumentPage. Clause numbers are written by hand and
 * also decide the indentation, so a new clause in the middle means renumbering those after it.
 * Pieces of a clause are joined without a separator, so they have to carry their own spaces.
 */
import { settings } from '@/settings';
import {
  bold,
  bullet,
  clause,
  heading,
  link,
  type Section,
  statement,
  table,
  text,
  title,
} from './document';
import { TERMS_TITLE } from './titles';

// These terms belong to the partner. The text here is only a summary with the same structure. Replace its
// words by the partner's published text, and keep the numbers, links and tables.

const cardPage = settings.URL_RUVO_CARD_PAGE;
/**
 * Shortens the address for display in clause 6.4 by removing a leading http or https scheme and
 * one slash at the end, so "…/cartao/" is shown as "…/cartao". The link itself still opens
 * cardPage in full, since an address without its scheme would not work as one.
 */
const shortCardPage = cardPage.replace(/^https?:\/\//, '').replace(/\/$/, '');
/**
 * Appears twice in clause 9.2.1, each time as a label and, after "mailto:", as an address.
 */
const email = settings.RUVO_SUPPORT_EMAIL;

/**
 * Stands before the numbered part, so it uses plain text blocks. The title is the same constant
 * that labels the row in the list of legal texts.
 */
const preamble: Section = [
  title(TERMS_TITLE),
  text(
    'Estes termos são as regras de uso do ',
    bold('CARTÃO RUVO +SAÚDE'),
    ', oferecido pela parceria entre ',
    bold('Ruvo'),
    ' (“RUVO”) e ',
    bold('Zenpo Saúde'),
    ' (“ZENPO”), cujos dados de registro e endereço estão nos sites de cada uma.',
  ),
  text('Ao aceitar estes termos, o titular adere a todas as condições aqui descritas.'),
];

/**
 * Only the opening sentence is a clause. The terms after it are text blocks that begin with the
 * bold term and its colon, so they have no number and no indentation. Later sections rely on these
 * meanings, for example "canais de atendimento" in 12.1.
 */
const definitions: Section = [
  heading('I. DEFINIÇÕES'),
  clause(
    '1.1.',
    'As palavras abaixo têm, no singular ou no plural, o sentido que se dá a elas aqui.',
  ),
  text(bold('Dependente:'), ' pessoa que o titular indica para usar o cartão com ele.'),
  text(bold('Apresentação:'), ' ato de mostrar o cartão virtual antes do atendimento.'),
  text(bold('Benefícios:'), ' descontos e condições especiais a que o cartão dá acesso.'),
  text(bold('Canais de atendimento:'), ' meios pelos quais o titular fala com a RUVO e a ZENPO.'),
  text(bold('Cartão:'), ' o cartão Ruvo +Saúde, em formato virtual.'),
  text(bold('Termos:'), ' este documento e seus anexos.'),
  text(bold('Parceiros:'), ' empresas e profissionais que oferecem os benefícios.'),
  text(bold('Produtos e serviços:'), ' o que os parceiros oferecem a quem apresenta o cartão.'),
  text(bold('Site ou plataforma:'), ' ambiente digital em que o cartão é contratado e usado.'),
  text(bold('Titular:'), ' pessoa que contrata o cartão.'),
];

/**
 * Uses all three levels of indentation: 2.2. is at 0, 2.2.1. at 16 and 2.2.2.1. at 32. The
 * reference to "Anexo I" is bold text and not a link, so it has to be changed by hand if the annex
 * gets another name.
 */
const offer: Section = [
  heading('II. O QUE O CARTÃO OFERECE'),
  clause(
    '2.1.',
    'O cartão dá acesso a benefícios, produtos e serviços da ',
    bold('RUVO'),
    ', da ',
    bold('ZENPO'),
    ' e de seus parceiros.',
  ),
  clause('2.2.', 'Para usá-los, basta apresentar o cartão nas condições do ', bold('Anexo I'), '.'),
  clause('2.2.1.', 'O cartão não é plano de saúde nem seguro.'),
  clause('2.2.2.', 'Os benefícios podem ser usados depois da confirmação do pagamento.'),
  clause('2.2.2.1.', 'Alguns serviços dependem de agendamento prévio.'),
];

/**
 * The limit of four dependants is also written in the benefits of both plans in plans.ts. Nothing
 * connects these texts, so they have to change together.
 */
const holders: Section = [
  heading('III. QUEM PODE SOLICITAR O CARTÃO'),
  clause('3.1.', 'Podem solicitar o cartão pessoas maiores de 18 anos.'),
  clause('3.2.', 'O titular pode indicar até 4 (quatro) dependentes.'),
];

/**
 * The link in 4.3 opens the notice at the address from the settings through openBrowser. It does
 * not lead to the app's own privacy screen. Clause 8.7 points to the same address.
 */
const adherence: Section = [
  heading('IV. ADESÃO E DADOS PESSOAIS'),
  clause('4.1.', 'O ', bold('titular'), ' adere aos termos ao contratar o cartão.'),
  clause('4.2.', 'Os dados pessoais são usados para oferecer os serviços do cartão.'),
  clause(
    '4.3.',
    'O tratamento dos dados está descrito no ',
    link(
      'Aviso de Privacidade RUVO + SAÚDE, power by Zenpo Saúde',
      settings.URL_RUVO_PRIVACY_NOTICE,
    ),
    '.',
  ),
  clause('4.4.', 'Outros parceiros recebem apenas os dados necessários ao serviço solicitado.'),
  clause('4.5.', 'O titular deve manter seus dados atualizados.'),
];

/**
 * The clauses 5.2.1. and 5.2.2. belong to 5.2. only through their numbers, which move them in by
 * 16. In the data they are blocks on the same level as the others.
 */
const use: Section = [
  heading('V. USO DO CARTÃO'),
  clause('5.1.', 'O cartão é ', bold('pessoal e intransferível'), '.'),
  clause('5.2.', 'O uso indevido pode levar ao cancelamento do cartão.'),
  clause('5.2.1.', 'É indevido o uso por quem não é titular nem dependente.'),
  clause('5.2.2.', 'Fraudes são comunicadas às autoridades competentes.'),
  clause('5.3.', 'O cartão vale enquanto a assinatura estiver vigente e paga.'),
];

/**
 * Names no amounts and points to the card's page for them. The amounts that the app shows are in
 * plans.ts. In 6.4 the full stop is part of the label but not of the address.
 */
const fees: Section = [
  heading('VI. VALORES E PAGAMENTO'),
  clause('6.1.', 'Os valores são pagos à ', bold('RUVO'), ' por meio da ', bold('ZENPO'), '.'),
  clause('6.2.', 'O valor depende do plano escolhido e corresponde a um ano de uso.'),
  clause('6.3.', 'A cobrança é feita conforme a forma de pagamento escolhida.'),
  clause('6.4.', 'A tabela de valores está publicada em ', link(`${shortCardPage}.`, cardPage)),
  clause('6.5.', 'O pagamento pode ser feito com cartão de crédito.'),
  clause('6.6.', 'O pagamento também pode ser feito por Pix.'),
  clause('6.7.', 'Reajustes são informados ao titular com antecedência.'),
];

/**
 * In 7.4 the spaces between the two links are inside their labels: two at the end of the first and
 * two at the start of the second, with a bare "e" between them. Trimming the labels would run the
 * words together.
 */
const responsibilities: Section = [
  heading('VII. RESPONSABILIDADES'),
  clause('7.1.', 'A ', bold('RUVO'), ' mantém a rede em que o cartão é aceito.'),
  clause('7.2.', 'Os serviços de terceiros são de responsabilidade de quem os presta.'),
  clause('7.2.1.', 'O titular pode relatar problemas pelos canais de atendimento.'),
  clause('7.3.', 'A ', bold('ZENPO'), ' mantém o site disponível, salvo em manutenções e falhas.'),
  clause(
    '7.4.',
    'O uso da plataforma segue também os documentos ',
    link('Política de Privacidade - Zenpo  ', settings.URL_ZENPO_PRIVACY_POLICY),
    'e',
    link('  Termos de Uso - Zenpo.', settings.URL_ZENPO_TERMS_OF_USE),
  ),
  clause('7.5.', 'Documentos emitidos por terceiros são de responsabilidade deles.'),
  clause('7.6.', 'As duas empresas protegem os dados que guardam.'),
  clause('7.7.', 'O titular deve manter sua senha em sigilo.'),
];

/**
 * Clause 8.7 ends with its link, so nothing follows the label. The third-level clauses under 8.1.,
 * 8.3. and 8.4. explain the clause just above them and have to stay directly below it.
 */
const information: Section = [
  heading('VIII. USO DAS INFORMAÇÕES'),
  clause('8.1.', 'O titular, a ', bold('ZENPO'), ' e a ', bold('RUVO'), ' trocam dados do cartão.'),
  clause('8.1.1.', 'O titular informa os dados necessários ao cadastro.'),
  clause('8.1.2.', 'As empresas informam o uso dos serviços.'),
  clause('8.2.', 'Cada empresa guarda os dados dos serviços que presta.'),
  clause('8.3.', 'Os dados são guardados com medidas de segurança.'),
  clause('8.3.1.', 'O acesso é limitado a quem precisa deles.'),
  clause('8.4.', 'O titular consente com o uso descrito nestes termos.'),
  clause('8.4.1.', 'O consentimento pode ser revogado.'),
  clause('8.4.2.', 'A revogação pode impedir o uso do cartão.'),
  clause('8.5.', 'Estatísticas são feitas com dados anonimizados.'),
  clause('8.6.', 'Dados anonimizados não identificam pessoas.'),
  clause(
    '8.7.',
    'Saiba mais no ',
    link(
      'Aviso de Privacidade RUVO + SAÚDE, powered by Zenpo Saúde',
      settings.URL_RUVO_PRIVACY_NOTICE,
    ),
  ),
];

/**
 * In 9.2.1. the second label starts with a space, because the string before it ends in "e-mail"
 * without one. Its address has no such space, so the two must not be built from the same string.
 * The cases (i) to (iii) in 9.3. are part of one sentence and therefore stay in one clause instead
 * of becoming bullets.
 */
const duration: Section = [
  heading('IX. VIGÊNCIA E CANCELAMENTO'),
  clause('9.1.', 'A assinatura vale por ', bold('um ano'), ' e é renovada automaticamente.'),
  clause('9.2.', 'O titular e as empresas podem encerrar a assinatura, com aviso prévio.'),
  clause(
    '9.2.1.',
    'O titular pede o cancelamento pelo e-mail ',
    link(email, `mailto:${email}`),
    ' e tira dúvidas sobre ele pelo e-mail',
    link(` ${email}`, `mailto:${email}`),
    '.',
  ),
  clause('9.2.2.', 'As empresas avisam o titular pelos contatos cadastrados.'),
  clause('9.2.3.', 'O cartão pode ser usado até a data do encerramento.'),
  clause(
    '9.3.',
    'O uso é suspenso de imediato em caso de (i) fraude, (ii) uso indevido ou (iii) falta de pagamento.',
  ),
  clause('9.4.', 'O encerramento não dispensa o pagamento dos valores já devidos.'),
];

/**
 * From here on the section number has two digits. The indentation counts whole numbers, so "10.1."
 * has two parts, just like "9.1.", and stays at the left edge.
 */
const withdrawal: Section = [
  heading('X. DIREITO DE ARREPENDIMENTO'),
  clause('10.1.', 'O titular pode desistir da compra em até ', bold('7 (sete) dias'), '.'),
  clause('10.2.', 'Se nada foi usado, o valor pago é devolvido por inteiro.'),
  clause(
    '10.3.',
    'Se houve uso, é descontada a ',
    bold('taxa operacional fixa informada na contratação'),
    '.',
  ),
];

/**
 * Has one clause, numbered all the same so that it can be cited like the others. The sentence is
 * split only to make the two names bold.
 */
const authorities: Section = [
  heading('XI. INFORMAÇÕES ÀS AUTORIDADES'),
  clause(
    '11.1.',
    'A ',
    bold('RUVO'),
    ' e a ',
    bold('ZENPO'),
    ' prestam as informações que as autoridades competentes pedirem e as comunicações previstas na lei de prevenção à lavagem de dinheiro.',
  ),
];

/**
 * The bold words in 12.1. repeat a term from the definitions, so a new name for it has to be
 * changed in both places.
 */
const communication: Section = [
  heading('XII. COMUNICAÇÃO'),
  clause('12.1.', 'O titular fala com as empresas pelos ', bold('canais de atendimento'), '.'),
  clause(
    '12.2.',
    'As empresas podem avisar o titular por (i) seus ',
    bold('sites'),
    ', (ii) e-mail ou (iii) SMS.',
  ),
];

/**
 * The rule in 13.1. that late payment suspends the benefits is also stated in 9.3. and in the
 * first annex. A change to it has to reach all three, or the terms would contradict themselves.
 */
const general: Section = [
  heading('XIII. CONDIÇÕES GERAIS'),
  clause('13.1.', 'O atraso no pagamento suspende os benefícios.'),
  clause('13.2.', 'Estes ', bold('termos'), ' podem ser alterados.'),
  clause('13.2.1.', 'Quem continua a usar o cartão aceita as alterações.'),
  clause('13.3.', 'Os dados informados podem ser verificados.'),
  clause('13.3.1.', 'O titular concorda em ser contatado para isso.'),
  clause('13.4.', 'Deixar de exigir um direito não significa renunciar a ele.'),
  clause('13.5.', 'Se uma condição for inválida, as demais continuam a valer.'),
  clause('13.6.', 'O titular não pode ceder seus direitos a outra pessoa.'),
  clause('13.7.', 'Estes termos prevalecem sobre outros materiais do cartão.'),
  clause('13.8.', 'As partes cumprem as leis anticorrupção.'),
  clause('13.9.', 'As partes cumprem a lei de proteção de dados.'),
];

/**
 * Ends the numbered sections with the date of the last update. The date is fixed text that has to
 * be changed together with the wording. On the page it stands before the annexes and not at the
 * very end.
 */
const law: Section = [
  heading('XIV. LEI E FORO'),
  clause('14.1.', 'Estes termos seguem as leis do Brasil.'),
  clause('14.2.', 'Fica eleito o foro do domicílio do titular.'),
  text('Última atualização em 08/09/2023.'),
];

/**
 * The table has three columns. Its first entry groups two rows of two cells beside one requirement
 * cell: the group gets 100 - 100 / 3, about 66.7% of the width, so each of its cells is as wide as
 * a normal column. The empty lists in the next two rows hold the third column open, since two
 * cells alone would each take half the width. The footer is a single text, and its line breaks
 * come from the "\n" in the strings. The line "1.1." is a text block because a clause would not
 * draw its number in bold.
 */
const attachment1: Section = [
  title('Anexos'),
  heading('Anexo I'),
  heading('INFORMAÇÕES GERAIS SOBRE OS PRODUTOS E SERVIÇOS DO CARTÃO'),
  text('A ', bold('RUVO'), ' pode alterar os benefícios do cartão.'),
  text('Os benefícios ficam suspensos enquanto o ', bold('titular'), ' estiver em atraso.'),
  bullet('Preços especiais na rede de parceiros, na plataforma e em sua rede.'),
  bullet('Serviços de saúde com valores fixos, conforme a tabela a seguir.'),
  table(
    ['INCLUI', 'BENEFÍCIO', 'REQUISITO'],
    [
      {
        rows: [
          [[text('Consultas presenciais e online')], [text('Valores especiais por consulta')]],
          [[text('Exames de laboratório')], [text('Desconto conforme o plano')]],
        ],
        beside: [
          text('Para ter o benefício, é preciso:'),
          bullet('apresentar o cartão virtual;'),
          bullet('agendar antes com o estabelecimento e, para exames, levar o pedido médico.'),
        ],
      },
      [[text('Pronto atendimento online')], [text('Sem custo adicional e sem limite de uso')], []],
      [[text('Vacinas')], [text('Até 15% de desconto')], []],
      [
        [text('Pacote cirúrgico. ', bold('Somente para o Plano Plus.'))],
        [text('Preço especial e financiamento por um parceiro operador')],
        [text('Avaliação médica e avaliação de crédito')],
      ],
    ],
    [
      'Não estão ',
      bold('incluídos'),
      ':\n(I) internações;\n(II) emergências presenciais;\n(III) remoções;\n(IV) próteses e órteses;\n(V) tratamentos no exterior;\n(VI) tratamentos experimentais;\n(VII) transplantes;\n(VIII) atendimento domiciliar;\n(IX) materiais hospitalares;\n(X) ',
      bold('outros serviços não descritos neste anexo'),
      '.',
    ],
  ),
  bullet('O titular paga diretamente aos estabelecimentos.'),
  bullet('Os serviços são prestados na rede parceira, sem limite de quantidade.'),
  bullet(
    'Para usar o cartão, é preciso (i) ter a assinatura vigente, (ii) estar em dia com o pagamento e (iii) apresentar o cartão.',
  ),
  bullet(
    'Duas redes de farmácias oferecem descontos em medicamentos, nos ',
    bold('percentuais informados por cada uma'),
    '.',
  ),
  bullet(
    'Os dados de clientes do Plano Plus que financiam um pacote cirúrgico são compartilhados com o intermediador e com instituições financeiras. A política de privacidade do intermediador está no site dele.',
  ),
  bullet('O benefício não se soma a outras ofertas.'),
  statement('A rede parceira pode alterar os benefícios a qualquer momento.'),
  text(bold('1.1. Valores e condições de pagamento')),
  clause(
    '1.1.1.',
    'A assinatura é anual, no Plano Básico ou no Plano Plus, e pode ser paga em até 12 parcelas sem juros.',
  ),
  text(
    bold('ATENÇÃO:'),
    ' os valores estão publicados na página do cartão: ',
    link(`${cardPage}.`, cardPage),
  ),
];

/**
 * Shared by the two pharmacy rows of the table below, so that their descriptions stay the same.
 */
const pharmacies = 'Oferece o serviço de desconto em medicamentos em suas unidades em todo o país.';

/**
 * Starts with a heading and has no title, because the title "Anexos" in attachment1 covers both
 * annexes. It therefore has to follow that section. The table has two columns, so each row needs
 * two cells, and it has no footer. The numbers before the partners' names are part of the text, so
 * adding or moving a row means changing them by hand.
 */
const attachment2: Section = [
  heading('Anexo II'),
  heading('INFORMAÇÕES GERAIS SOBRE OS PARCEIROS'),
  text('A RUVO e a ZENPO contam com outros parceiros para oferecer os benefícios do cartão.'),
  text('Eles são apresentados aqui para dar transparência ao titular.'),
  table(
    ['PARCEIRO', 'ATRIBUIÇÃO'],
    [
      [[text('1 – PRIMEIRA REDE DE FARMÁCIAS')], [text(pharmacies)]],
      [[text('2 – LABORATÓRIOS PARCEIROS DA RUVO')], [text('Realizam os exames de laboratório.')]],
      [[text('3 – ZENPO SAÚDE')], [text('Opera a plataforma do cartão.')]],
      [[text('4 – SEGUNDA REDE DE FARMÁCIAS')], [text(pharmacies)]],
      [
        [text('5 – INTERMEDIADOR DE FINANCIAMENTO CIRÚRGICO')],
        [
          text(
            'Intermedeia o crédito entre os hospitais parceiros e um banco. Parceria somente para clientes do Plano Plus.',
          ),
        ],
      ],
    ],
  ),
];

export const termsOfUse: readonly Section[] = [
  preamble,
  definitions,
  offer,
  holders,
  adherence,
  use,
  fees,
  responsibilities,
  information,
  duration,
  withdrawal,
  authorities,
  communication,
  general,
  law,
  attachment1,
  attachment2,
];
