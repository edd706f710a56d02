/** How far the player is with a reward, as most servers' lists say it. */
export const ClaimState = { notYet: 0, ready: 1, claimed: 2 } as const;
export type ClaimState = (typeof ClaimState)[keyof typeof ClaimState];

/** A reward that the player claims once he has done what it asks for. A `ClaimList` shows them. */
export interface Claimable {
  readonly id: number;
  /** What it asks for; may be HTML. */
  readonly text: string;
  readonly progress?: readonly [reached: number, needed: number];
  readonly rewards: readonly (readonly number[])[];
  readonly state: ClaimState;
  /** Why it can't be reached yet whatever the player does here, as "VIP5可领取". */
  readonly lock?: string;
  /** Its button shows before its time, too, in grey, and a tap says this. */
  readonly early?: string;
  /** Asks the server for it. */
  claim(): void;
  /** What a tap on its text shows. */
  readonly more?: () => void;
  /** Where the player gets on with it, for example ["前往", () => ...]. */
  readonly go?: readonly [label: string, go: () => void] | null;
  /** What else he may do, whatever the state; underlined beside the rewards. */
  readonly link?: readonly [label: string, tapped: () => void];
}

const ORDER: Readonly<Record<ClaimState, number>> = {
  [ClaimState.ready]: 0,
  [ClaimState.notYet]: 1,
  [ClaimState.claimed]: 3,
};

const placeOf = ({ state, lock }: Claimable): number => (state === ClaimState.notYet && lock ? 2 : ORDER[state]);

/** What waits for the player first, what he has claimed last; equal ones stay as they are. */
export const inClaimOrder = (rows: readonly Claimable[]): Claimable[] =>
  [...rows].sort((a, b) => placeOf(a) - placeOf(b));
