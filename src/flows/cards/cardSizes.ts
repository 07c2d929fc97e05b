import { useWindowDimensions } from 'react-native';

// Both have the proportions of a card in the hand.

const UPRIGHT = { width: 180, height: 284, radius: 16 };

/** What else its screen shows: header, number, and what can be done with the card. It grows with the letters. */
const REST = 400;

/** An upright card makes room on short screens, where its number matters more than its picture. */
export function useUprightCard() {
  const window = useWindowDimensions();
  const scale = Math.min(
    1,
    Math.max(0.5, (window.height - REST * window.fontScale) / UPRIGHT.height),
  );
  return {
    scale,
    style: {
      width: UPRIGHT.width * scale,
      height: UPRIGHT.height * scale,
      borderRadius: UPRIGHT.radius * scale,
    },
  };
}

export const lyingCard = {
  width: '100%',
  maxWidth: 360,
  aspectRatio: 1.58,
  borderRadius: 16,
} as const;
