/*
 * Checks which action and pit findAction picks for a part, with plain arrays and records in place
 * of the model and the bag. The gem table has to be loaded first, because levels and next gems are
 * read from StoneCfg.
 */
import { beforeAll, expect, it } from "vitest";
import gemRows from "../../../content/rows/stone";
import { useTables } from "../../../tools/tables/useTables";
import { findAction, INLAY, NOTHING, RAISE, REPLACE } from "./gemActions";

beforeAll(() => useTables(gemRows));

/**
 * Type 2 at level 1 gives 40_000_001 + 200_000 + 10_000 = 40_210_001. Levels must stay below 10,
 * or they would run into the digit of the type.
 */
const gem = (type: number, level: number): number => 40_000_001 + type * 100_000 + level * 10_000;

it.each<[why: string, pits: number[], held: Record<number, number>, isOpen: boolean, action: number, pit: number]>([
  ["nothing to do", [0, gem(1, 1), 0, 0, 0], {}, true, NOTHING, 0],
  [
    "an empty pit before a gem that could rise",
    [0, gem(1, 1), 0, 0, 0],
    { [gem(1, 1)]: 2, [gem(2, 1)]: 1 },
    false,
    INLAY,
    2,
  ],
  [
    "a better gem before one that could rise",
    [0, gem(1, 1), 0, gem(3, 1), 0],
    { [gem(1, 1)]: 2, [gem(3, 2)]: 1 },
    false,
    REPLACE,
    3,
  ],
  ["too few of a kind", [0, gem(1, 1), 0, 0, 0], { [gem(1, 1)]: 1 }, false, NOTHING, 0],
  ["the highest level", [0, gem(1, 5), 0, 0, 0], { [gem(1, 5)]: 9 }, false, NOTHING, 0],
  ["the exclusive pit while it is shut", [0, 0, 0, 0, 0], { [gem(5, 1)]: 1 }, false, NOTHING, 0],
  [
    "a gem in the shut pit may rise but not go",
    [gem(5, 1), 0, 0, 0, 0],
    { [gem(5, 1)]: 2, [gem(5, 3)]: 1 },
    false,
    RAISE,
    0,
  ],
])("finds %s", (_why, pits, held, isOpen, action, pit) => {
  const ids = Object.keys(held).map(Number);
  const found = findAction(
    (at) => pits[at] ?? 0,
    {
      count: (id) => held[id] ?? 0,
      // Takes the type back out of the id: 40_210_001 / 100_000 is cut to 402, and 402 % 100 = 2.
      // Within a type the larger id has the higher level, so the maximum is the best gem, and the
      // added 0 stands for none.
      best: (type) => Math.max(0, ...ids.filter((id) => Math.floor(id / 100_000) % 100 === type)),
    },
    isOpen,
  );
  expect([found.action, found.pit]).toEqual([action, pit]);
});
