import type { AttrPair } from "../../utils/attr/attributes";
import type { GodSoulEntry } from "./messages";

/** One of the nine souls of a skin. */
export interface GodSoul {
  /** The look of the skin. */
  readonly crestId: number;
  /** 0 is the origin, the others stand around it. */
  readonly slot: number;
  readonly level: number;
  /** Items fed towards the next level. */
  readonly curCount: number;
  readonly fighting: number;
  readonly attr: readonly AttrPair[];
}

export const godSoulOf = ([crestId, slot, level, curCount, fighting, attr]: GodSoulEntry): GodSoul => ({
  crestId,
  slot,
  level,
  curCount,
  fighting,
  attr,
});

/** What the levels of an origin bring. */
export interface SoulSkill {
  readonly crestId: number;
  readonly level: number;
  readonly skills: readonly number[];
}
