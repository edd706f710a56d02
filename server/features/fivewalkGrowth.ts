/*
 * Keeps a player's growth in seals, element arrays and spirit beasts, and turns it into
 * attributes, looks and messages. The state lies in one role part, which grown returns and the
 * handlers change in place. Most requests run a function that yields a code, 0 for success; settle
 * then tells the new attributes and the changed part, and the code goes out last as the answer.
 * Seals feed the arrays, since a seal's tier decides how many places its array has open. While the
 * function is closed, the state stays but gives no attributes.
 */
import {
  FiveElementsPositionCountCfg,
  FiveElementsPositionLevelCfg,
  FiveElementsRankLevelCfg,
  FiveElementsSkinCfg,
} from "../../src/modules/config/fiveElementsTables";
import { ItemMaterialCfg } from "../../src/modules/config/itemTables";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { ELEMENT_BAG, fitsPlace, nextStep } from "../../src/modules/fivewalk/arrays";
import * as messages from "../../src/modules/fivewalk/messages";
import {
  type ArraySlot,
  BEAST_SHARD,
  CULTIVATION_FUNC,
  ELEMENTS,
  PLACE_DUST,
  SEAL_DUST,
} from "../../src/modules/fivewalk/realm";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { looks } from "../scene/showRecord";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { give, hasRoom, spend, takeHeld } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { tellLooks } from "./scene";

const SILENT = 0;
const [STILL_SEALED, GONE] = [50199, 17004];
/** What the world shows of a spirit beast, beside how windows show it. */
const RIDDEN = 500;

interface Place {
  itemId: number;
  level: number;
}

/**
 * Missing entries have a meaning: a seal without one is at level 1, a place is empty at level 0,
 * and a beast is at level 0. With shown at 0 no beast is shown.
 */
const grown = rolePart("fivewalkGrowth", () => ({
  isSealed: true,
  /** The seal whose turn it is. */
  seal: 1,
  /** From 1 on. */
  seals: {} as Record<number, number>,
  /** The places of arrays by their element. */
  places: {} as Record<number, Record<number, Place>>,
  beasts: {} as Record<number, number>,
  shown: 0,
}));

const levelOf = (player: Player, seal: number): number => grown(player).seals[seal] ?? 1;

/** A seal opens a place of its array with each tier. */
function slotsOf(player: Player, element: number): ArraySlot[] {
  // The second entry of what getNext gives is the tier. It is capped by most: a tier of 6 with at
  // most 4 places would open the places 0 to 3.
  const [, tier] = FiveElementsRankLevelCfg.instance.getNext(element, levelOf(player, element));
  const places = grown(player).places[element] ?? {};
  const count = Math.min(tier, FiveElementsPositionCountCfg.instance.most);
  return Array.from({ length: count }, (_, place) => {
    // Places that nobody has touched read as item 0 at level 0, without being written into the
    // state as placeAt would do.
    const { itemId = 0, level = 0 } = places[place] ?? {};
    return [place, itemId, level];
  });
}

// ---- what it gives

const sealAttrs = (player: Player): AttrPair[] =>
  ELEMENTS.flatMap((seal) => [
    ...(FiveElementsRankLevelCfg.instance.getCfg(seal, levelOf(player, seal))?.basicAttr ?? []),
  ]);

function arrayAttrs(player: Player, element: number): AttrPair[] {
  // Empty places drop out first, so a raised place gives nothing until an item lies in it, and the
  // bonus at the end depends on how many are filled.
  const filled = slotsOf(player, element).filter(([, itemId]) => itemId > 0);
  const own = filled.flatMap(([, itemId, level]) => [
    ...(FiveElementsPositionLevelCfg.instance.getCfg(element, level - 1)?.attr ?? []),
    ...(ItemMaterialCfg.instance.getItemCfgById(itemId)?.attrs ?? []),
  ]);
  return [...own, ...(FiveElementsPositionCountCfg.instance.getCfg(element, filled.length)?.skillAttr ?? [])];
}
const arraysAttrs = (player: Player): AttrPair[] => ELEMENTS.flatMap((element) => arrayAttrs(player, element));

const beastAttrs = (player: Player): AttrPair[] =>
  FiveElementsSkinCfg.instance.getShows().flatMap(({ skinId, group, sort, skillIDList }) => {
    const level = grown(player).beasts[skinId] ?? 0;
    const blessing = SkillCfg.instance.getCfgById(skillIDList)?.tipAttrs ?? [];
    // The level is the index into the list, so entry 0 belongs to a beast that has not been raised
    // yet.
    const own = FiveElementsSkinCfg.instance.getCfg(group, sort)[level]?.attr ?? [];
    // The blessing grows with the level: a value of 50 counts 150 at level 3 and 0 at level 0.
    return [...own, ...blessing.map(([id, value]): AttrPair => [id, value * level])];
  });

