import { bool, int, none, reply, request, tuple } from "../../net/message";

/** Comes at the login and after each payment for it. */
export const supremePrivilege = reply<readonly [leftMs: number]>(16818590);

// ---- the protagonist's privileges and the halo

/** What a player has of one privilege. Places that aren't used are 0. */
export type PrivilegeRecord = readonly [
  id: number,
  unused1: 0,
  unused2: 0,
  claimedToday: 0 | 1,
  unlocked: 0 | 1,
  unused5: 0,
  unused6: 0,
  unused7: 0,
  daysClaimed: number,
  /** On the server's clock; 0 for what lasts for ever. */
  end: number,
  unused10: 0,
  kills: number,
  signedToday: 0 | 1,
];
/** The halo's offer at a lower price, and when it ends. */
export type HaloTotals = readonly [0, 0, 0, 0, 0, discountIndex: number, discountEnd: number];
export type HaloRank = readonly [0, star: number, blessing: number, power: number];

export const askProtagonist = request(2110209, none);
export const protagonist =
  reply<readonly [records: readonly PrivilegeRecord[], totals: HaloTotals, rank: HaloRank]>(16795137);
/** What waits for the kills of bosses. */
export const drawCard = request(2110210, tuple(int, int));
export const cardDrawn = reply<readonly [code: number]>(16795138);
export const claimPrivilegeDay = request(2110211, tuple(int));
export const privilegeDayClaimed = reply<readonly [code: number, id: number]>(16795139);
export const signIn = request(2110212, none);
export const signInTotal = request(2110213, tuple(int));
export const signedIn = reply<readonly [code: number]>(16795140);
export const raiseHalo = request(2110214, tuple(int, bool));
export const haloRaised = reply<readonly [code: number]>(16795142);
