/*
 * Plays through leaving the information screen while the consent is still being sent. The request
 * is held back, the person goes back to the benefits, and only then does the answer arrive.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';

test('people who leave while they join see that they have joined', async () => {
  const { sandbox, place } = await renderSignedIn('529.982.247-25', {
    name: 'vorna-benefits-v2',
    params: {
      screen: 'vorna-benefits-v2/main',
      params: { benefitType: 'balance-1-4', isIncentiveTermsAccepted: false },
    },
  });
  fireEvent.press(await screen.findByText('Clique aqui e saiba mais'));
  fireEvent.press(await screen.findByText(/^Li e estou de acordo/));
  // The hold has to be in place before the button is pressed, or the request could be answered at
  // once.
  const held = await sandbox.hold({ path: '/request/v1/consentreceipts' });
  fireEvent.press(screen.getByText('Quero participar'));
  // Waits until the request has really been made, so the person leaves during the joining and not
  // before it.
  await held.asked();
  // Screens further down can have a back arrow as well; the last one found is taken as that of the
  // top screen.
  const arrow = screen.getAllByLabelText('Voltar').at(-1);
  if (arrow) fireEvent.press(arrow);
  await waitFor(() => expect(place().name).toBe('vorna-benefits-v2/main'));

  await held.letGo();
  await screen.findByText('Agora você participa do Vorna Tivaro.');
  await screen.findByText('Solicitação de incentivo Saúde');
  // The place is checked again after the answer, because a late navigation would show only now.
  expect(place().name).toBe('vorna-benefits-v2/main');
});
