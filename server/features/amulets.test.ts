/*
 * Refines one amulet from nothing to its top level on small tables made up here, and follows the
 * codes, the messages and the pieces left in the bag.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import { amuletChanged, amuletRefined, refineAmulet } from "../../src/modules/talisman/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import "./amulets";
import { countOf, give } from "./bag";

const [SEAL, BLANK] = [11030001, 11030020];
let player: Player;

beforeEach(async () => {
  // The values are chosen around the need of 9: level 1 gives 5 and stays below it, level 2 gives
  // 9 and just reaches it. The last row names no count in its cost, which marks the top.
  await useTables(
    {
      item_material: [SEAL, BLANK].map((id) => ({ id })),
      action_open: [{ id: 901021 }],
      amulet_refine: [
        { id: SEAL, level: 0, cost: [SEAL, 2], substitute: BLANK },
        { id: SEAL, level: 1, cost: [SEAL, 2], substitute: BLANK, value: 5 },
        { id: SEAL, level: 2, cost: [SEAL], substitute: BLANK, value: 9 },
      ],
      amulet_rise: [{ level: 1 }, { level: 2, need: 9 }],
    },
    attributes,
  );
  player = newRole();
});

it("takes the amulet's own pieces first, and tells when all of them together have risen", () => {
  const refine = (): unknown[] => {
    const told = ask(player, refineAmulet, [SEAL]);
    return [told.get(amuletRefined as never), told.get(amuletChanged as never)];
  };
  give(player, [[SEAL, 1]], 0);
  // One piece of two is too few, and that piece must still be there for the next try.
  expect(refine()).toEqual([[12003, 0], undefined]);
  give(player, [[BLANK, 3]], 0);
  expect(refine()).toEqual([
    [0, 0],
    [SEAL, 1, 1],
  ]);
  // The cost of 2 was paid with the one own piece and one blank, so two of three blanks are left
  // for the next level.
  expect([countOf(player, SEAL), countOf(player, BLANK)]).toEqual([0, 2]);
  expect(refine()).toEqual([
    [0, 1],
    [SEAL, 2, 2],
  ]);
  expect(refine()).toEqual([[12601, 0], undefined]);
});
