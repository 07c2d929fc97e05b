/** A page counts as shown if at most this part of it is outside the screen. */
const HIDDEN_PART = 0.05;

/** The page that is shown at this offset, or undefined between two pages. */
export function pageShown(offset: number, pageLength: number): number | undefined {
  const place = offset / pageLength;
  const nearest = Math.round(place);
  return Math.abs(place - nearest) <= HIDDEN_PART ? nearest : undefined;
}
