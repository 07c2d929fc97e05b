/*
 * Greets the person by name, shows a skeleton while the name loads, and moves the screen reader's
 * focus to the greeting.
 */
import { memo, useEffect } from 'react';
import { useAccessibilityFocus } from '@/components/Header';
import { SkeletonContent } from '@/components/SkeletonContent';
import { TheText } from '@/components/TheText';
import { allFirstLettersUpperCase } from '@/services/text';

interface HelloBoxProps {
  firstName?: string;
  /**
   * Counts as true when it is left out, so the skeleton shows until the parent says otherwise.
   */
  isLoading?: boolean;
}

/** The greeting. Screen readers read it first. */
export const HelloBox = memo(function HelloBox({
  firstName = '',
  isLoading = true,
}: HelloBoxProps) {
  const [greeting, focus] = useAccessibilityFocus();
  // Runs after the first render, and again only if `focus` becomes another function.
  useEffect(focus, [focus]);
  const text = `Olá, ${allFirstLettersUpperCase(firstName)}`;
  return (
    <SkeletonContent isLoading={isLoading} layout={nameSkeleton}>
      <TheText
        variant="h4"
        color="textSecondary"
        numberOfLines={1}
        focusRef={greeting}
        accessibilityLabel={text}
      >
        {text}
      </TheText>
    </SkeletonContent>
  );
});

/**
 * Kept outside the component, so each render passes the same array.
 */
const nameSkeleton = [
  { key: 'headerName', flexDirection: 'row', width: 150, height: 26 },
] as const satisfies object[];
