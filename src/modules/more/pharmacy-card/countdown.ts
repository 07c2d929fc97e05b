/** The time until the expiry, such as "4:59", and whether it is over. An unreadable expiry never ends. */
export function countdown(
  expireAt: string | null | undefined,
  now: number,
): { time: string; isOver: boolean } {
  const left = Date.parse(expireAt ?? '') - now;
  if (!(left > 0)) return { time: '00:00', isOver: left <= 0 };
  const seconds = Math.floor(left / 1000);
  const rest = String(seconds % 60).padStart(2, '0');
  return { time: `${Math.floor(seconds / 60)}:${rest}`, isOver: false };
}
