import { DataCfg } from "../../src/modules/config/DataCfg";
import { MarriageChildStarCfg } from "../../src/modules/config/MarriageChildStarCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import type { Child, WarSlot } from "../../src/modules/marriage/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { vipLevel } from "./vip";

const CHILDREN = 402;
const SILENT = 0;
const LOCKED = 17107;
const ELSEWHERE = 17108;

/** The children of a player, whoever the other parent is: their stars, and who helps in battle, by slots. */
const family = rolePart("children", () => ({
  stars: {} as Record<number, number>,
  slots: {} as Record<number, number>,
}));

/** 0 while the child isn't there. */
export const childStar = (player: Player, childId: number): number => family(player).stars[childId] ?? 0;

export const childrenOf = (player: Player): Child[] =>
  Object.entries(family(player).stars).map(([id, star]) => [Number(id), star]);

onCard(9, (person) => [null, null, childrenOf(person)]);

/** Either of its conditions opens a slot. */
function isUnlocked(player: Player, { eraLevel, vipLevel: svip }: { eraLevel: number; vipLevel: number }): boolean {
  if (eraLevel === 0 && svip === 0) return true;
  return (eraLevel > 0 && growth(player).rebirth >= eraLevel) || (svip > 0 && vipLevel(player) >= svip);
}

export const warSlotsOf = (player: Player): WarSlot[] =>
  DataCfg.rows("marriage_child_pos").map((row) => [
    row.slot,
    isUnlocked(player, row) ? 1 : 0,
    family(player).slots[row.slot] ?? 0,
  ]);

/** Who helps in battle counts twice. */
strengthens((player) => {
  const fighting = new Set(Object.values(family(player).slots));
  return childrenOf(player).flatMap(([id, star]): readonly AttrPair[] => {
    const row = MarriageChildStarCfg.instance.getCfgById(id, star);
    const attrs = row?.attr ?? [];
    const skill = row?.skill.flatMap((skillId) => SkillCfg.instance.getCfgById(skillId)?.tipAttrs ?? []) ?? [];
    return [...attrs, ...skill, ...(fighting.has(id) ? attrs : [])];
  });
}, "福娃");

/** Brings a child home, or gives it one more star. Answers with the code for the client. */
export function raiseChild(player: Player, childId: number): number {
  const stars = MarriageChildStarCfg.instance;
  const star = childStar(player, childId);
  const items = stars.getCfgById(childId, star)?.items ?? [];
  if (!isFunctionOpen(player, CHILDREN) || items.length === 0 || !stars.getCfgById(childId, star + 1)) return REFUSED;
  if (!spend(player, items)) return TOO_POOR;
  family(player).stars[childId] = star + 1;
  tellAttributes(player);
  return 0;
}

/** Child 0 leaves the slot empty. */
export function sendToWar(player: Player, slot: number, childId: number): number {
  const { slots, stars } = family(player);
  if (warSlotsOf(player).find(([of]) => of === slot)?.[1] !== 1) return LOCKED;
  if (childId !== 0 && !stars[childId]) return REFUSED;
  if (childId !== 0 && Object.entries(slots).some(([of, child]) => child === childId && Number(of) !== slot)) {
    return ELSEWHERE;
  }
  if (childId === 0) delete slots[slot];
  else slots[slot] = childId;
  tellAttributes(player);
  return 0;
}

/** One child at its last star, one that can get one, one that he can't afford, and some whom he doesn't have. */
veteran((player) => {
  const part = family(player);
  const [first = 0, second = 0, third = 0, fourth = 0] = MarriageChildStarCfg.instance.getIds();
  Object.assign(part.stars, { [first]: 5, [second]: 2, [third]: 3, [fourth]: 1 });
  Object.assign(part.slots, { 1: first, 2: third });
  const affordable = MarriageChildStarCfg.instance.getCfgById(second, 2)?.items ?? [];
  give(player, affordable, SILENT);
});

/** The stronger somebody is, the more children play in his yard. */
eachPerson((person, place) => {
  const ids = MarriageChildStarCfg.instance.getIds().slice(0, Math.max(0, 5 - Math.floor(place / 4)));
  for (const [i, id] of ids.entries()) family(person).stars[id] = 1 + ((place + i) % 4);
});
