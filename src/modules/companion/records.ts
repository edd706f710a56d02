/*
 * Gives names to the bare tuples that the server sends, so that models and pages needn't know the
 * order of their fields. Each type has a converter that takes the tuple apart by place alone,
 * which ties it to the order declared in the messages. Lists are handed on without copying, so a
 * record shares them with its tuple.
 */
import type { AttrPair } from "../../utils/attr/attributes";
import type { EquipEntry, PositionEntry, SuitEntry, TalentEntry } from "./messages";

/** One of the three places beside the player. */
export interface Position {
  /** 1 attack, 2 defence, 3 support. */
  readonly groupType: number;
  readonly groupLevel: number;
  readonly groupExp: number;
  /** Who stands there; 0 for nobody. */
  readonly groupMember: number;
  readonly groupFight: number;
  readonly groupSkillList: readonly (readonly [skillId: number, level: number])[];
  readonly groupAttrList: readonly AttrPair[];
}

/** A slot of divine equipment. */
export interface Equip {
  readonly occ: number;
  readonly slot: number;
  readonly star: number;
  /** Items paid toward the next star. */
  readonly curCount: number;
  readonly fighting: number;
  readonly attr: readonly AttrPair[];
  readonly actAttr: readonly AttrPair[];
}

export interface Suit {
  readonly occ: number;
  readonly star: number;
  readonly attr: readonly AttrPair[];
  readonly skill: readonly number[];
  readonly fighting: number;
}

export interface TalentNode {
  readonly slotId: number;
  readonly level: number;
  readonly fighting: number;
  readonly skill: readonly number[];
}
/** By slot. */
export type Talents = ReadonlyMap<number, TalentNode>;

/**
 * The gap after `level` skips the unused third place. Skills may come as null and become an empty
 * list, so readers can go through them without a check.
 */
export const positionOf = ([groupType, level, , exp, member, power, skills, attrs]: PositionEntry): Position => ({
  groupType,
  groupLevel: level,
  groupExp: exp,
  groupMember: member,
  groupFight: power,
  groupSkillList: skills ?? [],
  groupAttrList: attrs,
});

/** A position that the server hasn't told of. */
export const emptyPosition = (type: number): Position => positionOf([type, 1, null, 0, 0, 0, [], []]);

/**
 * Two places change their names on the way: `count` becomes `curCount` and `power` becomes
 * `fighting`.
 */
export const equipOf = ([occ, slot, star, curCount, fighting, attr, actAttr]: EquipEntry): Equip => ({
  occ,
  slot,
  star,
  curCount,
  fighting,
  attr,
  actAttr,
});

export const suitOf = ([occ, star, attr, skill, fighting]: SuitEntry): Suit => ({ occ, star, attr, skill, fighting });

export const talentOf = ([slotId, level, fighting, skill]: TalentEntry): TalentNode => ({
  slotId,
  level,
  fighting,
  skill,
});
