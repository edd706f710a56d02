/*
 * Keeps each role's beast slots, with their gear, strengthening and beasts, and the levels of a
 * formation. Requests on an owned slot go through change, which runs the step, tells the new
 * attributes and then returns the fresh record for the answer. Slots without a price open by
 * themselves from the attribute hook, others are bought. Both slots and formation feed the role's
 * strength through strengthens, so whatever alters them has to be followed by tellAttributes.
 */
import { compareGear } from "../../src/modules/common/items";
import { DataCfg } from "../../src/modules/config/DataCfg";
import {
  BEAST_BAG,
  beastOf,
  nextAwakening,
  PARTS,
  partOfGear,
  slotAttrs,
  strengthOf,
  testDeploy,
  weakestPart,
} from "../../src/modules/shenshou/beastRules";
import * as messages from "../../src/modules/shenshou/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, onAttributes, strengthens, tellAttributes } from "./attributes";
import { give, itemsIn, spend, takeHeld } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const [BEASTS, AWAKENING, FORMATION] = [91000, 91030, 901513];
const SILENT = 0;
const GONE = 17004;

interface Slot {
  /** Gear by parts. */
  readonly worn: Record<number, number>;
  /** Levels by parts. */
  readonly levels: Record<number, number>;
  /**
   * The id of the deployed beast, 0 for none.
   */
  beast: number;
  /**
   * The id of the beast awakened last, 0 before the first; nextAwakening goes on from it.
   */
  awakened: number;
}

/** By slot and by material of the formation. */
const beasts = rolePart("beasts", () => ({ slots: {} as Record<number, Slot>, refine: {} as Record<number, number> }));

const newSlot = (): Slot => ({ worn: {}, levels: {}, beast: 0, awakened: 0 });
/**
 * A slot is owned when it has an entry here; undefined means that it is still closed.
 */
const slotOf = (player: Player, id: number): Slot | undefined => beasts(player).slots[id];
const ownedIds = (player: Player): number[] => Object.keys(beasts(player).slots).map(Number);

const partsOf = ({ worn, levels }: Slot): messages.BeastPart[] =>
  PARTS.map((part) => [part, worn[part] ?? 0, levels[part] ?? 0]);

/**
 * The power is derived from the record itself, so the record is built twice: first with 0 to get
 * its attributes, then with the resulting power. An id that isn't owned gives an empty slot.
 */
function recordOf(player: Player, id: number): messages.BeastSlot {
  const slot = slotOf(player, id) ?? newSlot();
  const record = (power: number): messages.BeastSlot => [id, partsOf(slot), slot.beast, power, slot.awakened];
  return record(fightOf(slotAttrs(record(0)), growth(player).level));
}

// ---- what they give

const refineAttrs = (player: Player): AttrPair[] =>
  DataCfg.rows("beast_refine").flatMap(({ type, attrs }) =>
    attrs.map(([id, value]): AttrPair => [id, value * (beasts(player).refine[type] ?? 0)]),
  );

// Formation attributes grow in proportion to the level: a row with attribute 1 at 5 gives 15 at
// level 3.
strengthens((player) => [...ownedIds(player).flatMap((id) => slotAttrs(recordOf(player, id))), ...refineAttrs(player)]);

// ---- slots

/** Slots that can't be bought are there as soon as their rebirth is reached. */
function openSlots(player: Player): number[] {
  if (!isFunctionOpen(player, BEASTS)) return [];
  // The hundreds of the rebirth are its era: 203 gives 2, so a slot with an eraLimit of 3 stays
  // closed.
  const era = Math.floor(growth(player).rebirth / 100);
  // Leaving out the owned slots matters: opening one again would replace it with an empty slot and
  // lose its gear and levels.
  const opened = DataCfg.rows("beast_position")
    .filter(({ id, itemCost, eraLimit }) => itemCost.length === 0 && eraLimit <= era && !slotOf(player, id))
    .map(({ id }) => id);
  for (const id of opened) beasts(player).slots[id] = newSlot();
  return opened;
}

