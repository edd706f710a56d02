/*
 * Checks, with a small table of functions, how isOffered finds a window through groups.
 */
import { expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { PANEL, type WindowRow } from "../core/WindowConfig";
import { isOffered } from "./entries";

const [GROWTH, MOUNTS, RANKS, EMPTY, PLANNED] = [106, 100, 45, 7, 8];

it("offers what leads to a window, however many steps of groups away", async () => {
  GlobalData.funcTable = new Map([
    [RANKS, [126, PANEL, () => Promise.resolve({}), null, 0, RANKS] satisfies WindowRow],
  ]);
  await useTables({
    action_open: [
      { id: GROWTH, group: [MOUNTS, MOUNTS] },
      { id: MOUNTS, group: [RANKS, RANKS] },
      { id: RANKS },
      { id: EMPTY, group: [PLANNED] },
      { id: PLANNED },
    ],
  });
  // 106 reaches the window of 45 by way of 100, two steps away. 7 leads only to 8, which has
  // neither window nor template.
  expect([GROWTH, MOUNTS, RANKS, EMPTY].map(isOffered)).toEqual([true, true, true, false]);
});
