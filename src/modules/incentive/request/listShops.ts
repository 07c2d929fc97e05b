/** Lists each shop once. A shop without a name is "Farmácia", as in the details of a purchase. */
export function listShops(shops: readonly string[]): string {
  const names = [...new Set(shops.map((shop) => shop.trim() || 'Farmácia'))];
  return [names.slice(0, -1).join(', '), ...names.slice(-1)].filter(Boolean).join(' e ');
}
