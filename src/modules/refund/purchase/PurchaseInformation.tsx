import { useEffect, useState } from 'react';
import { Form } from 'react-final-form';
import { type InferType, object } from 'yup';
import { validationErrors } from '@/components/AsyncForm';
import { useBackKey } from '@/components/Header';
import { formatDate } from '@/services/dates';
import { useNavigation, useRoute } from '@/services/navigation';
import { getCurrentRefund } from '@/services/refund';
import { PurchaseCamera } from './PurchaseCamera';
import { PurchaseIntroduction } from './PurchaseIntroduction';
import { purchaseRules } from './purchaseFields';
import { TypedPurchase } from './TypedPurchase';
import { useRefundEstablishment } from './useRefundEstablishment';

/** Takes what identifies the purchase: from the receipt's QR code, or typed. */
export const PurchaseInformation = () => {
  const { navigate } = useNavigation();
  const { openManualy } = useRoute<'refund/purchase-information'>().params ?? {};
  const [view, show] = useState<View>(openManualy ? 'typed' : 'introduction');
  const initialValues = useStoredPurchase();
  const leave = () => navigate('refund/steps-refund');
  useBackKey(leave);
  const [find, isLoading] = useRefundEstablishment({
    isRead: view === 'camera',
    onUnanswered: () => show((last) => (last === 'camera' ? 'introduction' : last)),
  });

  return (
    <Form<Values>
      initialValues={initialValues}
      keepDirtyOnReinitialize
      validate={validate}
      onSubmit={(values) => void find(values)}
      subscription={{ valid: true }}
      render={({ form, handleSubmit, valid }) => {
        if (view === 'typed') {
          return (
            <TypedPurchase
              back={() => show('introduction')}
              isLoading={isLoading}
              canSubmit={Boolean(valid)}
              submit={() => void handleSubmit()}
            />
          );
        }
        const type = () => show('typed');
        if (view === 'introduction') {
          return <PurchaseIntroduction back={leave} scan={() => show('camera')} type={type} />;
        }
        return (
          <PurchaseCamera
            isLoading={isLoading}
            onRead={(cnpj) => {
              form.change('cnpj', cnpj);
              void find({ ...form.getState().values, cnpj });
            }}
            close={() => show('introduction')}
            type={type}
          />
        );
      }}
    />
  );
};

type View = 'introduction' | 'camera' | 'typed';

const schema = object(purchaseRules);
type Values = InferType<typeof schema>;

const validate = (values: Values) => validationErrors(values, schema);

const empty: Values = { cnpj: '', couponDate: '', couponNumber: '' };

/** What the request holds of the purchase already. */
function useStoredPurchase() {
  const [values, setValues] = useState(empty);
  useEffect(() => {
    getCurrentRefund().then((refund) => {
      const { info } = refund?.invoiceData ?? {};
      if (!info) return;
      setValues({
        cnpj: info.cnpj ?? '',
        couponDate: formatDate(info.purchaseDate) ?? '',
        couponNumber: String(info.couponNumber || ''),
      });
    });
  }, []);
  return values;
}
