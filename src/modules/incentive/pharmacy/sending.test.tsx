import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cloudStorage } from '@/platform/cloud-storage';
import { leaveSession } from '@/services/leave-session';
import { setItem } from '@/services/storage';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { turns } from '../../../../test/turns';

test('no request is sent if the person signs out while the prescriptions are copied', async () => {
  let finish = () => {};
  const copying = new Promise<void>((done) => {
    finish = done;
  });
  const upload = jest.spyOn(cloudStorage, 'uploadBytes').mockReturnValue(copying);
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'incentive',
    params: { screen: 'incentive/purchasePharmacyData' },
  });
  fireEvent.press(await screen.findByLabelText(/^Selecionar Compra em DROGARIA SANTA MARGARIDA/));
  const ready = { name: 'Enviar solicitação', disabled: false, busy: false };
  fireEvent.press(await screen.findByRole('button', ready));
  await waitFor(() => expect(upload).toHaveBeenCalled());

  await act(() => leaveSession());
  await setItem('token', 'of the next person');
  await act(async () => finish());
  await turns();
  expect(await sandbox.requests('SendIncentivePharmacyData')).toEqual([]);
  expect(screen.queryByText('Ocorreu um erro, por favor tente novamente.')).toBeNull();
});
