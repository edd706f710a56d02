import { ints, names, num, pairs, text } from "./table";

/** Partners and pets grow the same way: their tables have these columns in common. */
const head = names(text(), ["$", 120]);
const headHalf = names(text(), ["$", 140, 204]);

export const member = {
  occ: num(),
  name: text(),
  /** Its appearance; `res` is the same for the world. */
  showId: num(),
  /** Where it fights: 1 attack, 2 defence, 3 support. */
  groupType: num(),
  quality: num(),
  head,
  headHalf,
};

export const memberStar = {
  occ: num(),
  /** 1 is the activation. */
  star: num(),
  /** [item id, count]; nothing when the star is gained by awakening. */
  actItem: ints(),
  /** What awakening takes instead: [quality, count] of awakening materials. */
  awake: pairs(),
  skill: ints(),
  fighting: num(),
  attrs: pairs(),
};

export const positionLevel = {
  groupType: num(),
  level: num(),
  /** [item id, count, the experience that so many give] */
  items: ints(),
  speItems: pairs(),
  nextNeedExp: num(),
  attrs: pairs(),
  /** [skill id, level], flat. */
  skills: ints(),
};

export const divineEquip = {
  occ: num(),
  slot: num(),
  /** The highest. */
  star: num(),
  needCount: num(),
  costItemId: num(),
  equipName: text(),
  /** What each star gives, and what the first one gives besides. */
  attrs: pairs(),
  actAttrs: pairs(),
  fighting: num(),
};

/** A talent in its tree. */
export const talentNode = {
  slotId: num(),
  level: num(),
  groupType: num(),
  row: num(),
  column: num(),
  reqId: num(),
  reqLevel: num(),
  skill: ints(),
  type: num(),
};

export const talent = {
  ...talentNode,
  /** [item id, count] */
  costItemId: ints(),
};
