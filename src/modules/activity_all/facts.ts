/** The event of the day, told in a window of its own; null without one. */
export const activityAllFacts = { showDailyIssue: null as (() => void) | null };
