/*
 * Worn parts of the body have slots that are opened, rolled for random attributes and locked
 * against the next roll. The slots of each part, the master's level and the free rolls lie in one
 * role part, and setSlot is how requests change a slot. Each request checks mayRefine or the
 * master's condition first, then pays, then changes the slots, and then tells the client. The
 * attributes of worn parts, raised by the master's level, go into the player's strength through
 * allAttrs.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { XiLianRiseCfg } from "../../src/modules/config/XiLianRiseCfg";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/xiLian/messages";
import {
  countLocks,
  countOpen,
  eraOf,
  ingotsFor,
  LAST_SLOT,
  type Material,
  materials,
  materialsFor,
  openingCost,
  REFINING_STONE,
  SLOTS,
  stonesFor,
  svipOfLastSlot,
} from "../../src/modules/xiLian/rules";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, raisedByMasters, strengthens, tellAttributes } from "./attributes";
import { bagRights, spend } from "./bag";
import { partGrowth, tellWorn, worn } from "./equipment";
import { isFunctionOpen } from "./functions";
import { pick } from "./lottery";
import { growth } from "./player";

/**
 * A slot holds attribute id, value, grade and lock. Null is a slot not yet opened; an id of 0 is
 * one that is open but has not been rolled.
 */
type Slot = messages.XiLianSlot;

const REFINING = 192;
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const [SHARES, SHARE_OF_ALL] = [143, 151];
/** Grade 5 is what the bound ingots make sure of. */
const SURE_OF_INGOTS = 5;

/** By part of the body, and the level of the master. */
const refined = rolePart("xiLian", () => ({ slots: {} as Record<number, Slot[]>, master: 0, freeRolls: 3 }));

/**
 * A part that was never touched reads as all closed. The stand-by array isn't stored; setSlot
 * stores one with the first change.
 */
const slotsOf = (player: Player, part: number): readonly Slot[] => refined(player).slots[part] ?? SLOTS.map(() => null);
const attrsOf = (player: Player, part: number): AttrPair[] =>
  slotsOf(player, part).flatMap((slot) => (slot && slot[0] > 0 ? [[slot[0], slot[1]] as const] : []));

/** Refined attributes count while something is worn there. */
const allAttrs = (player: Player): AttrPair[] =>
  raisedByMasters(
    PARTS.filter((part) => worn(player)[part]).flatMap((part) => attrsOf(player, part)),
    XiLianRiseCfg.instance.getCfgByLv(refined(player).master)?.attrs ?? [],
    SHARES,
    SHARE_OF_ALL,
  );

strengthens(allAttrs, "装备");
// Unlike attrsOf, the refined list carries the grade as well; both leave out closed and unrolled
// slots.
partGrowth.push((player, part) => ({
  refined: slotsOf(player, part).flatMap((slot) => (slot && slot[0] > 0 ? [[slot[0], slot[1], slot[2]] as const] : [])),
  attrs: attrsOf(player, part),
}));

/**
 * The grades of all slots on all parts are added up, worn or not, and compared with the need in
 * the row of the present level. Grades 7, 6 and 5 make 18, enough for a need of 18. Without a row
 * for the next level the master is at his highest and can't rise.
 */
function canMasterRise(player: Player): boolean {
  const { master, slots } = refined(player);
  const sum = Object.values(slots)
    .flat()
    .reduce((total, slot) => total + (slot?.[2] ?? 0), 0);
  const row = XiLianRiseCfg.instance.getCfgByLv(master);
  return !!row && !!XiLianRiseCfg.instance.getCfgByLv(master + 1) && sum >= row.need;
}

/**
 * The parts given limit only the list of slots; free rolls, master and fight value are those of
 * the whole player.
 */
function infoOf(player: Player, parts: readonly number[]): messages.XiLianInfo {
  const { freeRolls, master } = refined(player);
  const slots = parts.map((part) => [part, slotsOf(player, part)] as const);
  return [freeRolls, master, canMasterRise(player), slots, fightOf(allAttrs(player), growth(player).level)];
}

/**
 * With an empty list the slots and worn things are left out, which suits a change of the master's
 * level alone.
 */
function tell(player: Player, parts: readonly number[]): void {
  player.send(messages.changed, [infoOf(player, parts)]);
  if (parts.length > 0) tellWorn(player, parts);
  tellAttributes(player);
}

const mayRefine = (player: Player, part: number): boolean =>
  isFunctionOpen(player, REFINING) && !!worn(player)[part] && growth(player).rebirth >= eraOf(part);

/**
 * The current slots are read anew on each call and copied, so several calls in a row build on one
 * another, while an array that a caller got from slotsOf before stays as it was.
 */
function setSlot(player: Player, part: number, place: number, slot: Slot): void {
  const slots = [...slotsOf(player, part)];
  slots[place] = slot;
  refined(player).slots[part] = slots;
}

answer(messages.askInfo, (player) => player.send(messages.info, [infoOf(player, PARTS)]));

answer(messages.openSlot, (player, [part, slot]) => player.send(messages.slotOpened, [open(player, part, slot)]));

