/**
 * Compares major, minor and patch as numbers. A piece that is missing or no number decides
 * nothing, and no minimum is never above.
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
