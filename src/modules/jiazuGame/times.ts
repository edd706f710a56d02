/** The hours of the seven matches and of the guesses before them, in words. */
export const MATCH_TIMES = [
  "周二21:00-21:13",
  "周二21:15-21:28",
  "周四21:00-21:13",
  "周四21:15-21:28",
  "周六21:00-21:13",
  "周六21:15-21:28",
  "周日21:00-21:13",
] as const;
export const GUESS_TIMES = [
  "周二20:50-21:03",
  "周二21:05-21:18",
  "周四20:50-21:03",
  "周四21:05-21:18",
  "周六20:50-21:03",
  "周六21:05-21:18",
  "周日20:50-21:03",
] as const;
