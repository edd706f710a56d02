/** Generous, for a busy machine on which the client draws two or three pictures a second. */
export const PATIENCE = 180_000;

/** Waits for what must happen, and ends a run in which it never does. */
export async function until(what: string, holds: () => Promise<boolean> | boolean): Promise<void> {
  for (const end = Date.now() + PATIENCE; !(await holds()); ) {
    if (Date.now() > end) throw new Error(`never happened: ${what}`);
    await new Promise((later) => setTimeout(later, 50));
  }
}
