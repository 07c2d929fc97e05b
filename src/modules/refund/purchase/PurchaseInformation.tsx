import { useEffect, useState } from 'react';
import { useBackKey } from '@/components/Header';
import { holdTaps } from '@/components/LayerHost';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { PurchaseCamera } from './PurchaseCamera';
import { PurchaseIntroduction } from './PurchaseIntroduction';
import { type Purchase, TypedPurchase } from './TypedPurchase';
import { useRefundEstablishment } from './useRefundEstablishment';
import { isSameCnpj, useStoredPurchase } from './useStoredPurchase';

type View = 'introduction' | 'camera' | 'typed';

/** Asks for the data that identify the purchase: from the receipt's QR code, or typed. */
export const PurchaseInformation = () => {
  const { navigate } = useNavigation();
  const { openManualy, filled } = useRoute<'refund/purchase-information'>().params ?? {};
  const [view, show] = useState<View>(openManualy ? 'typed' : 'introduction');
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view has other buttons in the same places
  useEffect(holdTaps, [view]);
  const [given, setGiven] = useState<Partial<Purchase>>();
  useEffect(() => {
    if (filled) setGiven(filled);
  }, [filled]);
  const storedFor = useStoredPurchase();
  const purchase = { ...storedFor(given?.cnpj), ...given };
  /** Date and number of another pharmacy's receipt don't belong to this one. */
  const isSame = (cnpj: string) => !purchase.cnpj || isSameCnpj(purchase.cnpj, cnpj);
  const leave = () => navigate('refund/steps-refund');
  useBackKey(leave);
  const search = useRefundEstablishment();
  const [find, isLoading] = useExclusive(async (wanted: Purchase) => {
    await search(wanted, view === 'camera');
    // The phone is still above the receipt. At a return to this screen, the camera would read it again.
    show((last) => (last === 'camera' ? 'introduction' : last));
  });

  if (view === 'typed') {
    return (
      <TypedPurchase
        purchase={purchase}
        isLoading={isLoading}
        submit={find}
        back={(typed) => {
          setGiven({ ...(isSame(typed.cnpj ?? purchase.cnpj) && given), ...typed });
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
        const known = { ...(isSame(cnpj) && given), cnpj };
        setGiven(known);
        void find({ ...storedFor(cnpj), ...known });
      }}
      close={() => show('introduction')}
      type={type}
    />
  );
};
