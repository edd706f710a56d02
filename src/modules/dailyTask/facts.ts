/** How often something can still be done today, and how often in all. */
export type TimesOfDay = readonly [left: number, total: number];

const providers = new Map<number, (funcId: number) => TimesOfDay | null>();

/** What the daily list shows of each function; features add theirs. */
export const dailyTaskFacts = {
  regist(funcId: number, times: (funcId: number) => TimesOfDay | null): void {
    providers.set(funcId, times);
  },
  timesOf: (funcId: number): TimesOfDay | null => providers.get(funcId)?.(funcId) ?? null,
};
