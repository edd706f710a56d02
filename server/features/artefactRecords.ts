/*
 * Lets players put fragments into one record after another, each finished record adding attributes
 * and a reward that can be taken once. The count of complete records drives everything: it selects
 * the rows that strengthen the player and is also the id of the record being filled. Fragments are
 * not stored as items but worked out from the gates passed, less those already placed. Placing,
 * activating and taking each check first, then change the record, tell the new state and answer
 * with a code.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ShenqiCfg } from "../../src/modules/config/ShenqiCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import * as messages from "../../src/modules/shenqi/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, NOT_READY, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { sumOf } from "./companions";
import { isFunctionOpen } from "./functions";
import { onGate, passedGates } from "./gates";
import { growth } from "./player";

const RECORDS = 123;
const GAINED_BY_TASK = 4;

/** How many records are complete, whose rewards are taken, and what lies in the next one. */
const records = rolePart("artefactRecords", () => ({ complete: 0, rewarded: [] as number[], placed: [] as number[] }));

/**
 * This relies on the rows standing in the order of their ids, counted from 0.
 */
const completeOf = (player: Player) => DataCfg.rows("shenqi").slice(0, records(player).complete);

/**
 * Each row packs two pairs: [1, 5, 2, 7] becomes 5 of attribute 1 and 7 of attribute 2. The tip
 * attributes of a record's skill are added, if it has one.
 */
const attrsOf = (player: Player): AttrPair[] =>
  sumOf(
    completeOf(player).flatMap(({ attrs, skill }) => [
      ...attrs.map(([a = 0, valueA = 0, b = 0, valueB = 0]): AttrPair[] => [
        [a, valueA],
        [b, valueB],
      ]),
      [...(SkillCfg.instance.getCfgById(skill)?.tipAttrs ?? [])],
    ]),
  );
strengthens(attrsOf);

/** Whatever lies behind a passed gate is the player's, until it is placed. */
const ownedBy = (player: Player): number[] =>
  DataCfg.rows("shenqi")
    .slice(records(player).complete)
    .flatMap(({ fragments, tombs }) => fragments.filter((_, i) => (tombs[i] ?? 0) <= passedGates(player)))
    .filter((id) => !records(player).placed.includes(id));

/**
 * The first list also holds fragments of records further on whose gates are passed, although only
 * those of the current record can be placed.
 */
const tellFragments = (player: Player): void =>
  player.send(messages.fragments, [ownedBy(player), records(player).placed]);

function tell(player: Player): void {
  // Worked out once, so that the list and the fight value beside it agree.
  const attrs = attrsOf(player);
  player.send(messages.records, [
    completeOf(player).map(({ id }) => id),
    records(player).rewarded,
    attrs,
    fightOf(attrs, growth(player).level),
  ]);
}

answer(messages.askRecords, (player) => {
  tell(player);
  tellFragments(player);
});
// Passing a gate can uncover fragments, so the lists are sent again.
onGate.push(tellFragments);

answer(messages.placeFragment, (player, [itemId]) => {
  // When all records are complete there is no such row, and any fragment is refused.
  const row = ShenqiCfg.instance.getCfgById(records(player).complete);
  // ownedBy leaves out what is placed, so the same fragment can't be placed twice.
  const isFit = isFunctionOpen(player, RECORDS) && row?.fragments.includes(itemId) && ownedBy(player).includes(itemId);
  if (isFit) {
    records(player).placed.push(itemId);
    tellFragments(player);
  }
  player.send(messages.fragmentPlaced, [isFit ? 0 : REFUSED]);
});

answer(messages.activateRecord, (player) => {
  const own = records(player);
  const row = ShenqiCfg.instance.getCfgById(own.complete);
  const isWhole = !!row && row.fragments.every((id) => own.placed.includes(id));
  if (isWhole) {
    // The count must rise before tellAttributes, because attrsOf reads it. `placed` belongs to the
    // current record alone and starts empty for the next.
    Object.assign(own, { complete: own.complete + 1, placed: [] });
    tellAttributes(player);
    tell(player);
    tellFragments(player);
  }
  player.send(messages.recordActivated, [isWhole ? 0 : NOT_READY]);
});

answer(messages.takeReward, (player, [id]) => {
  const code = takeReward(player, id);
  if (code === 0) tell(player);
  player.send(messages.rewardTaken, [code]);
});

function takeReward(player: Player, id: number): number {
  const { rewarded } = records(player);
  const row = completeOf(player).find((each) => each.id === id);
  // A record that is not complete yet and a reward already taken get the same refusal.
  if (!row || rewarded.includes(id)) return REFUSED;
  // A full bag changes nothing, so the reward can still be taken later.
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  rewarded.push(id);
  give(player, row.rewards, GAINED_BY_TASK);
  return 0;
}

/** Three records are complete, one still has its reward, and the next one has been begun. */
veteran((player) => {
  const next = ShenqiCfg.instance.getCfgById(3)?.fragments ?? [];
  // Only the first fragment of record 3 is placed, so the record is begun but not whole.
  Object.assign(records(player), { complete: 3, rewarded: [0, 1], placed: next.slice(0, 1) });
});
