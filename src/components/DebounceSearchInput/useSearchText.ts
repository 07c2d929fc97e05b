import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputSubmitEditingEvent } from 'react-native';
import { debounce, useLatest } from '@/services/timing';

/** What both search fields take. */
export interface SearchProps {
  /** Pause after the last change before `onChange` runs, in milliseconds. */
  timeToWait?: number;
  /** The longest that `onChange` waits while typing goes on. */
  maxWait?: number;
  onChange?: (text: string) => void;
  /** Gets the text at once when the keyboard's search key is pressed. */
  onEnter?: (text: string) => void;
  /** Called first when the clear button is pressed. */
  onClean?: () => void;
  /** The field follows its changes; what is typed shows at once. */
  value?: string | null;
  /** Lets the owner change what was typed. */
  typing?: Ref<Typing>;
}

export interface Typing {
  /** Drops what still waits for the pause. */
  cancel: () => void;
}

/** The text of a search field, handed on only when typing pauses. */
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
    // The owner's echo of an older text must not undo what was typed since.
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
