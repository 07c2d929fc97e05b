/*
 * Draws a heart that shows the new state before the server confirms it. A press announces the
 * flipped value through `tellFavourite`, and the heart follows once that value returns as the
 * `bookmarked` prop. A ref counts unanswered presses and remembers what was last saved, so quick
 * presses in a row end on the server's state.
 */
import Heart from 'lucide-react-native/icons/heart';
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAnotherTry } from '@/services/status';
import { theme } from '@/theme';
import { tellFavourite } from './changes';
import { type FavButtonProps, useSaveFavourite } from './useSaveFavourite';

/** The heart of the old interface. It changes at once, and changes back if the server refuses. */
export const FavButton = ({ idEstablishment, bookmarked, cardNumber }: FavButtonProps) => {
  const id = idEstablishment ?? '';
  const isFavourite = Boolean(bookmarked);
  const save = useSaveFavourite('old');
  // What the server has saved, and how many presses it has not answered yet.
  const saved = useRef({ isFavourite, underWay: 0 });

  async function press() {
    const state = saved.current;
    // With nothing pending, the value on screen is taken as the saved one. During a run of presses
    // it is only a hope, so it must not overwrite the record.
    if (state.underWay === 0) state.isFavourite = isFavourite;
    state.underWay += 1;
    tellFavourite({ id, isBookmarked: !isFavourite });
    const isSaved = await save({
      cardNumber: cardNumber ?? '',
      idEstablishment: id,
      remove: isFavourite,
    });
    state.underWay -= 1;
    // `isFavourite` is the value from the render in which the press happened, so its opposite is
    // what this press asked for.
    if (isSaved) state.isFavourite = !isFavourite;
    // Only the last answer corrects the heart; doing so earlier would undo a newer press. Example:
    // from false, two presses show true, then false. If the first is saved and the second refused,
    // the record is true and the heart returns to true.
    if (state.underWay === 0) tellFavourite({ id, isBookmarked: state.isFavourite });
  }

  const color = isFavourite ? theme.palette.primary.main : theme.palette.grey.main;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isFavourite ? 'Remover favorito' : 'Favoritar'}
      hitSlop={12}
      onPress={useAnotherTry(press)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Heart size={24} color={color} fill={isFavourite ? color : 'none'} />
    </Pressable>
  );
};

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
