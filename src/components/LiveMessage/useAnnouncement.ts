/** Android and browsers read out live regions by themselves. */
export function useAnnouncement(_text: string | undefined) {}
