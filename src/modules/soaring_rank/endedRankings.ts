type Rewards = readonly (readonly [itemId: number, count: number])[];

/** A kind of rankings whose end players are told. The feature behind it registers it with all that the dialog shows. */
export interface EndedRanking {
  readonly title: string;
  /** The rankings beside each other, with their names, by what the window was opened with. */
  readonly lists: (param: number) => readonly (readonly [type: number, label: string])[];
  readonly holderOf: (type: number, rank: number) => { readonly id: number; readonly name: string } | null;
  readonly rewardsOf: (type: number, rank: number) => Rewards;
  /** Where the player stands, 0 for nowhere, and by what: "积分：480". */
  readonly own: (type: number) => { readonly rank: number; readonly value: string };
}

export const EndedKind = { sprint: 1, soaring: 2, meeting: 3, allServers: 4 } as const;

/** Each kind has a window of its own. */
export const ENDED_WINDOWS: Readonly<Record<number, number>> = {
  397: EndedKind.sprint,
  396: EndedKind.soaring,
  901923: EndedKind.meeting,
  736: EndedKind.allServers,
};

export const endedRankings = new Map<number, EndedRanking>();
