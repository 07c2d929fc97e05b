import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Says the text after what VoiceOver is saying already: the system knows no live regions. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
