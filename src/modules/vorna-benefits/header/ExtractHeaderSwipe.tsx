import { useState } from 'react';
import { Dimensions } from 'react-native';
import { PageDots } from '@/components/PageDots';
import { SwipeList } from '@/flows/statement';
import { theme } from '@/theme';
import { ArrayReorderer } from './ArrayReorderer';
import { ExtractHeaderItem, type HeaderCard } from './ExtractHeaderItem';

interface ExtractHeaderSwipeProps {
  headers?: readonly HeaderCard[];
  showDots?: boolean;
  /** Called with the balance of the card that has appeared, also for the first card. */
  onChangeModel?: (balanceId: string) => void;
  balanceId?: string;
}

const NO_CARDS: readonly HeaderCard[] = [];

/** The cards of the balances. Each is as wide as the window. */
export const ExtractHeaderSwipe = ({
  headers = NO_CARDS,
  showDots = true,
  onChangeModel,
  balanceId,
}: ExtractHeaderSwipeProps) => {
  const [shown, setShown] = useState(0);
  // Read only once, so that the order doesn't change while the user swipes.
  const [first] = useState(balanceId);
  const cards = ArrayReorderer(
    headers,
    headers.findIndex((card) => card.balanceId === first),
  );
  const show = (position: number, isInSight: boolean) => {
    if (!isInSight) return;
    setShown(position);
    const id = cards[position]?.balanceId;
    if (id) onChangeModel?.(id);
  };
  return (
    <>
      <SwipeList
        data={cards}
        step={width}
        shown={shown}
        onChange={show}
        renderItem={(card) => <ExtractHeaderItem item={card} />}
      />
      {showDots && (
        <PageDots count={cards.length} selected={shown} color={theme.palette.common.white} />
      )}
    </>
  );
};

const { width } = Dimensions.get('window');
