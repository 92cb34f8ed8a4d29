// For steps that must not take others down with them: a fault is told in the console, and the caller goes on.

/** Whether the step went well. */
export function attempt(step: () => unknown): boolean {
  try {
    step();
    return true;
  } catch (error) {
    console.error(error);
    return false;
  }
}
