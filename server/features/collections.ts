/*
 * Keeps a player's collectibles with their stars, the treasure boxes that passed gates fill for
 * them, and four places where items are appraised. Requests check and pay first, then change the
 * role part behind `collected`, and end with an answer that carries a code. Changes to stars,
 * places or the appraisal level go through `tell`, which first brings the appraisals up to the
 * present and then sends the whole state. Box progress isn't stored but worked out from the gates
 * passed since `sinceGate`. Time isn't ticked either: `appraise` catches up from the stored end
 * times whenever it is called.
 */
import { APPRAISAL_POINTS, appraisalMs, SPEED_UP_PRICE } from "../../src/modules/collection/appraisal";
import { APPRAISAL, APPRAISAL_LEVEL, kindOf, kinds } from "../../src/modules/collection/kinds";
import * as messages from "../../src/modules/collection/messages";
import { type CollectionRecord, type SlotRecord, SlotState } from "../../src/modules/collection/messages";
import { collectionIdentifyCfg, collectionIdentifyLevelCfg } from "../../src/modules/config/collectionIdentifyCfg";
import { collectionSkinCfg } from "../../src/modules/config/collectionSkinCfg";
import { FunctionEffectCfg } from "../../src/modules/config/FunctionEffectCfg";
import type { EffectProgress } from "../../src/modules/funcOpen/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_BOUND_INGOTS, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { give, spend } from "./bag";
import { effectProgress, isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { passedGates } from "./gates";
import { growth } from "./player";

interface Owned {
  star: number;
  /** Its treasure boxes count the gates from this one on. */
  sinceGate: number;
}
interface Slot {
  state: number;
  /** 0 for an empty place. */
  itemId: number;
  /** While it runs. */
  end: number;
}

const SLOTS = 4;
const SPEED_UP_MS = 3_600_000;
/** A single box waits until it is claimed; the others pile up. */
const SINGLE_BOX = 2;
/**
 * Copied wherever a place is emptied, since places are changed in place and mustn't share one
 * object.
 */
const EMPTY: Slot = { state: SlotState.waiting, itemId: 0, end: 0 };

const collected = rolePart("collections", () => ({
  owned: {} as Record<number, Owned>,
  level: 1,
  slots: Array.from({ length: SLOTS }, (): Slot => ({ ...EMPTY })),
}));

/**
 * The keys of the record come back as strings, so they are turned into numbers again.
 */
const ownedBy = (player: Player): [id: number, owned: Owned][] =>
  Object.entries(collected(player).owned).map(([id, owned]) => [Number(id), owned]);

/** The star of a collectible; 0 while the player doesn't own it. */
export const collectionStar = (player: Player, id: number): number => collected(player).owned[id]?.star ?? 0;

const rowOf = (id: number) => collectionSkinCfg.instance.getHuanhuaCfgByIdAndLev(id, 0);

const attrsOf = (id: number, { star }: Owned): AttrPair[] => collectionSkinCfg.instance.getSkinAttr(rowOf(id), star);

const allAttrs = (player: Player): AttrPair[] => summed(ownedBy(player).flatMap(([of, owned]) => attrsOf(of, owned)));
strengthens(allAttrs, "藏品");

/**
 * The order matters: appraisals are settled before the places are read, or the player would be
 * told of a running one that has already ended.
 */
function tell(player: Player): void {
  appraise(player);
  const { level, slots } = collected(player);
  const role = growth(player).level;
  const records = ownedBy(player).map(([id, owned]): CollectionRecord => {
    return [id, owned.star, fightOf(attrsOf(id, owned), role), []];
  });
  const attrs = allAttrs(player);
  const places = slots.map(({ state, itemId, end }): SlotRecord => [state, 0, itemId, end]);
  player.send(messages.collections, [[0, records, fightOf(attrs, role), attrs], places, 0, 0, 0, [level, SPEED_UP_MS]]);
}

answer(messages.askCollections, tell);
/** Appraisals go on without the player. */
keepsTold((player) => {
  // A finished item keeps its id until it is claimed, so players with unclaimed finds are told
  // too.
  if (collected(player).slots.some(({ itemId }) => itemId > 0)) tell(player);
});

answer(messages.raiseCollection, (player, [id]) => {
  const code = raise(player, id);
  if (code === 0) {
    tell(player);
    tellAttributes(player);
  }
  player.send(messages.collectionRaised, [code, id]);
});

/**
 * Activates a collectible or adds a star; both cost the item of its level 0 row. The payment comes
 * after the other checks, so a refusal takes nothing.
 */
function raise(player: Player, id: number): number {
  const row = rowOf(id);
  const [itemId, count] = row?.items ?? [];
  const kind = row && kindOf(row.group);
  if (!kind || !itemId || !count || !isFunctionOpen(player, kind.funcId)) return REFUSED;
  if (!spend(player, [[itemId, count]])) return TOO_POOR;
  const { owned } = collected(player);
  // Gates count from the activation on. Somebody who activates at 40 passed gates starts with 0 of
  // them, and later stars leave this start alone.
  const own = (owned[id] ??= { star: 0, sinceGate: passedGates(player) });
  own.star++;
  return 0;
}

// ---- treasure boxes

/** How many gates count for the boxes of a collectible, and how many boxes they have filled. */
function boxesOf(player: Player, funcId: number, id: number): { gates: number; boxes: number; step: number } {
  // Without a row the step is 0, which means no boxes rather than a division by zero.
  const { step = 0, boxMode = 0 } = FunctionEffectCfg.instance.getFunction(funcId, id) ?? {};
  const own = collected(player).owned[id];
  const gates = own ? passedGates(player) - own.sinceGate : 0;
  const boxes = step > 0 ? Math.floor(gates / step) : 0;
  // With a step of 10 and 25 gates, a single box shows 10 gates and 1 box, while boxes that pile
  // up show 25 gates and 2 boxes.
  return boxMode === SINGLE_BOX
    ? { gates: Math.min(gates, step), boxes: Math.min(1, boxes), step }
    : { gates, boxes, step };
}

// Several kinds may share an effect function, and the set registers it once.
for (const funcId of new Set(kinds.map(({ effectFuncId }) => effectFuncId))) {
  effectProgress.set(funcId, (player) =>
    ownedBy(player).flatMap(([id]): EffectProgress[] => {
      if (!FunctionEffectCfg.instance.getFunction(funcId, id)) return [];
      const { gates, boxes } = boxesOf(player, funcId, id);
      // However many boxes are filled, the fourth number stops at 1; the claim pays for the full
      // count.
      return [[id, 0, gates, Math.min(1, boxes), 1]];
    }),
  );
}

answer(messages.claimFunctionEffect, (player, [funcId, id]) => {
  const row = FunctionEffectCfg.instance.getFunction(funcId, id);
  const own = collected(player).owned[id];
  // Counted before `sinceGate` moves, because both the awards and the new start depend on the old
  // count.
  const { boxes, step, gates } = boxesOf(player, funcId, id);
  const isEarned = !!row && !!own && boxes > 0;
  // The rest of a pile is kept. At 70 passed gates, counting from 45 with a step of 10, there are
  // 25 gates and 2 boxes; the new start is 70 - 5 = 65, so 5 gates already count toward the next
  // box.
  if (isEarned) {
    // What a single box has counted beyond its end is gone.
    own.sinceGate = row.boxMode === SINGLE_BOX ? passedGates(player) : passedGates(player) - (gates - boxes * step);
    give(
      player,
      row.awards.map(([itemId, count]) => [itemId, count * boxes]),
      0,
    );
  }
  player.send(messages.functionEffectClaimed, [isEarned ? 0 : REFUSED, funcId, id]);
});

// ---- appraisals

/** One appraisal runs at a time; the next begins as it ends, whether the player is there or not. */
function appraise(player: Player): void {
  const { slots, level } = collected(player);
  const now = clock.now();
  // The moment from which the next appraisal runs. After one that ended in the past it is that end
  // and not the present, so no time is lost between two.
  let free = now;
  // A turn ends one appraisal and starts another. If one ended at 10:00, the next takes two hours
  // and it is 13:00 now, the next gets 12:00 as its end and is done in the following turn.
  for (;;) {
    const running = slots.find(({ state }) => state === SlotState.running);
    if (running && running.end > now) break;
    if (running) {
      free = running.end;
      Object.assign(running, { state: SlotState.done, end: 0 });
    }
    // The lowest place goes first, even if its item was added later than the others.
    const next = slots.find(({ state, itemId }) => state === SlotState.waiting && itemId > 0);
    if (!next) break;
    const { hours = 0 } = collectionIdentifyCfg.instance.getCfgByItem(next.itemId) ?? {};
    // The level counts when the end is set; raising it later doesn't shorten an appraisal that is
    // already running.
    Object.assign(next, { state: SlotState.running, end: free + appraisalMs(hours, level) });
  }
  watch(player);
}

/**
 * Holds what cancels a player's pending timer. It is kept outside the role part, and the weak keys
 * don't keep players in memory.
 */
const watched = new WeakMap<Player, () => void>();

/** Tells the player as soon as an appraisal is done. */
function watch(player: Player): void {
  // The old timer goes first, since a speed-up may have moved the end it was waiting for.
  watched.get(player)?.();
  const running = collected(player).slots.find(({ state }) => state === SlotState.running);
  // Without a session no timer is needed: the stored end is enough for `appraise` to catch up
  // later.
  if (running && player.session) {
    watched.set(
      player,
      clock.after(running.end - clock.now(), () => player.session && tell(player)),
    );
  }
}

answer(messages.addToAppraise, (player, [itemId]) => {
  const free = collected(player).slots.find((slot) => slot.itemId === 0);
  const isFit = !!free && !!collectionIdentifyCfg.instance.getCfgByItem(itemId) && isFunctionOpen(player, APPRAISAL);
  const code = !isFit ? REFUSED : spend(player, [[itemId, 1]]) ? 0 : TOO_POOR;
  if (free && code === 0) {
    // An empty place is already waiting, so the id is enough. If nothing else runs, `tell` starts
    // the appraisal at once.
    free.itemId = itemId;
    tell(player);
  }
  player.send(messages.addedToAppraise, [code]);
});

answer(messages.speedUpAppraisal, (player, [place]) => {
  // Settles what has ended by now, so that nobody pays to speed up a finished appraisal.
  appraise(player);
  const slot = collected(player).slots[place];
  const isRunning = slot?.state === SlotState.running;
  const code = !isRunning ? REFUSED : spend(player, [SPEED_UP_PRICE]) ? 0 : NO_BOUND_INGOTS;
  if (slot && code === 0) {
    // With 150 minutes left 90 remain; with 40 left the end becomes the present, and `tell` finds
    // it done.
    slot.end = Math.max(clock.now(), slot.end - SPEED_UP_MS);
    tell(player);
  }
  player.send(messages.appraisalSpedUp, [code]);
});

answer(messages.claimAppraisal, (player, [place]) => {
  const slot = collected(player).slots[place];
  const row = slot?.state === SlotState.done ? collectionIdentifyCfg.instance.getCfgByItem(slot.itemId) : null;
  if (slot && row) {
    // The row has been looked up before this, as emptying the place removes the item id.
    Object.assign(slot, EMPTY);
    // Each entry is equally likely. An empty list finds nothing, and just the points are given.
    const found = row.reward[Math.floor(Math.random() * row.reward.length)];
    give(player, [...(found ? [found] : []), [APPRAISAL_POINTS, row.points]], TOLD);
    tell(player);
  }
  player.send(messages.appraisalClaimed, [row ? 0 : REFUSED]);
});

answer(messages.raiseAppraisalLevel, (player) => {
  const part = collected(player);
  // The row of the present level holds the price of the next one; without a row or items the level
  // can't be raised.
  const { items = [] } = collectionIdentifyLevelCfg.instance.getCfg(part.level) ?? {};
  const isPossible = items.length > 0 && isFunctionOpen(player, APPRAISAL_LEVEL);
  const code = !isPossible ? REFUSED : spend(player, items) ? 0 : TOO_POOR;
  if (code === 0) {
    part.level++;
    tell(player);
  }
  player.send(messages.appraisalLevelRaised, [code]);
});

/** Every second collectible is his, some can be raised or activated; an award has filled three boxes. */
veteran((player) => {
  const part = collected(player);
  const rows = collectionSkinCfg.instance.idArry().flatMap((id) => rowOf(id) ?? []);
  for (const [i, { collectionId: id, group }] of rows.entries()) {
    const step = FunctionEffectCfg.instance.getFunction(kindOf(group)?.effectFuncId ?? 0, id)?.step ?? 0;
    // Three full steps and two gates lie behind this start, so piling boxes show three to claim
    // and a fourth begun. The stars of the owned ones run 1, 3, 5, 2, 4 and then repeat.
    if (i % 2 === 0) part.owned[id] = { star: 1 + (i % 5), sinceGate: passedGates(player) - step * 3 - 2 };
  }
  give(
    player,
    rows.filter((_, i) => i % 3 === 0).map(({ items: [itemId = 0, count = 0] }) => [itemId, count * 2]),
    0,
  );
  const finds = [...collectionIdentifyCfg.instance.getIds().values()].flat();
  give(player, [...finds.map((id) => [id, 3] as const), [APPRAISAL_POINTS, 300]], 0);
  part.level = 4;
  const [first = 0, second = 0, , , last = 0] = finds;
  // One place for each state and an empty one. The running appraisal has 96 minutes left: one
  // speed-up leaves 36, a second ends it.
  part.slots = [
    { state: SlotState.done, itemId: first, end: 0 },
    { state: SlotState.running, itemId: last, end: clock.now() + 1.6 * SPEED_UP_MS },
    { state: SlotState.waiting, itemId: second, end: 0 },
    { ...EMPTY },
  ];
});
