// What goods cost with a discount. `percent` of the price is paid: of whole numbers, without the errors of fractions.

export const discounted = (price: number, percent: number): number => Math.ceil((price * percent) / 100);

/** The alliance's shop rounds in its members' favour. */
export const discountedForMembers = (price: number, percent: number): number =>
  Math.floor((price * percent) / 100);
