import type { ComponentType, ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { lyingCard, uprightCard } from './cardSizes';

/** The wallet's cards stand upright, the pharmacy benefit's lie. */
export type CardType = 'vorna' | 'pharmacy';

export interface CardImageProps extends Omit<PressableProps, 'children' | 'style'> {
  type?: CardType;
  /** The drawing, one of the pictures beside this file. */
  imageProps?: { source: ComponentType };
  /** What is printed on the card. */
  children?: ReactNode;
}

/** The card as one holds it: the one thing in the app that casts a shadow. */
export const CardImage = ({
  type = 'vorna',
  imageProps,
  children,
  ...touchable
}: CardImageProps) => {
  const Picture = imageProps?.source;
  return (
    <Pressable
      accessibilityRole="image"
      accessibilityLabel="Cartão"
      {...touchable}
      style={[styles.card, type === 'vorna' ? uprightCard : lyingCard, Picture && styles.shadow]}
    >
      {Picture && (
        <View style={styles.picture}>
          <Picture />
        </View>
      )}
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 16, overflow: 'hidden' },
  shadow: {
    boxShadow: '0 2px 4px rgba(0, 32, 30, 0.20), 0 20px 36px -8px rgba(0, 32, 30, 0.40)',
  },
});
