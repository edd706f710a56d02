/** Daily trials. */
export const exerciseFacts = {
  /** Whether the entry tells what all trials of the day bring. */
  showTips: (): boolean => false,
};
