/** How much of a page may lie outside while it still counts as the one that is shown. */
const HIDDEN_PART = 0.05;

/** Which page of a pager is shown, by how far it was moved; none between two of them. */
export function pageShown(offset: number, pageLength: number): number | undefined {
  const place = offset / pageLength;
  const nearest = Math.round(place);
  return Math.abs(place - nearest) <= HIDDEN_PART ? nearest : undefined;
}
