export const RETRY_WAITS_MS: readonly number[] = [1000, 2000, 4000, 8000, 15_000];

/** How long to wait before asking again for something that has failed so many times in a row. */
export const waitAfter = (failures: number): number =>
  RETRY_WAITS_MS[Math.min(failures, RETRY_WAITS_MS.length) - 1] ?? 0;
