/*
 * Checks that tabs of one entry and label merge in order of place: the one with -1 goes first, so
 * page 11 precedes 10 and its icon wins.
 */
import { expect, it } from "vitest";
import { tabRowsOf } from "./tabRows";

it("joins the pages that several features bring to one tab", () => {
  const [row] = tabRowsOf([
    { enterFuncId: 1, label: "充值", icon: "pay", panels: [[10, "bagRP"]] },
    { enterFuncId: 1, label: "福利", icon: "gift", panels: [[20]] },
    { enterFuncId: 1, label: "充值", icon: "spend", panels: [[11, "emailRP", "storeRP"]], place: -1 },
  ]);
  expect(row?.slice(0, 4)).toEqual([
    [[11, 10], [20]],
    ["充值", "福利"],
    [[["emailRP", "storeRP"], ["bagRP"]], [[]]],
    ["spend", "gift"],
  ]);
});
