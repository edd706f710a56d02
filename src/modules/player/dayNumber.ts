const HOUR = 3_600_000;

const midnight = (time: number): number => new Date(time).setHours(0, 0, 0, 0);

/** Calendar days from one moment to another, the first counted as 1; days begin at the given hour. */
export function dayNumber(from: number, now: number, startHour = 0): number {
  const shift = startHour * HOUR;
  return Math.round((midnight(now - shift) - midnight(from - shift)) / (24 * HOUR)) + 1;
}
