/*
 * Shows the virtual card's fields and, beside them, mounts the hidden page that supplies their
 * data through `setCardData`. Until data arrive the fields show their skeleton, and after a
 * failure a retry block takes their place.
 */
import { FailedBlock } from '@/components/Notice';
import { CardInfos } from './CardInfos';
import type { useVirtualCardData } from './useVirtualCardData';
import { VirtualCardPage } from './VirtualCardPage';

type Props = {
  /**
   * Without a token the hidden page is not mounted, so nothing here can deliver the number.
   */
  token: string | null | undefined;
  data: ReturnType<typeof useVirtualCardData>;
};

/** Shows the virtual card's number, or a button to try again if it could not be loaded. */
export const VirtualCardInfos = ({ token, data }: Props) => {
  // `tries` is the key of the hidden page, so a new value discards the old web view and loads the
  // page again.
  const { cardData, setCardData, hasFailed, giveUp, tries, tryAgain } = data;
  return (
    <>
      {hasFailed ? (
        <FailedBlock retryLabel="Carregar novamente" onRetry={tryAgain}>
          Não foi possível carregar os números do cartão.
        </FailedBlock>
      ) : (
        <CardInfos
          type="VIRTUAL_CARD"
          number={cardData?.number ?? ''}
          expirationDate={cardData?.expiryDate}
          secureCode={cardData?.cvv}
          isLoading={!cardData}
        />
      )}
      {token ? (
        <VirtualCardPage key={tries} token={token} onData={setCardData} onError={giveUp} />
      ) : null}
    </>
  );
};