// The slots are stored before tellAttributes is called, so if this hook runs again because of that
// call, it finds nothing to open and stops at the early return.
onAttributes.push((player) => {
  const opened = openSlots(player);
  if (opened.length === 0) return;
  for (const id of opened) player.send(messages.slotAdded, [0, recordOf(player, id)]);
  tellAttributes(player);
});

answer(messages.askSlots, (player) =>
  player.send(messages.slots, [ownedIds(player).map((id) => recordOf(player, id))]),
);

type SlotReply = readonly [code: number, slot: messages.BeastSlot | null];

/** Changes an owned slot. What the role has become stronger by is told before the answer. */
function change(player: Player, id: number, run: (slot: Slot) => number): SlotReply {
  const slot = isFunctionOpen(player, BEASTS) ? slotOf(player, id) : undefined;
  const code = slot ? run(slot) : REFUSED;
  if (code !== 0) return [code, null];
  tellAttributes(player);
  return [0, recordOf(player, id)];
}

answer(messages.wear, (player, [id, itemId]) =>
  player.send(
    messages.worn,
    change(player, id, (slot) => wear(player, slot, itemId)),
  ),
);

/** The old piece goes back into the bag. */
function wear(player: Player, slot: Slot, itemId: number): number {
  const part = partOfGear(itemId);
  // The third entry of a held item is its uid, by which takeHeld removes this very piece.
  const uid = itemsIn(player, BEAST_BAG).find(([held]) => held === itemId)?.[2];
  if (part === 0 || uid === undefined || !takeHeld(player, BEAST_BAG, [uid], () => true)) return GONE;
  const old = slot.worn[part];
  // Levels belong to the part and not to the piece, so the new gear takes over the strengthening
  // of the old.
  slot.worn[part] = itemId;
  if (old) give(player, [[old, 1]], SILENT);
  return 0;
}

answer(messages.wearAll, (player, [id]) =>
  player.send(
    messages.allWorn,
    change(player, id, (slot) => wearBest(player, slot)),
  ),
);

/**
 * Looks for the highest piece of each part and wears it only if it beats the present one; an equal
 * piece stays in the bag. The code is 0 even when nothing was better.
 */
function wearBest(player: Player, slot: Slot): number {
  for (const part of PARTS) {
    const [best] = itemsIn(player, BEAST_BAG)
      .map(([itemId]) => itemId)
      .filter((itemId) => partOfGear(itemId) === part)
      .sort((a, b) => compareGear(b, a));
    const old = slot.worn[part];
    if (best && (!old || compareGear(best, old) > 0)) wear(player, slot, best);
  }
  return 0;
}

answer(messages.strengthen, (player, [id]) =>
  player.send(
    messages.strengthened,
    change(player, id, (slot) => {
      // The weakest part is chosen here, not by the player. If there is none, part and level fall
      // back to 0.
      const [part = 0, , level = 0] = weakestPart(partsOf(slot)) ?? [];
      const row = strengthOf(part, level);
      // The row of a level holds the price of leaving it, and the row after it must exist too:
      // with rows for levels 0 and 1, level 1 is the end.
      if (!row || !strengthOf(part, level + 1)) return REFUSED;
      // Only the first item of the cost is charged, here as in the other payments for slots,
      // awakening and formation.
      if (!spend(player, row.cost.slice(0, 1))) return TOO_FEW;
      slot.levels[part] = level + 1;
      return 0;
    }),
  ),
);

answer(messages.deploy, (player, [id, beastId]) =>
  player.send(
    messages.deployed,
    change(player, id, (slot) => {
      // Deploying costs nothing, but the gear worn in this slot has to meet what the beast needs.
      if (!beastOf(beastId) || !testDeploy(beastId, partsOf(slot)).passes) return NOT_READY;
      slot.beast = beastId;
      return 0;
    }),
  ),
);

