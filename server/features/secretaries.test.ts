/*
 * Plays one secretary's whole course against small tables of its own: her portrait piece by piece,
 * her levels, then a bond. Requests go through `ask`, whose replies are looked up by message, so
 * the handlers run as they would for a client. Every step builds on the letters and levels left by
 * the one before, so the order of the lines matters.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/secretary/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { fightAttributes } from "./attributes";
import { countOf, give } from "./bag";
import "./secretaries";

/**
 * The same letter is the item in both rows that ask for one, at level 0 and level 1.
 */
const [HER, LETTER] = [1, 14540001];
const [REFUSED, TOO_FEW] = [10001, 12003];
let player: Player;

beforeEach(async () => {
  await useTables(
    {
      action_open: [{ id: 622 }],
      item_material: [{ id: LETTER, stack: 99 }],
      secretary: [
        { ID: HER, level: 0, items: [LETTER, 20] },
        { ID: HER, level: 1, items: [LETTER, 3], attr: [[1, 100]] },
        { ID: HER, level: 2, attr: [[1, 300]] },
      ],
      secretary_trammels: [{ id: 7, needs: [[HER, 2]], attr: [[1, 1000]] }],
      blend: [
        { id: 61003, numbers: [5000] },
        { id: 10001, numbers: [99] },
      ],
    },
    attributes,
  );
  player = newRole();
});

const raise = (): unknown => ask(player, messages.raiseSecretary, [HER]).get(messages.secretaryRaised as never);
const bond = (): unknown => ask(player, messages.activateBond, [7]).get(messages.bondActivated as never);
const her = () =>
  (
    ask(player, messages.askSecretaries, null).get(messages.secretaries as never) as never as messages.Secretaries
  )[0][0];

it("letters uncover her portrait one by one; won, she rises for the full price and ties her bonds", () => {
  // What the new role has already is taken off, so that `gained` shows the secretary's part alone.
  const start = fightAttributes(player).getAttrValue(1);
  const gained = (): number => fightAttributes(player).getAttrValue(1) - start;
  expect(raise()).toEqual([TOO_FEW]);
  give(player, [[LETTER, 8]], 0);
  expect([raise(), her(), gained()]).toEqual([[0], [HER, 0, 8], 20]);
  give(player, [[LETTER, 14]], 0);
  // Of 8 + 14 letters, 20 finish the portrait and 2 stay in the bag. Her attribute is now the 100
  // of the level 1 row, no longer the 20 for pieces.
  expect([raise(), her(), countOf(player, LETTER), gained()]).toEqual([[0], [HER, 1, 0], 2, 100]);
  expect([raise(), bond()]).toEqual([[TOO_FEW], [REFUSED]]);
  give(player, [[LETTER, 1]], 0);
  // Level 1 costs 3 letters, and 2 + 1 are there. Level 3 has no row, so the second raise is
  // refused, as is a bond tied twice. The gain is 300 for level 2 and 1000 for the bond.
  expect([raise(), raise(), bond(), bond(), gained()]).toEqual([[0], [REFUSED], [0], [REFUSED], 1300]);
});
