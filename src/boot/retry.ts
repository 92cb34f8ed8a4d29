// Without its files the page is nothing: what fails is tried again, first at once and then ever more slowly.

/** ms; the last pause holds from then on. */
const PAUSES = [0, 1000, 2000, 5000, 10_000];

export async function retry<T>(run: () => Promise<T>, tries = 0): Promise<T> {
  try {
    return await run();
  } catch (error) {
    console.error(error);
    const pause = PAUSES[Math.min(tries, PAUSES.length - 1)];
    await new Promise((done) => setTimeout(done, pause));
    return retry(run, tries + 1);
  }
}
