import { cloudStorage } from '@/platform/cloud-storage';
import { getClient } from '@/services/graphql';
import { cancelRequests } from '@/services/graphql/requests';
import {
  getCurrentRefund,
  keepAcceptedRequest,
  startRefund,
  uploadInvoicePhoto,
} from '@/services/refund';
import { answerOperations, type SentOperation } from '../../../../test/gateway';
import { completeRefunds, sendRefund } from './sendRefund';

const answers: Record<string, object> = {
  Refund_bindCurrentTokenToCard: { accessToken: 'a', type: 'Bearer', expiresIn: 60 },
  Refund_addDocument: { id: '91', name: null, createdAt: null, type: null },
  Refund_requestRefund: {
    id: '59000',
    status: null,
    validation: null,
    source: null,
    analist: null,
    analysisTimestamp: null,
    beneficiary: null,
    establishment: null,
    receiptNumber: null,
    purchaseTimestamp: null,
  },
  Refund_registerUrls: { message: null, success: true },
};
const nameOf = ({ query }: SentOperation) =>
  Object.keys(answers).find((name) => query.includes(name)) ?? '';

test('where the documents are is told later, for the same person, if it could not be at once', async () => {
  jest.spyOn(cloudStorage, 'uploadFile').mockResolvedValue();
  jest.spyOn(cloudStorage, 'getDownloadUrl').mockResolvedValue('https://files/nota');
  await startRefund({ name: 'ANA', id: '201011', cardNumber: '111' });
  await uploadInvoicePhoto('/nota.png');

  let isOnline = true;
  const sent = answerOperations((operation) => {
    const name = nameOf(operation);
    if (name === 'Refund_registerUrls' && !isOnline) throw new Error('offline');
    if (name === 'Refund_requestRefund') isOnline = false;
    return { data: { [name]: answers[name] } };
  });
  const client = getClient();
  expect(await sendRefund(client, '111', jest.fn())).toEqual({ isSent: false, refundId: '59000' });
  expect(sent.map(nameOf)).toEqual(Object.keys(answers));

  isOnline = true;
  sent.length = 0;
  await startRefund({ name: 'MIGUEL', id: '201021', cardNumber: '222' });
  const family = (id: string) => ({
    activeCard: { number: '111' },
    dependents: [{ profile: { id } }],
  });
  await completeRefunds(client, family('201021'));
  expect(sent).toEqual([]);
  await completeRefunds(client, family('201011'));
  await completeRefunds(client, family('201011'));
  expect(sent.map(({ variables }) => variables)).toEqual([
    {
      request: {
        card: '111',
        refundId: '59000',
        prescriptionsUrls: [],
        purchaseUrls: ['https://files/nota'],
      },
    },
  ]);
});

test('nothing more is told for whoever signs out while the session is being bound', async () => {
  jest.spyOn(cloudStorage, 'uploadFile').mockResolvedValue();
  jest.spyOn(cloudStorage, 'getDownloadUrl').mockResolvedValue('https://files/nota');
  await startRefund({ name: 'ANA', id: '201011', cardNumber: '111' });
  await uploadInvoicePhoto('/nota.png');
  await keepAcceptedRequest((await getCurrentRefund())?.uuid ?? '', '59001');

  const sent = answerOperations(() => {
    cancelRequests();
    return { data: {} };
  });
  const ana = { activeCard: { number: '333' }, profile: { id: '201011' } };
  await expect(completeRefunds(getClient(), ana)).rejects.toThrow();
  expect(sent.map(nameOf)).toEqual(['Refund_bindCurrentTokenToCard']);
});
