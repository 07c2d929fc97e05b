/*
 * Draws a heart that waits for the server: a press saves the change while a spinner takes the
 * heart's place, and the new state is announced only after success. A refused change needs no
 * undoing, since nothing was announced. The heart itself follows the `bookmarked` prop, so the
 * announced value must come back through the parent.
 */
import Heart from 'lucide-react-native/icons/heart';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useExclusive } from '@/services/exclusive';
import { theme } from '@/theme';
import { tellFavourite } from './changes';
import { type FavButtonProps, useSaveFavourite } from './useSaveFavourite';

const { palette, border } = theme.v2;

interface FavButtonVornaProps extends FavButtonProps {
  /**
   * Sizes the heart alone; the spinner and the tile keep their own dimensions.
   */
  size?: number;
  /** "rounded" draws the heart on a tile. */
  variant?: 'default' | 'rounded';
}

/** The heart of the new interface. It changes when the server has saved the change. */
export const FavButtonVorna = ({
  idEstablishment,
  bookmarked,
  cardNumber,
  size = 24,
  variant = 'default',
}: FavButtonVornaProps) => {
  const id = idEstablishment ?? '';
  const isFavourite = Boolean(bookmarked);
  const save = useSaveFavourite('vorna');
  const change = async () => {
    // `remove` is the current state: pressing a filled heart asks for removal, an empty one for
    // addition.
    const bookmark = { cardNumber: cardNumber ?? '', idEstablishment: id, remove: isFavourite };
    if (await save(bookmark)) tellFavourite({ id, isBookmarked: !isFavourite });
  };
  // The establishment may have another heart, in the list or in its details.
  const [press, isBusy] = useExclusive(change, { lock: `favourite-${id}` });

  // `hitSlop` evens out the touch area: a 32-wide tile with 8 on each side gives 48, and a 24-wide
  // heart with 12 on each side gives 48 too.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isFavourite ? 'Remover favorito' : 'Favoritar'}
      aria-busy={isBusy}
      hitSlop={variant === 'rounded' ? 8 : 12}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        variant === 'rounded' && styles.rounded,
        pressed && styles.pressed,
      ]}
    >
      {isBusy ? (
        <View aria-hidden>
          <ActivityIndicator size="small" color={palette.primaryVorna.key} />
        </View>
      ) : (
        <Heart
          size={size}
          color={isFavourite ? palette.supportDanger[400] : palette.neutral[900]}
          fill={isFavourite ? palette.supportDanger[400] : 'none'}
        />
      )}
    </Pressable>
  );
};

/**
 * The minimum of 24 keeps the button from shrinking around a heart drawn smaller than that.
 * `rounded` fixes the tile at 32, so swapping heart and spinner does not move its neighbours.
 */
const styles = StyleSheet.create({
  button: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  rounded: {
    width: 32,
    height: 32,
    borderRadius: border.radius.md,
    backgroundColor: palette.primaryVorna[100],
  },
  pressed: { opacity: 0.72 },
});
