/*
 * Tests the daily rewards for kills and the daily sweeps by sending requests for a new role and
 * reading the answers. The small tables set up before each test fix all the numbers that are
 * expected.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import { claimDemons, demons, demonsClaimed } from "../../src/modules/dailyDemon/messages";
import { sweepAll, swept } from "../../src/modules/lineClearOut/messages";
import { COPPER } from "../../src/modules/player/currencies";
import { buySweep } from "../../src/modules/vip/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import "./dailyDemon";
import { deed } from "./deeds";
import "./sweeping";

const INGOT = 90140001;
const REFUSED = [10001];
let player: Player;

beforeEach(async () => {
  const grade = (kind: number, need: number) => ({ era: 0, grade: 1, kind, need, rewards: [[COPPER, 7] as const] });
  await useTables(
    {
      daily_demon: [grade(0, 4), { ...grade(0, 99), grade: 2 }, grade(1, 2)],
      blend: [25001, 25002].map((id) => ({ id, numbers: [0, 6, 9999, 6] })),
      action_open: [{ id: 901151 }, { id: 107 }],
      onhook_income: [{ level: 1, copper: 50 }],
      privilege: [{ level: 0, need: 1, nodes: [[68, 1]], costs: [[68, [[INGOT, 5]]]] }],
    },
    attributes,
  );
  player = newRole();
});

it("pays what was killed today, bosses for themselves", () => {
  const [killed, bossKilled] = [deed("kill"), deed("boss")];
  const claim = (kind: number): unknown => ask(player, claimDemons, [kind]).get(demonsClaimed as never);
  killed(player, 5);
  bossKilled(player, 2);
  // Of 5 kills 2 were bosses, which leaves 3 of the 4 needed; the bosses are enough for their own
  // reward.
  expect([claim(0), claim(1)]).toEqual([REFUSED, [0]]);
  killed(player, 4);
  const before = countOf(player, COPPER);
  const told = ask(player, claimDemons, [0]);
  // 9 kills less 2 bosses are 7, but the count is capped at 6. Then come the bosses, one claim of
  // each kind, the two daily limits and the rebirth.
  expect([told.get(demonsClaimed as never), told.get(demons as never)]).toEqual([[0], [6, 2, 1, 1, 4, 4, 0]]);
  // The next grade needs 99, bosses have no second grade, and 5 is no kind.
  expect([countOf(player, COPPER) - before, claim(0), claim(1), claim(5)]).toEqual([7, REFUSED, REFUSED, REFUSED]);
});

it("sweeps twice a day, and once more for ingots", () => {
  const sweep = (): unknown => ask(player, sweepAll, null).get(swept as never);
  const before = countOf(player, COPPER);
  expect([sweep(), sweep(), sweep()]).toEqual([[0], [0], REFUSED]);
  // The refused third sweep adds nothing.
  expect(countOf(player, COPPER) - before).toBe(200);
  give(player, [[INGOT, 10]], 0);
  ask(player, buySweep, null);
  ask(player, buySweep, null);
  // Of 10 ingots 5 are left: the second purchase took nothing and brought no further sweep.
  expect([countOf(player, INGOT), sweep(), sweep()]).toEqual([5, [0], REFUSED]);
});
