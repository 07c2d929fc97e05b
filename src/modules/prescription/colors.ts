/** The colours of approved and refused prescriptions. */
export const APPROVED = '#007737';

export const REFUSED = {
  /** The colour of icons. */
  icon: '#F04438',
  /** The colour of texts, which need more contrast than icons. */
  text: '#C4281C',
  ground: '#FEECEB',
};