answer(messages.awaken, (player, [id, beastId]) =>
  player.send(
    messages.awakened,
    change(player, id, (slot) => {
      const next = nextAwakening(slot.awakened);
      // Beasts awaken in a fixed order, so just the one that follows slot.awakened is accepted,
      // and a step without a price is refused. Which beast is deployed plays no part.
      if (!isFunctionOpen(player, AWAKENING) || next?.beastId !== beastId || next.riseCost.length === 0) return REFUSED;
      if (!testDeploy(beastId, partsOf(slot)).passes) return NOT_READY;
      if (!spend(player, next.riseCost.slice(0, 1))) return TOO_FEW;
      slot.awakened = beastId;
      return 0;
    }),
  ),
);

answer(messages.buySlot, (player, [id]) => player.send(messages.slotAdded, buySlot(player, id)));

/**
 * Doesn't go through change, as that refuses slots which aren't owned yet.
 */
function buySlot(player: Player, id: number): SlotReply {
  const row = DataCfg.getCfgById("beast_position", id);
  // The counterpart of openSlots: rows without a price are left to that function and can't be
  // bought.
  const isForSale = !!row && row.itemCost.length > 0 && row.eraLimit <= 0 && !slotOf(player, id);
  if (!isForSale || !isFunctionOpen(player, BEASTS)) return [REFUSED, null];
  if (!spend(player, row.itemCost.slice(0, 1))) return [TOO_FEW, null];
  beasts(player).slots[id] = newSlot();
  tellAttributes(player);
  return [0, recordOf(player, id)];
}

// ---- formation

const refineEntry = (player: Player, type: number): messages.RefineEntry => [type, beasts(player).refine[type] ?? 0];

answer(messages.askRefine, (player) =>
  player.send(messages.refine, [DataCfg.rows("beast_refine").map(({ type }) => refineEntry(player, type))]),
);

answer(messages.raiseRefine, (player, [type]) => {
  const code = raiseRefine(player, type);
  // As with slots, the new attributes go out before the answer.
  if (code === 0) tellAttributes(player);
  player.send(messages.refineRaised, [code, code === 0 ? refineEntry(player, type) : null]);
});

function raiseRefine(player: Player, type: number): number {
  const row = DataCfg.getCfgById("beast_refine", type);
  const [, level] = refineEntry(player, type);
  // The blessing of a row is its highest level: with 1, a single raise is possible.
  if (!row || level >= row.blessing || !isFunctionOpen(player, FORMATION)) return REFUSED;
  if (!spend(player, row.items.slice(0, 1))) return TOO_FEW;
  beasts(player).refine[type] = level + 1;
  return 0;
}

/** One slot fights with an awakened beast, one waits for gear that lies in the bag, and the next one can be bought. */
veteran((player) => {
  const [first, second] = [newSlot(), newSlot()];
  Object.assign(first, { beast: 2, awakened: 2 });
  for (const part of PARTS) {
    // Part 1 gets two stars and the others one.
    first.worn[part] = gear(4, part === 1 ? 2 : 1, part);
    // The levels fall with the part number: 11 for part 1, 10 for part 2.
    first.levels[part] = 12 - part;
  }
  second.worn[1] = gear(3, 0, 1);
  Object.assign(beasts(player).slots, { 1: first, 2: second });
  beasts(player).refine = { 1: 20, 2: 8, 3: 3 };
  // The bag gets spare gear of several qualities, the price of slot 3 and the price of the next
  // awakening after beast 2.
  give(
    player,
    [
      ...PARTS.map((part) => [gear(3, 1, part), 1] as const),
      ...PARTS.slice(1).map((part) => [gear(5, 0, part), 1] as const),
      [gear(5, 1, 1), 1],
      [gear(6, 0, 4), 1],
      ...(DataCfg.getCfgById("beast_position", 3)?.itemCost ?? []),
      ...(nextAwakening(first.awakened)?.riseCost ?? []),
    ],
    SILENT,
  );
});

/**
 * Finds the id of a piece by the two digits above its last three: for quality 4 and star 2 it
 * looks for 42, which 80142011 has, since 80142 % 100 is 42. Gives 0 if there is no such row.
 */
const gear = (quality: number, star: number, part: number): number =>
  DataCfg.rows("item_beast").find(
    ({ id, inlayNumber }) => inlayNumber === part && Math.floor(id / 1000) % 100 === quality * 10 + star,
  )?.id ?? 0;