const isOpen = (player: Player): boolean => isFunctionOpen(player, CULTIVATION_FUNC);
strengthens((player) => (isOpen(player) ? [...sealAttrs(player), ...arraysAttrs(player), ...beastAttrs(player)] : []));
looks.push((player) => {
  const { shown } = grown(player);
  // Beast 38011 rides as mount 38511. With none shown the key is left out altogether.
  return shown > 0 ? { mount: shown + RIDDEN } : {};
});

// ---- what is told

const powerOf = (player: Player, attrs: readonly AttrPair[]): number => fightOf(attrs, growth(player).level);

function tellSeals(player: Player): void {
  const { seal, isSealed } = grown(player);
  const levels = ELEMENTS.map((each) => [each, levelOf(player, each)] as const);
  player.send(messages.seals, [seal, isSealed, levels, powerOf(player, sealAttrs(player))]);
}
function tellArrays(player: Player): void {
  const records = ELEMENTS.map((element) => [element, [slotsOf(player, element)]] as const);
  player.send(messages.arrays, [records, powerOf(player, arraysAttrs(player))]);
}
function tellBeasts(player: Player): void {
  const { beasts, shown } = grown(player);
  // Object keys are strings, so the ids are turned back into numbers for the message.
  const levels = Object.entries(beasts).map(([id, level]) => [Number(id), level] as const);
  player.send(messages.skins, [levels, 0, shown]);
}
function tellAll(player: Player): void {
  if (!isOpen(player)) return;
  tellSeals(player);
  tellArrays(player);
  tellBeasts(player);
}
answer(messages.askCultivation, tellAll);
keepsTold(tellAll);

/** What has changed is told before the answer. */
function settle(player: Player, code: number, tell: (player: Player) => void): readonly [code: number] {
  // With any other code neither attributes nor state are told, so callers must pass 0 whenever
  // something has changed.
  if (code === 0) {
    tellAttributes(player);
    tell(player);
  }
  return [code];
}

// ---- seals

answer(messages.unseal, (player) => {
  if (isOpen(player)) grown(player).isSealed = false;
  // The seals are told after a refusal too, so the client has the actual state before the answer.
  tellSeals(player);
  player.send(messages.unsealed, [isOpen(player) ? 0 : REFUSED]);
});

/** With each new tier the next seal has its turn, as long as it can still rise. */
function raiseSeal(player: Player): number {
  const own = grown(player);
  const { seal } = own;
  const table = FiveElementsRankLevelCfg.instance;
  const level = levelOf(player, seal);
  // Both rows are needed: the current one holds the cost, the next one proves that there is a
  // further level and shows its tier.
  const [row, next] = [table.getCfg(seal, level), table.getCfg(seal, level + 1)];
  if (!isOpen(player) || !row || !next) return REFUSED;
  if (own.isSealed) return STILL_SEALED;
  // Paying is the last check, so the refusals above cost nothing and nothing after it can refuse.
  if (!spend(player, row.cost)) return TOO_FEW;
  own.seals[seal] = level + 1;
  if (next.tier > row.tier) {
    // Seals count from 1, and the search starts after the current one and ends with it. With five
    // seals and seal 4 the order is 5, 1, 2, 3, 4.
    const order = ELEMENTS.map((_, i) => ((seal + i) % ELEMENTS.length) + 1);
    // A seal can rise if a row exists above its level; the level just written counts already. When
    // none can, the turn stays where it is.
    own.seal = order.find((each) => table.getCfg(each, levelOf(player, each) + 1)) ?? seal;
  }
  return 0;
}
answer(messages.raiseSeal, (player) => {
  const code = settle(player, raiseSeal(player), tellSeals);
  // A new tier may have opened a place.
  if (code[0] === 0) tellArrays(player);
  player.send(messages.sealRaised, code);
});

// ---- arrays

function placeAt(player: Player, element: number, place: number): Place {
  // Missing records are created and the stored object itself is returned, so callers change the
  // state by writing to it.
  const places = (grown(player).places[element] ??= {});
  return (places[place] ??= { itemId: 0, level: 0 });
}

