/*
 * Presses the send button of a small form twice and expects just one request to reach the sandbox.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Button } from '@/components/Button';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { sandbox } from '../../../../test/sandbox';
import { turns } from '../../../../test/turns';
import { useDocumentsRequest } from './useDocumentsRequest';

/**
 * Encoding turns the slash into %2F, so the address ends in /storage%2Freceipt.png, while the file
 * itself is set under /receipt.png.
 */
const url = `${sandbox.origin}/storage${encodeURIComponent('/receipt.png')}`;

const Form = () => {
  const documents = { prescriptionUrls: [url], receiptUrl: url, merchantName: 'Drogaria Sol' };
  return <Button label="Enviar" onPress={useDocumentsRequest(documents).send} />;
};

test('a press on a form that was sent sends nothing', async () => {
  const { world } = await renderSignedIn('529.982.247-25', { name: 'incentive' }, { screen: Form });
  world.files.set('/receipt.png', { type: 'image/png', content: Buffer.from('') });
  for (const _ of [1, 2]) {
    fireEvent.press(await screen.findByText('Enviar'));
    // Lets work that is under way go on between the presses, so that they don't simply follow each
    // other at once.
    await turns();
  }
  expect(await sandbox.requests('VornaWallet_requestIncentive')).toHaveLength(1);
});
