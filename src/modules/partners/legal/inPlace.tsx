import { Fragment, type ReactNode } from 'react';

/** Draws things that never change places, so that each is known by its own. */
export const inPlace = <Item,>(items: readonly Item[], draw: (item: Item) => ReactNode) =>
  items.map((item, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: see above
    <Fragment key={at}>{draw(item)}</Fragment>
  ));
