// What is told in the battle that unlocks the first hero.

/** Goes on when the player has read it. */
export function tellStory(_id: number, then: () => void): void {
  then();
}