/** What lay there goes back into the bag. */
function fill(player: Player, element: number, place: number, uid: number): number {
  // Checked before placeAt, so that a place not yet open leaves no record behind.
  if (!slotsOf(player, element).some(([known]) => known === place)) return REFUSED;
  const own = placeAt(player, element, place);
  const old = own.itemId;
  // A uid of 0 empties the place. Its level is left alone, here and in a swap, because it belongs
  // to the place and not to the item.
  if (uid === 0) {
    if (old === 0) return REFUSED;
    if (!hasRoom(player, [[old, 1]])) return NO_ROOM;
    own.itemId = 0;
  } else {
    // The piece must lie in the element bag and fit this place. Without a result the empty list
    // leaves piece undefined, and the array stays as it was.
    const [piece] = takeHeld(player, ELEMENT_BAG, [uid], ([itemId]) => fitsPlace(element, place, itemId)) ?? [];
    if (!piece) return GONE;
    own.itemId = piece[0];
  }
  if (old > 0) give(player, [[old, 1]], SILENT);
  return 0;
}
answer(messages.fillArray, (player, [element, pieces]) => {
  // The pieces are laid one after the other, each upon the result of those before. A failure
  // neither stops nor undoes the others.
  const codes = isOpen(player) ? pieces.map(([place, uid]) => fill(player, element, place, uid)) : [REFUSED];
  const isChanged = codes.includes(0);
  // One success is enough to have the arrays told. An empty list of pieces has no first code and
  // is refused.
  const [code] = settle(player, isChanged ? 0 : (codes[0] ?? REFUSED), tellArrays);
  // The first failure wins the answer: after the codes 0 and 17004 the arrays are told, then 17004
  // is sent.
  player.send(messages.arrayFilled, [codes.find((each) => each > 0) ?? code]);
});

function raisePlaces(player: Player, element: number): number {
  // The next step is worked out from the slots as they are now; a closed function or no further
  // step is refused.
  const step = isOpen(player) ? nextStep(element, slotsOf(player, element)) : null;
  if (!step) return REFUSED;
  if (!spend(player, [step.cost])) return TOO_FEW;
  // One cost pays for the whole step, and each of its places rises by one level.
  for (const place of step.places) placeAt(player, element, place).level++;
  return 0;
}
answer(messages.raisePlaces, (player, [element]) =>
  player.send(messages.placesRaised, settle(player, raisePlaces(player, element), tellArrays)),
);

// ---- spirit beasts

function raiseBeast(player: Player, skinId: number): number {
  const show = FiveElementsSkinCfg.instance.getShows().find((row) => row.skinId === skinId);
  const { beasts } = grown(player);
  const level = beasts[skinId] ?? 0;
  // The list includes an entry for level 0, so 11 entries end at level 10. An unknown skin counts
  // as last too, which refuses it before show is used.
  const isLast = !show || level >= FiveElementsSkinCfg.instance.getCfg(show.group, show.sort).length - 1;
  if (isLast || !isOpen(player)) return REFUSED;
  if (!spend(player, show.items)) return TOO_FEW;
  beasts[skinId] = level + 1;
  return 0;
}
answer(messages.raiseSkin, (player, [skinId]) =>
  player.send(messages.skinRaised, settle(player, raiseBeast(player, skinId), tellBeasts)),
);

answer(messages.showSkin, (player, [skinId]) => {
  const own = grown(player);
  // 0 takes the beast away. Another id needs a level of at least 1, or else shown keeps its value
  // and the client hears it again.
  const isKnown = skinId === 0 || (own.beasts[skinId] ?? 0) > 0;
  if (isKnown) own.shown = skinId;
  tellBeasts(player);
  tellLooks(player);
  player.send(messages.skinShown, [isKnown ? 0 : REFUSED]);
});

/** One seal can be paid, one is whole; an array has a better piece in the bag; of the beasts one shows itself. */
veteran((player) => {
  // This account gets neither the growth nor the items below.
  if (player.role.account === BACHELOR) return;
  Object.assign(grown(player), {
    isSealed: false,
    seal: 2,
    seals: { 1: 33, 2: 12, 3: 9, 4: 7, 5: 5 },
    places: {
      1: {
        0: { itemId: 61_151_001, level: 8 },
        1: { itemId: 61_140_005, level: 6 },
        2: { itemId: 61_150_005, level: 6 },
        3: { itemId: 61_131_005, level: 6 },
      },
      2: { 0: { itemId: 61_141_002, level: 3 } },
    },
    beasts: { 38011: 3, 38012: 1, 38021: 5, 38031: 2 },
    shown: 38011,
  });
  const pieces = [61_152_001, 61_150_002, 61_141_001, 61_141_001, 61_140_003, 61_132_004, 61_152_005, 61_130_005];
  // Each entry gives one piece, so 61_141_001, which is listed twice, gives two.
  const bag = pieces.map((id) => [id, 1] as const);
  give(player, [...bag, [SEAL_DUST, 180], [PLACE_DUST, 320], [BEAST_SHARD, 45]], SILENT);
});
