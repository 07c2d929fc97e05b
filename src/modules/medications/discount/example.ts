interface Discounts {
  price: number;
  /** In percent. */
  tavelmiraDiscount: number;
  /** What the company pays of the rest, in percent. */
  coParticipationDiscount: number;
}

/** What is left to pay, step by step. */
export function calculate({ price, tavelmiraDiscount, coParticipationDiscount }: Discounts) {
  const discount = (tavelmiraDiscount / 100) * price;
  const discounted = price - discount;
  const coParticipation = (coParticipationDiscount / 100) * discounted;
  return { discount, discounted, coParticipation, paid: discounted - coParticipation };
}
