import { useCallback, useState } from 'react';
import { useBackKey } from '@/components/Header';
import { formatDate } from '@/services/dates';
import { useFocusEffect, useNavigation, useRoute } from '@/services/navigation';
import { getCurrentRefund } from '@/services/refund';
import { PurchaseCamera } from './PurchaseCamera';
import { PurchaseIntroduction } from './PurchaseIntroduction';
import { type Purchase, TypedPurchase } from './TypedPurchase';
import { useRefundEstablishment } from './useRefundEstablishment';

type View = 'introduction' | 'camera' | 'typed';

/** Takes what identifies the purchase: from the receipt's QR code, or typed. */
export const PurchaseInformation = () => {
  const { navigate } = useNavigation();
  const { openManualy } = useRoute<'refund/purchase-information'>().params ?? {};
  const [view, show] = useState<View>(openManualy ? 'typed' : 'introduction');
  const [given, setGiven] = useState<Partial<Purchase>>();
  const purchase = { ...useStoredPurchase(), ...given };
  const leave = () => navigate('refund/steps-refund');
  useBackKey(leave);
  const [find, isLoading] = useRefundEstablishment({
    isRead: view === 'camera',
    onUnanswered: () => show((last) => (last === 'camera' ? 'introduction' : last)),
  });

  if (view === 'typed') {
    return (
      <TypedPurchase
        purchase={purchase}
        isLoading={isLoading}
        submit={find}
        back={(typed) => {
          setGiven(typed);
          show('introduction');
        }}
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
        setGiven({ ...given, cnpj });
        void find({ ...purchase, cnpj });
      }}
      close={() => show('introduction')}
      type={type}
    />
  );
};

const empty: Purchase = { cnpj: '', couponDate: '', couponNumber: '' };

/** What the request holds of the purchase already. */
function useStoredPurchase() {
  const [purchase, setPurchase] = useState(empty);
  // The screens above this one may have added to it.
  useFocusEffect(
    useCallback(() => {
      getCurrentRefund().then((refund) => {
        const { info } = refund?.invoiceData ?? {};
        if (!info) return;
        setPurchase({
          cnpj: info.cnpj ?? '',
          couponDate: formatDate(info.purchaseDate) ?? '',
          couponNumber: String(info.couponNumber || ''),
        });
      });
    }, []),
  );
  return purchase;
}
