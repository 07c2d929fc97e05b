/**
 * Whether the current version is older than the minimum. Compares the three numbers one by one. Missing
 * or unreadable numbers are ignored, and without a minimum the answer is false.
 */
export function isVersionBelowMin(current: string, minimum: string | null | undefined): boolean {
  if (!minimum) return false;
  const mine = current.split('.').map(Number);
  const least = minimum.split('.').map(Number);
  for (const position of [0, 1, 2]) {
    const have = mine[position] ?? Number.NaN;
    const need = least[position] ?? Number.NaN;
    if (have < need) return true;
    if (have > need) return false;
  }
  return false;
}
