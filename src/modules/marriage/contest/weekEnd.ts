const [MONDAY, RESET_HOUR] = [1, 5];

/** How long it is until the next Monday at five, by the clock that the player sees. */
export function untilWeekEnds(now: number): number {
  const end = new Date(now);
  const weekday = end.getDay() || 7;
  const isOver = weekday > MONDAY || end.getHours() >= RESET_HOUR;
  end.setHours(RESET_HOUR, 0, 0, 0);
  if (isOver) end.setDate(end.getDate() + 8 - weekday);
  return end.getTime() - now;
}
