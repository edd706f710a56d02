/** The tomb raiders' paper, of which each day of a server has its own issue. */
export const activityAllFacts = { hasIssue: (): boolean => false, showIssue: (): void => {} };
