/*
 * Holds the questions and answers about the card, in reading order. Most answers are fixed text,
 * while two take the support contacts and the card's site from the settings when the module loads.
 * The phone number is cut at fixed positions, so the setting needs 13 digits without signs or
 * spaces: two for the country, two for the area and nine for the line. A shorter value would give
 * an incomplete number, not an error.
 */
import { settings } from '@/settings';

export interface Question {
  /**
   * Written by hand and unique in the list, so a new question needs a number that is not in use.
   */
  id: number;
  question: string;
  /**
   * One plain string. Unlike the Words of the legal texts, it cannot mark a part as bold or as a
   * link, so the e-mail and site addresses in it are just characters.
   */
  answer: string;
}

/** Turns "5511940000002" into "11 94000-0002", as people write phone numbers. */
const localNumber = (digits: string) =>
  `${digits.slice(2, 4)} ${digits.slice(4, 9)}-${digits.slice(9)}`;

export const questions: Question[] = [
  {
    id: 1,
    question: 'Como funciona a parceria?',
    answer:
      'O Ruvo +Saúde dá aos clientes Tavelmira Vorna um desconto exclusivo na assinatura dos seus planos. Você escolhe o plano que combina com você.',
  },
  {
    id: 2,
    question: 'Como faço para ter o cartão?',
    answer: `Assine por aqui, no aplicativo, com o desconto. Ao escolher um plano, você vai para a página de pagamento do parceiro, onde conclui a compra e já pode usar os serviços. Em caso de dúvida, fale com o atendimento pelo WhatsApp ${localNumber(settings.RUVO_WHATSAPP_NUMBER)} ou pelo e-mail ${settings.RUVO_SUPPORT_EMAIL}.`,
  },
  {
    id: 3,
    question: 'Qual é a diferença entre o cartão de saúde e um plano de saúde?',
    answer:
      'O cartão tem uma tabela particular de preços, com descontos para quem tem a assinatura ativa, e oferece também serviços que não fazem parte da lista de coberturas obrigatórias dos planos de saúde.',
  },
  {
    id: 4,
    question: 'Quais são as especialidades disponíveis?',
    answer:
      'São mais de 40 especialidades, presenciais e online, como clínica geral, pediatria, ginecologia, cardiologia e dermatologia. A lista completa está na plataforma do assinante.',
  },
  {
    id: 5,
    question: 'Posso usar os produtos da Ruvo e de seus parceiros?',
    answer:
      'Sim. O cartão facilita o acesso a esses produtos em condições especiais. Para agendar, siga as instruções na plataforma da sua conta.',
  },
  {
    id: 6,
    question: 'Como uso o cartão para ter descontos?',
    answer:
      'Com a assinatura de um plano, você passa a ter direito às tabelas com desconto da rede parceira. As instruções de agendamento estão na plataforma do assinante.',
  },
  {
    id: 7,
    question: 'Como consulto a rede de atendimento presencial?',
    answer: `O cartão dá descontos em consultas online e presenciais. A rede está no site do cartão: ${settings.URL_RUVO_CARD_SITE}`,
  },
  {
    id: 8,
    question: 'Posso cancelar a assinatura a qualquer momento?',
    answer:
      'A assinatura é anual e pode ser cancelada a qualquer momento, com uma justificativa. Veja as condições nos termos de uso.',
  },
];
