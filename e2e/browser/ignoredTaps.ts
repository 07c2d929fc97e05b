/** A script for the page: notes whether the last tap has reached what lies at its place. */
export const watchTaps = () => {
  const note = (tap: 'ignored' | 'taken') => {
    document.documentElement.dataset.tap = tap;
  };
  const look = ({ target }: MouseEvent) => {
    note('ignored');
    target?.addEventListener('click', () => note('taken'), { capture: true, once: true });
  };
  addEventListener('click', look, true);
};

/** Whether the app has ignored the last tap, as it does with the second of two quick taps. */
export const isTapIgnored = () => document.documentElement.dataset.tap === 'ignored';
