/*
 * Wraps `TextFieldCleanComponent` in an outlined style and leaves text, delay and clearing to
 * `useSearchText`. The search properties go to the hook, and the remaining ones go to the field
 * after the defaults, so a caller can replace nearly every default.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ClearButton, type SearchProps, useSearchText } from '@/components/DebounceSearchInput';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';

const { v2 } = theme;

/**
 * The hook's own properties and `ref` are left out of the field's, because the hook supplies the
 * text and needs the ref to clear and focus the input.
 */
interface DebounceSearchInputProps
  extends SearchProps,
    Omit<TextFieldCleanProps, keyof SearchProps | 'ref'> {
  /** Read by the screen reader. */
  label?: string;
  /** Offers the clear button while there is text. */
  showClearButton?: boolean;
}

/** The outlined search field of the new interface. */
export const DebounceSearchInput = memo(function DebounceSearchInput({
  label,
  inputAdornment,
  showClearButton,
  timeToWait,
  maxWait,
  onChange,
  onEnter,
  onClean,
  value,
  typing,
  ...field
}: DebounceSearchInputProps) {
  const { neutral } = v2.palette;
  // Named one by one so that none stays in `field`: a `value` left there would be spread last and
  // hide the typed text.
  const { input, text, change, submit, clear } = useSearchText({
    timeToWait,
    maxWait,
    onChange,
    onEnter,
    onClean,
    value,
    typing,
  });

  // `field` comes last and wins, even with `undefined`. An `onSubmitEditing` from the caller would
  // replace `submit`, and `onEnter` would no longer be called.
  return (
    <TextFieldCleanComponent
      ref={input}
      value={text}
      onChange={change}
      onSubmitEditing={submit}
      variant="outlined"
      accessibilityLabel={label || field.placeholder || 'Buscar'}
      accessibilityHint="Irá buscar fármacias com o nome escolhido"
      autocomplete="off"
      autoCorrect={false}
      spellCheck={false}
      returnKeyType="search"
      autoFocus
      textFontColor={neutral[900]}
      placeholderTextColor={neutral[600]}
      cursorColor={neutral[900]}
      selectionColor={neutral[900]}
      outlineStyle={styles.outline}
      outlineColor={neutral.white}
      activeOutlineColor={neutral.white}
      contentStyle={{ fontFamily: v2.font.family.regular }}
      customBorder={{
        borderRadius: v2.border.radius.xs,
        borderWidth: v2.border.width.hairline,
        borderColor: neutral[400],
        overflow: 'hidden',
      }}
      inputAdornment={
        showClearButton && text ? (
          <ClearButton onPress={clear} color={neutral[900]} />
        ) : (
          inputAdornment
        )
      }
      {...field}
    />
  );
});

const styles = StyleSheet.create({ outline: { borderRadius: 8 } });
