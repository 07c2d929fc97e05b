/*
 * Joins `useSearchText`, which holds the text and delays `onChange`, to a
 * `TextFieldCleanComponent` that shows it. Keys go to `change`, the search key to `submit` and the
 * clear button to `clear`. While there is text, the clear button can take the place of the
 * caller's adornment.
 */
import { memo } from 'react';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { theme } from '@/theme';
import { ClearButton } from './ClearButton';
import { type SearchProps, useSearchText } from './useSearchText';

const { palette } = theme;

/**
 * A field property added to this list must also be taken out and passed on below. Left in
 * `...search` it would reach only the hook, which ignores it.
 */
export interface DebounceSearchInputProps
  extends SearchProps,
    Pick<
      TextFieldCleanProps,
      | 'name'
      | 'placeholder'
      | 'placeholderFontColor'
      | 'icon'
      | 'style'
      | 'inputAdornment'
      | 'preferOnBlur'
      | 'testID'
    > {
  /** Label of the field, also for the screen reader. */
  label?: string;
  /**
   * The default speaks of pharmacies, so a search for anything else needs its own hint.
   */
  accessibilityHint?: string;
  /** Offers the clear button while there is text. */
  showClearButton?: boolean;
}

/** The search field of the old interface. */
export const DebounceSearchInput = memo(function DebounceSearchInput({
  name,
  label,
  placeholder,
  placeholderFontColor,
  icon,
  style,
  inputAdornment,
  preferOnBlur,
  testID,
  accessibilityHint = 'Irá buscar fármacias com o nome escolhido',
  showClearButton,
  ...search
}: DebounceSearchInputProps) {
  // The hook sets up its delay once, so a later change of `timeToWait` or `maxWait` has no effect.
  const { input, text, change, submit, clear } = useSearchText(search);

  return (
    <TextFieldCleanComponent
      ref={input}
      value={text}
      onChange={change}
      onSubmitEditing={submit}
      name={name}
      preferOnBlur={preferOnBlur}
      label={label}
      placeholder={placeholder}
      placeholderFontColor={placeholderFontColor}
      icon={icon}
      style={style}
      testID={testID}
      accessibilityLabel={label || placeholder || 'Buscar'}
      accessibilityHint={accessibilityHint}
      autocomplete="off"
      autoCorrect={false}
      spellCheck={false}
      returnKeyType="search"
      underlineStyle={hidden}
      underlineColorFocus={palette.primary.main}
      inputAdornment={
        showClearButton && text ? (
          <ClearButton onPress={clear} color={palette.primary.main} width={16} />
        ) : (
          inputAdornment
        )
      }
    />
  );
});

const hidden = { backgroundColor: 'transparent' };
