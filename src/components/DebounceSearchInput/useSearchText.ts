import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputSubmitEditingEvent } from 'react-native';
import { debounce, useLatest } from '@/services/timing';

/** The properties of both search fields. */
export interface SearchProps {
  /** `onChange` is called this many milliseconds after the last key. */
  timeToWait?: number;
  /** `onChange` is called after this many milliseconds even if the user is still typing. */
  maxWait?: number;
  onChange?: (text: string) => void;
  /** Called at once with the text when the user presses the keyboard's search key. */
  onEnter?: (text: string) => void;
  /** Called before `onChange` when the user presses the clear button. */
  onClean?: () => void;
  /** When this text changes, the field shows it. */
  value?: string | null;
  /** Lets the owner change what was typed. */
  typing?: Ref<Typing>;
}

export interface Typing {
  /** Cancels a call of `onChange` that is still waiting. */
  cancel: () => void;
}

/** The text of a search field. Passes it on only when the user stops typing for a moment. */
export function useSearchText(props: SearchProps) {
  const { timeToWait = 1000, maxWait = 4000, value } = props;
  const [text, setText] = useState(value ?? '');
  const input = useRef<TextInput>(null);
  const latest = useLatest(props);
  const handedOn = useRef<string>(undefined);

  const [search] = useState(() =>
    debounce(
      (typed: string) => {
        handedOn.current = typed;
        latest.current.onChange?.(typed);
      },
      timeToWait,
      maxWait,
    ),
  );
  useEffect(() => search.cancel, [search]);
  useImperativeHandle(props.typing, () => ({ cancel: search.cancel }), [search]);

  useEffect(() => {
    if (value === undefined) return;
    // `value` may be an older text that the caller got from us; it must not replace newer typing.
    if (value !== handedOn.current) setText(value ?? '');
    handedOn.current = undefined;
  }, [value]);

  return {
    input,
    text,
    change: (typed: string) => {
      setText(typed);
      search(typed);
    },
    submit: ({ nativeEvent }: TextInputSubmitEditingEvent) => props.onEnter?.(nativeEvent.text),
    clear: () => {
      props.onClean?.();
      search.cancel();
      setText('');
      input.current?.clear();
      input.current?.focus();
    },
  };
}
