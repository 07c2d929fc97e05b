/*
 * Builds the common question sheet from a title, some texts and buttons. The owner holds the
 * visibility; this component only asks for a change through setIsVisible.
 */
import type { ReactNode } from 'react';
import { BottomSheet } from '@/components/BottomSheet';
import { useAccessibilityFocus } from '@/components/Header';
import { TheText } from '@/components/TheText';
import { SheetBody, type SheetButtons } from './SheetBody';
import { SheetTop } from './SheetTop';

export interface SheetProps {
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
}

interface QuestionSheetProps extends SheetProps {
  /** An icon in the first line, beside the cross. */
  icon?: ReactNode;
  title: string;
  texts: readonly string[];
  /**
   * Gets the sheet's own close function, so a caller can offer a cancel button without touching
   * setIsVisible.
   */
  buttons: (close: () => void) => SheetButtons;
  testID?: string;
}

/** A sheet that asks the user to confirm something. Screen readers read the title first. */
export const QuestionSheet = ({
  isVisible = false,
  setIsVisible,
  icon,
  title,
  texts,
  buttons,
  testID,
}: QuestionSheetProps) => {
  const [titleRef, focusTitle] = useAccessibilityFocus();
  const close = () => setIsVisible?.(false);
  // With an icon, SheetTop draws the cross beside it and the close header is turned off, so there
  // are not two. Texts serve as keys and must differ.
  return (
    <BottomSheet
      focus={focusTitle}
      show={isVisible}
      showCloseHeader={!icon}
      onClose={close}
      testID={testID}
    >
      <SheetBody buttons={buttons(close)}>
        {icon && <SheetTop onClose={close}>{icon}</SheetTop>}
        <TheText variant="h4" focusRef={titleRef}>
          {title}
        </TheText>
        {texts.map((text) => (
          <TheText key={text}>{text}</TheText>
        ))}
      </SheetBody>
    </BottomSheet>
  );
};
