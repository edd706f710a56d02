/*
 * Refines two bodies with a measured amount of star glow and then raises the whole, checking the
 * refusals on the way. The tables are made so small that costs and attributes can be worked out by
 * hand.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import { BODY_NAMES } from "../../src/modules/goldBody/bodies";
import { bodyRefined, bodyRisen, goldBodyChanged, refineBody, riseBody } from "../../src/modules/goldBody/messages";
import { STAR_GLOW } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { give } from "./bag";
import "./goldBody";

let player: Player;

beforeEach(async () => {
  const acupoint_refine = BODY_NAMES.flatMap((_, type) =>
    Array.from({ length: 12 }, (_none, level) => ({ type, level, cost: 10, attrs: [[1, level] as const] })),
  );
  // The first rise asks for one body at level 10, and the stage it leads to adds 5 of attribute 2.
  const acupoint_rise = [
    { level: 0, bodies: 1, bodyLevel: 10 },
    { level: 1, attrs: [[2, 5] as const] },
  ];
  await useTables({ acupoint_refine, acupoint_rise, action_open: [{ id: 901020 }] }, attributes);
  player = newRole();
});

it("refines a body step by step for star glow; the next one opens after a stage, the invincible one with it", () => {
  const refine = (type: number): unknown => ask(player, refineBody, [type]).get(bodyRefined as never);
  expect(refine(0)).toEqual([12020]);
  // At 10 a step, 115 pays for eleven steps: ten for body 0 and one for body 1. The 5 left are too
  // few for a twelfth.
  give(player, [[STAR_GLOW, 115]], 0);
  expect([refine(1), ask(player, riseBody, null).get(bodyRisen as never)]).toEqual([[REFUSED], [REFUSED]]);
  for (let step = 0; step < 10; step++) expect(refine(0)).toEqual([0]);
  expect(refine(1)).toEqual([0]);
  expect(refine(1)).toEqual([12020]);
  // Attribute 1 is the sum of the levels, 10 + 1 = 11; attribute 2 comes from the rise.
  const told = ask(player, riseBody, null).get(goldBodyChanged as never) as unknown as readonly unknown[];
  expect([told[1], told[2]]).toEqual([
    [1, false],
    [
      [1, 11],
      [2, 5],
    ],
  ]);
});
