import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';

/**
 * Scrolls the field in use to the upper part of the page when the keyboard opens. The phones themselves
 * put it just above the keyboard, which then covers what is below the field.
 */
export function useFieldInSight(
  page: RefObject<ScrollView | null>,
  content: RefObject<View | null>,
) {
  useEffect(() => {
    const liftField = () => {
      const field: HostField | null = TextInput.State.currentlyFocusedInput();
      if (!field || !content.current) return;
      field.measureLayout(content.current, (_, top) => {
        page.current?.scrollTo({ y: Math.max(0, top - ROOM_ABOVE_FIELD) });
      });
    };
    // Waits because on Android the page gets its new height a little later.
    const subscription = Keyboard.addListener('keyboardDidShow', () => setTimeout(liftField, 100));
    return () => subscription.remove();
  }, [page, content]);
}

type HostField = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

const ROOM_ABOVE_FIELD = 96;
