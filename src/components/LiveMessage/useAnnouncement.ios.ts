import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets VoiceOver say the text after its current sentence, because iOS has no live regions. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
