/*
 * Checks collectibles through requests: raising them with copies, the function boxes they fill as
 * gates are passed, and the appraisal queue. Each test has a new role of level 70, and ask returns
 * the answers to one request by message id, in the order they were sent. Gates and time are moved
 * by hand instead of being played through.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import rows from "../../content/rows/collection";
import { APPRAISAL_POINTS, appraisalMs } from "../../src/modules/collection/appraisal";
import * as messages from "../../src/modules/collection/messages";
import { FunctionEffectCfg } from "../../src/modules/config/FunctionEffectCfg";
import { askFunctionEffect, functionEffect } from "../../src/modules/funcOpen/messages";
import { COPPER } from "../../src/modules/player/currencies";
import { fightValue } from "../../src/modules/player/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import "./collections";
import { growth } from "./player";

const [SCROLL, PEARL] = [18850018, 18860043];
const [AWARDS, PECULIAR] = [397, 386];
let player: Player;

beforeEach(async () => {
  await useTables(rows);
  player = newRole();
  growth(player).level = 70;
});
// Undoes the replaced clock of the appraisal test, which would otherwise stay frozen.
afterEach(() => vi.restoreAllMocks());

const pass = (gates: number): void => {
  // Reaches straight into the role's stored part, which must exist by now, or the next line
  // throws.
  const part = player.role.parts.gates as { passed: number };
  part.passed += gates;
};

it("gives a collectible for its copies, and tells of it before it answers", () => {
  // Without copies the refusal is the only answer: no list and no fight value are sent.
  expect([...ask(player, messages.raiseCollection, [SCROLL])]).toEqual([[messages.collectionRaised, [12020, SCROLL]]]);
  give(player, [[SCROLL, 3]], 0);
  const told = ask(player, messages.raiseCollection, [SCROLL]);
  // The filter keeps the order of sending, so this fails if the result arrives before the new list
  // or the fight value.
  expect(
    [...told.keys()].filter((id) => [messages.collections, fightValue, messages.collectionRaised].includes(id)),
  ).toEqual([messages.collections, fightValue, messages.collectionRaised]);
  const [[, records]] = told.get(messages.collections) as unknown as messages.CollectionData;
  // Of three copies one is left, so the first star has taken two.
  expect([records.map(([id, star]) => [id, star]), countOf(player, SCROLL)]).toEqual([[[SCROLL, 1]], 1]);
});

it("fills boxes while the player passes gates: awards pile up, a peculiar one waits to be claimed", () => {
  const progress = (funcId: number): unknown => ask(player, askFunctionEffect, [funcId]).get(functionEffect);
  const claim = (funcId: number, id: number): unknown =>
    ask(player, messages.claimFunctionEffect, [funcId, id]).get(messages.functionEffectClaimed);
  ask(player, messages.askCollections, null);
  give(
    player,
    [
      [SCROLL, 2],
      [PEARL, 1],
    ],
    0,
  );
  for (const id of [SCROLL, PEARL]) ask(player, messages.raiseCollection, [id]);
  // No gate has been passed since the raise, so there is nothing to claim yet.
  expect(claim(AWARDS, SCROLL)).toEqual([10001, AWARDS, SCROLL]);
  pass(26);
  // The awards count all 26 gates, while the peculiar box stops at 12 and waits.
  expect([progress(AWARDS), progress(PECULIAR)]).toEqual([
    [AWARDS, [[SCROLL, 0, 26, 1, 1]]],
    [PECULIAR, [[PEARL, 0, 12, 1, 1]]],
  ]);
  const before = countOf(player, COPPER);
  expect([claim(AWARDS, SCROLL), claim(PECULIAR, PEARL)]).toEqual([
    [0, AWARDS, SCROLL],
    [0, PECULIAR, PEARL],
  ]);
  const copperOf = (funcId: number, id: number): number =>
    FunctionEffectCfg.instance.getFunction(funcId, id)?.awards.find(([item]) => item === COPPER)?.[1] ?? 0;
  // A box of awards takes 5 gates, so 26 fill it five times and leave 1. The peculiar one pays
  // once and starts again from 0, without the gates beyond 12.
  expect(countOf(player, COPPER) - before).toBe(5 * copperOf(AWARDS, SCROLL) + copperOf(PECULIAR, PEARL));
  expect([progress(AWARDS), progress(PECULIAR)]).toEqual([
    [AWARDS, [[SCROLL, 0, 1, 0, 1]]],
    [PECULIAR, [[PEARL, 0, 0, 0, 1]]],
  ]);
});

it("appraises one thing after the other, also while the player is away", () => {
  const [quick, slow] = [11630001, 11640001];
  const slots = (): unknown => {
    const data = ask(player, messages.askCollections, null).get(messages.collections);
    return (data as unknown as messages.CollectionData)[1].slice(0, 2);
  };
  let now = clock.now();
  // The clock reads the variable on each call, so assigning to it moves the time.
  vi.spyOn(clock, "now").mockImplementation(() => now);
  give(
    player,
    [
      [quick, 1],
      [slow, 1],
    ],
    0,
  );
  for (const id of [quick, slow]) ask(player, messages.addToAppraise, [id]);
  // The second appraisal is due its own length after the first one's end, although both were added
  // at the same moment.
  const [first, second] = [now + appraisalMs(1, 1), now + appraisalMs(1, 1) + appraisalMs(3, 1)];
  expect(slots()).toEqual([
    [1, 0, quick, first],
    [0, 0, slow, 0],
  ]);
  // Looking a minute late must not shift the second end: it counts from when the first was done,
  // not from when somebody asked. The states seen here are 0 for waiting, 1 for running and 2 for
  // done.
  now = first + 60_000;
  expect(slots()).toEqual([
    [2, 0, quick, 0],
    [1, 0, slow, second],
  ]);
  // The second slot is still running and is refused; claiming the first empties it, and the other
  // thing keeps its slot and its end.
  expect(ask(player, messages.claimAppraisal, [1]).get(messages.appraisalClaimed)).toEqual([10001]);
  expect(ask(player, messages.claimAppraisal, [0]).get(messages.appraisalClaimed)).toEqual([0]);
  expect([slots(), countOf(player, APPRAISAL_POINTS)]).toEqual([
    [
      [0, 0, 0, 0],
      [1, 0, slow, second],
    ],
    60,
  ]);
});
