import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePagesInView } from '@/components/carousel';
import { Dots } from '@/components/Progress';
import { Surface } from '@/components/Surface';
import type { BalanceItem } from '@/records/wallet';
import { theme } from '@/theme';
import { AvailableBalance } from '../components/AvailableBalance';

const { space } = theme.v2;

const WIDTH = 295;
const GAP = space.md;

type Props = {
  data: readonly BalanceItem[];
  /** The text about the renewal, which only the monthly balance shows. */
  renewal?: string;
};

/** The balance of the year and that of the month, side by side. */
export const CarouselExtractBalance = ({ data, renewal }: Props) => {
  const [selected, setSelected] = useState(0);
  const strip = { count: data.length, width: WIDTH, step: WIDTH + GAP, inset: GAP };
  // Between two cards, the card that has just gone counts as selected.
  const follow = usePagesInView(strip, (came, left) => setSelected([...came, ...left][0] ?? 0));

  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToOffsets={stops(data.length)}
        snapToAlignment="start"
        decelerationRate="fast"
        style={styles.carousel}
        contentContainerStyle={styles.cards}
        {...follow}
      >
        {data.map((benefit) => {
          const isAnnual = benefit.title.includes('Anual');
          return (
            <Surface key={benefit.title} style={styles.card}>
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
      <View style={styles.dots}>
        <Dots count={data.length} selected={selected} />
      </View>
    </View>
  );
};

/** Where the strip stops. From the second card on, a part of the card before stays visible. */
const stops = (count: number) =>
  count > 1
    ? Array.from({ length: count }, (_, at) => at * WIDTH + (at - 1) * (at === 2 ? 10 : 40))
    : [WIDTH];

const styles = StyleSheet.create({
  // Removes the page's margin, so that the strip reaches both edges of the screen.
  carousel: { marginHorizontal: -space.lg },
  cards: { paddingLeft: GAP, paddingRight: space.xl, gap: GAP },
  card: { width: WIDTH },
  dots: { marginTop: space.md },
});
