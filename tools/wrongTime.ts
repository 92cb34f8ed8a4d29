/** The clock of a page or of a thread is ahead of the machine's, or behind it. */
export function setWrong(ms: number): void {
  const { Date: Right } = globalThis;
  const now = (): number => Right.now() + ms;
  globalThis.Date = class extends Right {
    constructor(...given: []) {
      super(...(given.length > 0 ? given : ([now()] as unknown as [])));
    }
    static override now(): number {
      return now();
    }
  } as DateConstructor;
}