/** The first slot of a part is free, the last one takes an SVIP level, the others bound ingots. */
function open(player: Player, part: number, place: number): number {
  const slots = slotsOf(player, part);
  // Comparing with null refuses both a slot that is open already and a place that doesn't exist,
  // which reads as undefined.
  if (!mayRefine(player, part) || slots[place] !== null) return REFUSED;
  // Free is the first place only, and only while no slot of this part is open.
  const isFree = place === 0 && countOpen(slots) === 0;
  if (place === LAST_SLOT && bagRights.vipLevel(player) < svipOfLastSlot()) return REFUSED;
  const cost = isFree ? 0 : openingCost(place);
  if (cost > 0 && !spend(player, [[BOUND_INGOT, cost]])) return TOO_FEW;
  // The new slot has no attribute yet. It adds nothing to the strength and can't be locked until
  // it is rolled.
  setSlot(player, part, place, [0, 0, 0, false]);
  tell(player, [part]);
  return 0;
}

answer(messages.lockSlot, (player, [isLocked, part, place]) => {
  const slot = slotsOf(player, part)[place];
  // Only a slot with an attribute can be locked, so an empty one can't be kept out of the rolls.
  const isRolled = !!slot && slot[0] > 0 && mayRefine(player, part);
  if (isRolled) {
    setSlot(player, part, place, [slot[0], slot[1], slot[2], isLocked]);
    // A lock changes no attribute, so the worn things and the strength needn't be told again as
    // tell would do.
    player.send(messages.changed, [infoOf(player, [part])]);
  }
  player.send(messages.slotLocked, [isRolled ? 0 : REFUSED]);
});

answer(messages.roll, (player, [part, usesIngots, material]) => {
  player.send(messages.rolled, [roll(player, part, usesIngots, material)]);
});

const isMaterial = (kind: number): kind is Exclude<Material, 0> => kind in materials;

/** Rolls every open slot that isn't locked. */
function roll(player: Player, part: number, usesIngots: boolean, material: number): number {
  const slots = slotsOf(player, part);
  const locks = countLocks(slots);
  // Ingots and a material exclude each other, and a material is either 0 for none or one that the
  // rules know.
  const isAsked = !(usesIngots && material) && (material === 0 || isMaterial(material));
  // At least one open slot must be unlocked, or the player would pay for a roll that changes
  // nothing.
  if (!mayRefine(player, part) || !isAsked || countOpen(slots) <= locks) return REFUSED;
  const own = refined(player);
  // A free roll saves only the stones. Ingots or a material that were asked for are paid all the
  // same.
  const costs: [number, number][] = own.freeRolls > 0 ? [] : [[REFINING_STONE, stonesFor(locks)]];
  if (usesIngots) costs.push([BOUND_INGOT, ingotsFor(locks)]);
  if (isMaterial(material)) costs.push([materials[material].itemId, materialsFor(material, locks)]);
  if (!spend(player, costs)) return TOO_FEW;
  // The free roll is used up after the payment has succeeded, so a refused one costs nothing.
  own.freeRolls = Math.max(0, own.freeRolls - 1);
  // The least grade that is made sure of: the material's own, or that of the ingots, or 0 for any
  // grade.
  let sure = isMaterial(material) ? materials[material].grade : usesIngots ? SURE_OF_INGOTS : 0;
  for (const place of SLOTS) {
    const slot = slots[place];
    if (!slot || slot[3]) continue;
    setSlot(player, part, place, rollSlot(sure));
    // The assurance holds for the first unlocked slot alone. With ingots, three open slots and the
    // first one locked, the second gets grade 5 or better and the third may get anything.
    sure = 0;
  }
  tell(player, [part]);
  return 0;
}

/** A new attribute, of a grade at least. */
function rollSlot(least: number): Slot {
  // If nothing in the pool has the grade, the slot becomes open and unrolled, and its former
  // attribute is gone.
  const row = pick(DataCfg.rows("xilian_pool").filter(({ grade }) => grade >= least));
  return row ? [row.attrId, row.value, row.grade, false] : [0, 0, 0, false];
}

answer(messages.raiseMaster, (player) => {
  const isReady = canMasterRise(player) && isFunctionOpen(player, REFINING);
  if (isReady) {
    // The grades are only compared, not used up: the same slots count again towards the next
    // level.
    refined(player).master++;
    tell(player, []);
  }
  player.send(messages.masterRaised, [isReady ? 0 : NOT_READY]);
});

/** One part is full, two of its attributes are locked; others have begun, or wait for their first roll. */
veteran((player) => {
  const pool = DataCfg.rows("xilian_pool");
  const slot = (grade: number, place: number, isLocked = false): Slot => {
    const rows = pool.filter((row) => row.grade === grade);
    // The remainder keeps the index within the rows of the grade: place 6 of 4 rows takes row 2. A
    // grade without rows gives NaN as index, hence no row and a closed slot.
    const row = rows[place % rows.length];
    return row ? [row.attrId, row.value, grade, isLocked] : null;
  };
  const slots: readonly Slot[][] = [
    [slot(7, 0, true), slot(6, 1, true), slot(5, 2), slot(4, 3), slot(3, 6)],
    [slot(5, 1), slot(4, 2), slot(3, 7), null, null],
    [slot(4, 1), slot(4, 5), null, null, null],
    [slot(3, 0), [0, 0, 0, false], null, null, null],
    [slot(5, 4), slot(2, 1), null, null, null],
  ];
  // Parts are numbered from 1, the rows here from 0.
  for (const [i, row] of slots.entries()) refined(player).slots[i + 1] = row;
  refined(player).master = 1;
  refined(player).freeRolls = 0;
});
