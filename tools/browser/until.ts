/** Generous, for a busy machine on which the client draws two or three pictures a second. */
export const PATIENCE = 180_000;

const waits = new Set<string>();

/** What the run waits for at this moment. */
export const underWay = (): string => [...waits].join("; ") || "nothing that it has named";

/** Gives a wait an end of its own, and its failure the words of what it waited for. */
export async function within<T>(what: string, wait: Promise<T>, patience = PATIENCE): Promise<T> {
  let limit: NodeJS.Timeout | undefined;
  waits.add(what);
  try {
    const end = new Promise<never>((_, fail) => {
      limit = setTimeout(() => fail(new Error(`not within ${patience / 1000} s`)), patience);
    });
    return await Promise.race([wait, end]);
  } catch (cause) {
    throw new Error(`waited for ${what}: ${cause instanceof Error ? cause.message : cause}`, { cause });
  } finally {
    clearTimeout(limit);
    waits.delete(what);
  }
}

/** Waits for what must happen, and ends a run in which it never does. */
export async function until(what: string, holds: () => Promise<boolean> | boolean): Promise<void> {
  let isOver = false;
  const watch = async (): Promise<void> => {
    while (!isOver && !(await holds())) await new Promise((later) => setTimeout(later, 50));
  };
  await within(what, watch()).finally(() => {
    isOver = true;
  });
}
