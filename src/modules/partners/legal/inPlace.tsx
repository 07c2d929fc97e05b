import { Fragment, type ReactNode } from 'react';

/** Draws the items of a list that never changes, so that their positions can be their keys. */
export const inPlace = <Item,>(items: readonly Item[], draw: (item: Item) => ReactNode) =>
  items.map((item, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: see above
    <Fragment key={at}>{draw(item)}</Fragment>
  ));
