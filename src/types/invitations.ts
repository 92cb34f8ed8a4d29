// What invited friends are rewarded for.

export const enum GoalType {
  Friends = 0,
  Level = 1,
  Power = 2,
  /** Paid in all. */
  Money = 3,
  Days = 4,
  DailyTasks = 5,
}
