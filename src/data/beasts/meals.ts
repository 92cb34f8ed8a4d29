// What divine beasts eat, and what that costs.

/** Plain food, which is free at times, or the best, once or ten times. */
export const enum Meal {
  Plain = 1,
  Once = 2,
  Ten = 3,
}

/** In pieces of the best food: each meal of the day costs one more; ten together are cheaper. */
export function priceOfMeals(
  meal: Meal.Once | Meal.Ten,
  eaten: number,
  { base, shareForTen }: { base: number; shareForTen: number },
): number {
  const first = base + eaten + 1;
  const upToTenth = 10 * first + 45;
  return meal === Meal.Once ? first : Math.ceil(upToTenth * shareForTen);
}
