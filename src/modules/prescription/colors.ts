/** What a prescription's state looks like. */
export const APPROVED = '#007737';

export const REFUSED = {
  /** For icons. */
  icon: '#F04438',
  /** For texts, which need more contrast. */
  text: '#C4281C',
  ground: '#FEECEB',
};
