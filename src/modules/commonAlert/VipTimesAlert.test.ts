/*
 * Opens VipTimesAlert on small made-up tables and checks its texts, its prices and where its
 * button leads. Each test gets a fresh stage and fresh tables from beforeEach; open sets the
 * player's level and purchases and returns the dialog.
 */
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { VipModel } from "../vip/VipModel";
import { VipTimesAlert } from "./VipTimesAlert";

const INGOT = 90140001;
const [CELLS, ELIXIRS, TRIAL, SWEEPS] = [2, 13, 61, 68];
const PRICES = [50, 100, 150].map((price) => [INGOT, price] as const);
/**
 * The index is the level. Levels 1 and 2 give the same 10 cells, so that the search for a better
 * level has one to skip, and attempts begin at level 2.
 */
const nodes = [
  [],
  [[CELLS, 10]],
  [
    [CELLS, 10],
    [TRIAL, 1],
    [SWEEPS, 1],
  ],
  [
    [CELLS, 20],
    [TRIAL, 6],
    [SWEEPS, 2],
  ],
];
const costs = [TRIAL, SWEEPS].map((kind) => [kind, PRICES] as const);

beforeEach(async () => {
  Stage.instance.removeChildren();
  // The numbers of blend are pairs of level and count: 1 elixir from level 1, 2 from level 5 and 3
  // from level 10.
  await useTables({
    privilege: nodes.map((at, level) => ({ level, nodes: at, costs })),
    blend: [{ id: 50001, numbers: [1, 1, 5, 2, 10, 3] }],
    scene: [{ id: 2051, type: 25 }],
  });
  // setButton hides the button if the window it leads to can't be opened.
  vi.spyOn(WindowManager.instance, "canOpen").mockReturnValue(true);
  vi.spyOn(PlayerModel.instance, "ingot", "get").mockReturnValue(120);
});
afterAll(() => useTables({}));

/**
 * The model is filled before the view gets its kind, because setOpenParam reads the level and the
 * purchases while it runs.
 */
function open(kind: number, level: number, bought = 0): VipTimesAlert {
  VipModel.instance.vipLevel = level;
  VipModel.instance.updatePrivilegeInfo([[kind, bought, 2051]]);
  const view = Stage.instance.addChild(VipTimesAlert.create());
  view.setOpenParamInterface(kind);
  return view;
}

/**
 * Three texts while a higher level is named, a single one at the top.
 */
const levels = (view: VipTimesAlert): string[] =>
  view.upBox.visible
    ? [view.tipsTxt, view.curTxt, view.nextTxt].map(({ plainText }) => plainText)
    : [view.maxTxt.plainText];

it.each([
  [
    "cells that a level already gives",
    CELLS,
    0,
    ["提升至SVIP1可以增加背包容量", "装备背包增加0格", "装备背包增加10格"],
  ],
  ["a level without more cells", CELLS, 1, ["提升至SVIP3可以增加背包容量", "装备背包增加10格", "装备背包增加20格"]],
  ["elixirs between two steps", ELIXIRS, 3, ["提升至SVIP5可以增加服用数量", "每日可额外服用1次", "每日可额外服用2次"]],
  ["elixirs at the top", ELIXIRS, 10, ["每日可额外服用3次"]],
  ["attempts that nobody sells yet", TRIAL, 1, ["提升至SVIP2可以增加购买次数", "每日可购0次", "每日可购1次"]],
  ["attempts at the top", TRIAL, 3, ["每日可购6次"]],
])("names the next level with more: %s", (_, kind, level, expected) => {
  expect(levels(open(kind, level))).toEqual(expected);
});

it("sells attempts at the price of the next one, once a tap", () => {
  const buy = vi.spyOn(DungeonCtrl.instance, "buyTimes").mockReturnValue();
  const view = open(TRIAL, 3, 1);
  expect([view.costTxt.text, view.boughtTxt.text]).toEqual(["100", "1/6"]);
  tap(view.buyBtn);
  // The first tap disables the button, so the second must not reach buyTimes; 25 is the type of
  // scene 2051.
  tap(view.buyBtn);
  expect(buy.mock.calls).toEqual([[25]]);
  // Five bought is past the three prices, so the last one, 150, holds. The update also opens the
  // button before its three seconds are over.
  VipModel.instance.updatePrivilegeInfo([[TRIAL, 5, 2051]]);
  expect([view.costTxt.text, view.boughtTxt.text, view.buyBtn.disabled]).toEqual(["150", "5/6", false]);
});

it("leads to a payment once the day's sweeps are used up", () => {
  const opened = vi.spyOn(WindowManager.instance, "open").mockReturnValue();
  const view = open(SWEEPS, 2, 1);
  // Level 2 allows one sweep and level 3 two, so the used-up day turns the button from selling to
  // leading upwards.
  expect([view.buyBtn.label, view.MoneyBox.visible]).toEqual(["前往提升", false]);
  tap(view.buyBtn);
  expect(opened.mock.calls).toEqual([[111]]);
});
