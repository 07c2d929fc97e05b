/** Does nothing: Android and browsers read live regions by themselves. */
export function useAnnouncement(_text: string | undefined) {}
