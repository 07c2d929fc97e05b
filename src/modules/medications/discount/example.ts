interface Discounts {
  price: number;
  /** The discount in percent. */
  tavelmiraDiscount: number;
  /** The company's share of the rest, in percent. */
  coParticipationDiscount: number;
}

/** Calculates the user's price, with the amounts of each step. */
export function calculate({ price, tavelmiraDiscount, coParticipationDiscount }: Discounts) {
  const discount = (tavelmiraDiscount / 100) * price;
  const discounted = price - discount;
  const coParticipation = (coParticipationDiscount / 100) * discounted;
  return { discount, discounted, coParticipation, paid: discounted - coParticipation };
}
