import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductItemProps } from './props';
import { isPreferred, spokenPreference, spokenProduct } from './texts';

interface ProductRowProps extends ProductItemProps {
  /** The texts, which are part of the button that opens the product. */
  children: ReactNode;
  /** Tells whether the product is on the preferred list. */
  mark: ReactNode;
  /** The text for the minimum discount, as the mark shows it. */
  discount: string;
  style: ViewStyle;
  pressedColor: string;
}

/** A product in a list of either interface. A press opens it; a press on its mark explains the preferred list. */
export const ProductRow = ({
  item,
  setProduct,
  setVisibleInformation,
  children,
  mark,
  discount,
  style,
  pressedColor,
}: ProductRowProps) => {
  const isOnList = isPreferred(item);
  // Whether a press on the mark explains the preferred list. If not, it opens the product like the row.
  const explains = isOnList && Boolean(setVisibleInformation);
  return (
    <View style={style}>
      {/* This button is below the texts, so that the mark of the preferred list can be pressed, too. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={spokenProduct(item)}
        accessibilityHint="Clique para ver os detalhes"
        onPress={() => setProduct?.(item)}
        style={({ pressed }) => [
          StyleSheet.absoluteFill,
          pressed && { backgroundColor: pressedColor },
        ]}
      />
      <View aria-hidden style={styles.untouchable}>
        {children}
      </View>
      <Pressable
        accessibilityRole={explains ? 'button' : 'text'}
        accessibilityLabel={spokenPreference(isOnList, discount)}
        disabled={!explains}
        onPress={() => setVisibleInformation?.(true)}
        hitSlop={8}
        style={[styles.mark, !explains && styles.untouchable]}
      >
        {mark}
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  mark: { alignSelf: 'flex-start' },
  untouchable: { pointerEvents: 'none' },
});
