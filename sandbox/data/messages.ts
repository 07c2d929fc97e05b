import type { PushMessage } from '../../src/platform/push-messaging/types';

/** A message for each way in which an inbox can react to a press, the oldest first. */
export const messagesOfEveryKind = [
  message('Bem-vinda ao aplicativo!', 'Aqui você acompanha todos os seus benefícios.', {}),
  message(
    'Novo horário de atendimento',
    'A partir de segunda-feira, nossa central atende das 7h às 22h, também aos sábados. Nos domingos e feriados, o atendimento por mensagem continua disponível o dia inteiro, e a perda ou o roubo do cartão pode ser comunicado a qualquer hora.',
    { screen: 'NO_ROUTE', link: 'NO_LINK' },
  ),
  message('Vacinação contra a gripe', 'Veja onde se vacinar com desconto na sua cidade.', {
    screen: 'DEFAULT',
    link: 'https://www.example.com/vacinas',
  }),
  // A message can't open this screen, because it needs the data of a purchase.
  message('Compra aprovada', 'Sua compra de R$ 45,90 foi aprovada.', {
    screen: 'extract/extract-detail',
  }),
  message('Seu reembolso está em análise', 'Acompanhe o andamento em Meus reembolsos.', {
    screen: 'refund/my-refunds',
  }),
].map((each, index): PushMessage => ({ ...each, messageId: `inbox-${index}` }));

function message(title: string, body: string, data: Record<string, string>): PushMessage {
  return { notification: { title, body }, data };
}
