import type { TimesOfDay } from "../dailyTask/DailyTaskModel";

/** The realm of the five elements. */
export const fivewalkFacts = {
  /** Null as long as nothing is known of it. */
  times: (): TimesOfDay | null => null,
  /** Whether one fight stands for all that are left. */
  isMerged: (): boolean => false,
  merge: (_merges: boolean): void => {},
};
