/*
 * Combines a text field that the parent controls with a list of matches below it. Typing filters
 * the suggestions, opens the list and reports the text; pressing a suggestion empties the list and
 * reports the whole item. Focus opens the list and blur closes it after a short delay, which a
 * press on a suggestion cancels. The matches and the open flag are the only state here, while the
 * text comes back from the parent as `value`.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { fieldLook } from '../components/fieldLook';
import { filterOptions, type Named } from './filterOptions';

interface AutocompleteProps<Item> {
  label: string;
  placeholder: string;
  /**
   * The parent has to pass the reported text back here, or the field keeps showing the old one.
   */
  value: string;
  loading?: boolean;
  disabled?: boolean;
  /**
   * Names serve as keys in the list, so they should differ. New suggestions take effect at the
   * next change of the text.
   */
  suggestions?: readonly Item[];
  /** A text for screen readers. They say it before the name of each suggestion. */
  suggestionLabel: string;
  /** Called with the typed text or with the chosen suggestion. */
  onChange: (value: string | Item) => void;
}

/** A text field with suggestions. Their list covers what is below the field. */
export const Autocomplete = <Item extends Named>({
  label,
  placeholder,
  value,
  loading = false,
  disabled = false,
  suggestions = [],
  suggestionLabel,
  onChange,
}: AutocompleteProps<Item>) => {
  // Lets the arrow focus or blur the field, so that it opens and closes the list by the same
  // handlers as the user's own focus.
  const input = useRef<TextInput>(null);
  const { isOpen, open, close, keepOpen } = useOpenList();
  const [filtered, setFiltered] = useState<readonly Item[]>([]);
  // An empty text also yields matches from `filterOptions`, so the check of `value` is what hides
  // the list then.
  const isShown = isOpen && value !== '' && filtered.length > 0;
  const Chevron = isShown ? ChevronUp : ChevronDown;

  // Filters by the new text, because `value` still holds the previous one during this call.
  const type = (text: string) => {
    setFiltered(filterOptions(text, suggestions));
    open();
    onChange(text);
  };
  // Emptying the matches hides the list at once, whereas `close` alone would leave it for the
  // delay. It also stays hidden on the next focus, until the user types again.
  const pick = (item: Item) => {
    setFiltered([]);
    close();
    onChange(item);
  };

  return (
    <View testID="Autocomplete-component" style={styles.field}>
      <TextFieldCleanComponent
        ref={input}
        {...fieldLook()}
        testID="Autocomplete-input"
        label={loading ? 'carregando...' : label}
        placeholder={placeholder}
        disabled={loading || disabled}
        value={value}
        onChange={type}
        onFocus={open}
        onBlur={close}
        inputAdornment={
          <Pressable
            testID={isShown ? 'Autocomplete-ArrowUpButton' : 'Autocomplete-ArrowDownButton'}
            accessibilityRole="button"
            accessibilityLabel={isShown ? 'Fechar a lista' : label}
            hitSlop={14}
            disabled={loading || disabled}
            onPress={() => (isShown ? input.current?.blur() : input.current?.focus())}
            style={styles.arrow}
          >
            <Chevron size={20} color={theme.palette.primary.main} />
          </Pressable>
        }
      />
      {isShown && (
        <View testID="Autocomplete-suggestionsList" style={styles.list}>
          {filtered.map((item) => (
            <Pressable
              key={item.name}
              testID="Autocomplete-ListItem"
              accessibilityRole="button"
              accessibilityLabel={`${suggestionLabel} ${item.name}`}
              onPressIn={keepOpen}
              onPress={() => pick(item)}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
            >
              <TheText color="darkgrey">{item.name}</TheText>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * Milliseconds from blur to hiding. A press has to begin within this time to reach `keepOpen`.
 */
const TIME_TO_PRESS = 200;

/** Keeps the list open while it is pressed. In browsers the press first takes the focus from the field. */
function useOpenList() {
  const [isOpen, setIsOpen] = useState(false);
  // A ref, because the timer has to outlast renders and needs none itself.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const keepOpen = () => clearTimeout(closing.current);
  // Stops a waiting timer when the field goes away.
  useEffect(() => () => clearTimeout(closing.current), []);
  return {
    isOpen,
    keepOpen,
    // Cancels a waiting close first, or a quick return to the field would open the list and then
    // lose it.
    open() {
      keepOpen();
      setIsOpen(true);
    },
    // Drops the earlier timer, so that at most one is waiting and `keepOpen` can cancel it.
    close() {
      keepOpen();
      closing.current = setTimeout(() => setIsOpen(false), TIME_TO_PRESS);
    },
  };
}

/**
 * The list is taken out of the layout and starts at the field's bottom edge, so opening it moves
 * nothing; `zIndex` puts it above the siblings that follow.
 */
const styles = StyleSheet.create({
  field: { zIndex: 1 },
  arrow: { padding: 4, margin: -4 },
  list: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.palette.grey.light,
    backgroundColor: theme.palette.common.white,
  },
  item: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: theme.palette.grey.soft },
});
