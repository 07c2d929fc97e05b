/*
 * Builds the privacy notice of the health card as plain data. Each constant is one section made
 * with the helpers of document, and privacyNotice puts them in reading order for DocumentPage. The
 * addresses come from the settings when the module loads. Pieces of a text are joined without a
 * separator, so the spaces at the edges of the strings are part of the wording.
 */
import { settings } from '@/settings';
import { bold, bullet, heading, link, type Section, table, text, title } from './document';
import { NOTICE_TITLE } from './titles';

// This notice belongs to the partner. The text here is only a summary with the same structure. Replace its
// words by the partner's published text, and keep the links and the table.

const card = 'Ruvo + Saúde, powered by Zenpo Saúde';
/**
 * Used both as the visible label and, after "mailto:", as the address of the link.
 */
const dpo = settings.ZENPO_DPO_EMAIL;

/** The contacts for questions about personal data. */
const contacts: Section = [
  text(
    bold('RUVO:'),
    ' acesse o',
    link(' Portal de Relacionamento com o Titular', settings.URL_RUVO_DATA_SUBJECT_PORTAL),
  ),
  text(bold('ZENPO SAÚDE:'), ' ', link(dpo, `mailto:${dpo}`)),
];

/**
 * Opens with the only title block of the notice. The sections after it start with a heading.
 */
const introduction: Section = [
  title(NOTICE_TITLE),
  text(
    'Este aviso é da Ruvo (“RUVO”), cujos dados de registro e endereço estão em seu portal de privacidade.',
  ),
  heading('Parceria entre RUVO e ZENPO SAÚDE no cartão Ruvo + Saúde'),
  text('A Zenpo Saúde opera o programa de descontos do cartão em sua plataforma.'),
  text(
    'A plataforma se integra aos serviços da RUVO e conta também com uma rede própria de médicos credenciados.',
  ),
];

/**
 * The colon belongs to the bold part and the space after it to the plain part. The last two
 * bullets have no explanation, so they are bold throughout and have no colon.
 */
const howDataIsUsed: Section = [
  heading('Como os dados são usados'),
  text('Na gestão do programa, os dados pessoais são usados para:'),
  bullet(bold('Cadastro e identificação na plataforma:'), ' para criar e proteger sua conta.'),
  bullet(bold('Envio de comunicações:'), ' para avisar sobre o cartão e os atendimentos.'),
  bullet(bold('Suporte e concierge:'), ' para responder e ajudar nos agendamentos.'),
  bullet(bold('Pagamento e faturamento:'), ' para cobrar a assinatura.'),
  bullet(bold('Relatórios e estatísticas')),
  bullet(bold('Newsletters específicas')),
];

/**
 * The link to the Zenpo policy shows the address itself with a full stop. The stop is added to the
 * label only, because in the address it would lead to another page.
 */
const whatDataIsUsed: Section = [
  heading('Quais dados são usados'),
  text('O cartão ', bold('Ruvo + Saúde'), ' e a plataforma ', bold('Zenpo Saúde'), ' usam:'),
  bullet(bold('Dados de cadastro:'), ' nome, CPF e data de nascimento.'),
  bullet(bold('Dados do dispositivo:'), ' modelo, sistema e endereço IP.'),
  bullet(bold('Dados de contato:'), ' telefone e e-mail.'),
  bullet(bold('Dados de pagamento:'), ' forma de pagamento e cobranças.'),
  bullet(bold('Cookies:'), ' preferências e uso do site.'),
  text('Estes dados são necessários para usar o cartão ', bold(card), '.'),
  text(bold('ATENÇÃO:'), ' o atendimento pode ser feito pela rede de qualquer uma das empresas.'),
  text(
    'A RUVO tem sua própria política, disponível em seu ',
    link('Portal de Privacidade.', settings.URL_RUVO_PRIVACY_PORTAL),
  ),
  text(
    'A política da Zenpo Saúde está em ',
    link(`${settings.URL_ZENPO_PRIVACY_POLICY}.`, settings.URL_ZENPO_PRIVACY_POLICY),
  ),
  text('Outros parceiros seguem suas próprias políticas.'),
];

const agents: Section = [
  heading('Agentes de tratamento'),
  text('Ruvo (“RUVO”) e Zenpo Saúde (“ZENPO SAÚDE”) são controladoras dos dados.'),
  text('A RUVO controla os dados dos atendimentos em sua rede.'),
  text('A ZENPO SAÚDE controla os dados da plataforma e da assinatura.'),
];

/**
 * Has a single paragraph, but stays a section of its own so that it gets the page's gap on both
 * sides.
 */
const shareData: Section = [
  heading('Quando os dados podem ser usados e compartilhados'),
  text('Os dados são compartilhados para prestar os serviços do cartão e para cumprir a lei.'),
];

const dataTreatmentTime: Section = [
  heading('Por quanto tempo os dados são guardados'),
  text('Os dados são guardados enquanto forem necessários ou enquanto a lei exigir.'),
  text('Depois disso, são eliminados com segurança ou anonimizados.'),
];

/**
 * The rows are written as pairs of strings, one for each column, and the nested map wraps every
 * string as a cell with one line: 'Acesso' becomes [text('Acesso')]. The contacts are spread,
 * because a section is a flat list of blocks and cannot hold another section.
 */
const yourRights: Section = [
  heading('Seus direitos'),
  text('Você pode exercer a qualquer momento os direitos abaixo:'),
  table(
    ['Direitos', 'O que significa este direito?'],
    [
      ['Confirmação', 'Saber se seus dados são tratados.'],
      ['Acesso', 'Receber uma cópia dos seus dados.'],
      ['Correção', 'Corrigir dados incompletos, errados ou antigos.'],
      ['Exclusão', 'Pedir que seus dados sejam eliminados, quando a lei permite.'],
      ['Revogação do Consentimento', 'Deixar de autorizar um uso que você autorizou.'],
      ['Portabilidade', 'Levar seus dados para outro fornecedor.'],
      ['Oposição', 'Discordar de um uso dos seus dados.'],
    ].map((cells) => cells.map((words) => [text(words)])),
  ),
  text('Para exercer seus direitos, use os canais oficiais:'),
  ...contacts,
  text('Os pedidos são analisados e respondidos no prazo da lei.'),
];

/**
 * Lists the contacts twice, once for each question that leads to them. The same block objects can
 * appear again, since inPlace takes keys from positions and not from content. The date in the last
 * line is fixed text and has to be changed by hand with the wording.
 */
const important: Section = [
  heading('Importante'),
  text('Este aviso do cartão ', bold(card), ' pode ser atualizado. Em caso de dúvida:'),
  ...contacts,
  text(
    'Se você não concorda com uma alteração, quer fazer um pedido, tem dúvidas ou quer falar com o encarregado de dados:',
  ),
  ...contacts,
  text('Última alteração em 08/09/2023.'),
];

/**
 * The order here is the order on the page. A new section is shown only once it is in this list.
 */
export const privacyNotice: readonly Section[] = [
  introduction,
  howDataIsUsed,
  whatDataIsUsed,
  agents,
  shareData,
  dataTreatmentTime,
  yourRights,
  important,
];
