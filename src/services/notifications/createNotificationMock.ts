/** No screen uses this yet. Creates a test message for a card. */
export const createNotificationMock = (cardNumber: string) => ({
  project: 'Tavelmira',
  data: { cardNumber, screen: 'MAIN' },
  content_available: true,
  priority: 'high',
  notification: { body: 'Tavelmira', title: 'Tavelmira push test app aberto' },
});
