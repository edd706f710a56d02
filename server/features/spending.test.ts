/*
 * Checks that only ingots actually paid enter the spending record and the daily deed.
 */
import { expect, it } from "vitest";
import { BOUND_INGOT, COPPER, INGOT } from "../../src/modules/player/currencies";
import { newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { doneToday } from "./deeds";
import { growth } from "./player";
import { pay } from "./purse";
import { spentSince } from "./spending";

// The 30 bound ingots cover part of 40, so 10 plain ones go; 20 more follow. The payment of 1000
// fails and counts nothing.
it("counts the ingots that were really spent, also where bound ones were asked for", async () => {
  await useTables({});
  const player = newRole();
  Object.assign(growth(player), { ingot: 100, boundIngot: 30, copper: 50 });
  pay(player, [[BOUND_INGOT, 40]]);
  pay(player, [
    [INGOT, 20],
    [COPPER, 50],
  ]);
  pay(player, [[INGOT, 1000]]);
  expect([spentSince(player, 0), doneToday(player, "spend"), growth(player).ingot]).toEqual([30, 30, 70]);
});
