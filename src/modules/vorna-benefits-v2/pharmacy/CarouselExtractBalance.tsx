import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Dots } from '@/components/Progress';
import { Surface } from '@/components/Surface';
import type { BalanceItem } from '@/records/wallet';
import { theme } from '@/theme';
import { AvailableBalance } from '../components/AvailableBalance';

const { space } = theme.v2;

type Props = {
  data: readonly BalanceItem[];
  /** Only the monthly balance has a cycle. */
  renewal?: string;
};

/** The year's balance and the month's, side by side. */
export const CarouselExtractBalance = ({ data, renewal }: Props) => {
  const [selected, setSelected] = useState(0);
  const width = useWindowDimensions().width - 2 * space.lg - space.xl;
  const step = width + space.md;
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setSelected(Math.min(data.length - 1, Math.round(nativeEvent.contentOffset.x / step)));

  return (
    <View style={styles.column}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        scrollEventThrottle={32}
        onScroll={follow}
        style={styles.carousel}
        contentContainerStyle={styles.cards}
      >
        {data.map((benefit) => {
          const isAnnual = benefit.title.includes('Anual');
          return (
            <Surface key={benefit.title} style={{ width }}>
              <AvailableBalance
                benefit={benefit}
                label={isAnnual ? 'Saldo farmácia anual' : 'Saldo farmácia'}
                hasBar
                renewal={isAnnual ? undefined : renewal}
              />
            </Surface>
          );
        })}
      </ScrollView>
      <Dots count={data.length} selected={selected} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: space.md },
  // The cards go on to the screen's edge.
  carousel: { marginHorizontal: -space.lg },
  cards: { paddingHorizontal: space.lg, gap: space.md },
});
