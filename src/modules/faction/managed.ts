/*
 * Turns a clan member's message into the flat row used for managing him, with an empty name and
 * zeros where base is null.
 */
import type { Member } from "./messages";

/** What a member is to whoever manages him. */
export type ManagedMember = readonly [
  name: string,
  id: number,
  power: number,
  contribution: number,
  unused4: null,
  post: number,
  unused6: null,
  unused7: null,
  unused8: null,
  svip: number,
  freeVip: number,
];

/**
 * base is read by position: name at 2, power at 8, svip at 5, freeVip at 10.
 */
export const managed = ([id, contribution, , , post, base]: Member): ManagedMember => [
  base?.[2] ?? "",
  id,
  base?.[8] ?? 0,
  contribution,
  null,
  post,
  null,
  null,
  null,
  base?.[5] ?? 0,
  base?.[10] ?? 0,
];
