/** The spirit companion, whose tasks are done on the days after the first login. */
export interface Companion {
  /** In their order: state 0 isn't reached, 1 waits to be claimed, 2 is claimed. */
  readonly unlockTasks: readonly { readonly progress: number; readonly need: number; readonly state: number }[];
  open(): void;
}

export const tonglingFacts = { companion: (): Companion | null => null };
