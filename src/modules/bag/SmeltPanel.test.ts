/*
 * Drives the smelting panel through whole rounds, with the request to the server, the windows and
 * the success banner replaced by spies. Each test fills the bag, taps the button and lets
 * succeed() play the server's answer and the explosions. What counts is how many pieces each
 * request held and when the banner and the yields appear.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import type { CustomClip } from "../common/CustomClip";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { BagCtrl } from "./BagCtrl";
import { BagModel } from "./BagModel";
import { SmeltPanel } from "./SmeltPanel";

/**
 * All pieces share this id and differ only in their unique ids.
 */
const SWORD = 50111011;
const smelt = vi.spyOn(BagCtrl.instance, "smelt");
const open = vi.spyOn(WindowManager.instance, "open");
const openDialog = vi.spyOn(WindowManager.instance, "openDialog");
const banner = vi.spyOn(SuccessEffectCtrl.instance, "play");
let panel: SmeltPanel;

beforeAll(() =>
  useTables({
    item_equip: [{ id: SWORD, level: 0 }],
    item_smelt: [
      { level: 1, exp: 900 },
      { level: 2, exp: 1200 },
    ],
  }),
);
afterAll(() => useTables({}));

// A new BagModel starts without equipment, furnace progress or yields from the test before.
beforeEach(() => {
  ModulesUtil.reInstance(BagModel);
  for (const spy of [smelt, open, openDialog, banner]) spy.mockClear().mockImplementation(() => {});
  panel = SmeltPanel.create();
});

/** The best piece is kept, so that one more must lie in the bag. */
function fillBag(candidates: number): void {
  // Unique ids start at 2; they must not be 0, since the panel takes a falsy id for an empty slot.
  const records = Array.from({ length: candidates + 1 }, (_, i): ItemRecord => [SWORD, 1, i + 2, null]);
  BagModel.instance.addItemsByBagId(1, records);
}

/** The server has smelted what was asked: rows explode one after the other. */
function succeed(): void {
  const smelted = smelt.mock.lastCall?.[0] ?? [];
  // The smelted pieces leave the bag before success is announced, while the panel still waits and
  // keeps its slots.
  const left = (BagModel.instance.getItemsByBagId(1) ?? []).filter(([, , uid]) => !smelted.includes(uid));
  BagModel.instance.addItemsByBagId(1, left);
  BagModel.instance.updateSmeltInfo([0, 1, 300, 5, 0, []]);
  GlobalData.dispatcher.event("SMELT_SUCCEED");
  // Steps of 200 match the pause between rows, and four of them are enough for a full page of 20.
  for (let row = 0; row < 4; row++) timer.advance(200);
  // The children are listed first, because finishing an explosion can change what is in the box.
  // Completing the clips in this order ends the rows from top to bottom.
  const clips = [...Array(panel.slotBox.numChildren).keys()].map((i) => panel.slotBox.getChildAt(i) as CustomClip);
  for (const clip of clips) if (clip.name === "equipBoom" && clip.visible) clip.event("complete");
}

// The second tap falls while the first request is unanswered and is dropped. Seven pieces fill one
// row and two slots of the next, yet the banner comes once.
it("smelts seven pieces in two rows and shows what came of it", () => {
  fillBag(7);
  Stage.instance.addChild(panel);
  tap(panel.smeltBtn);
  tap(panel.smeltBtn);
  expect(smelt.mock.calls.map(([uids]) => uids.length)).toEqual([7]);
  succeed();
  expect(banner).toHaveBeenCalledTimes(1);
  expect(open.mock.calls).toEqual([[212, [[[90730001, 5, 0, null]], "jiesuan/font_huishouchenggong.png"]]]);
  expect(openDialog.mock.calls).toEqual([[900806, [0, 1]]]);
  expect([panel.smeltBtn.disabled, panel.hintTxt.visible]).toEqual([true, true]);
});

// With exactly five pieces no partial row marks the end; the missing sixth id does.
it("celebrates a full last row as well", () => {
  fillBag(5);
  Stage.instance.addChild(panel);
  tap(panel.smeltBtn);
  expect(banner).not.toHaveBeenCalled();
  succeed();
  expect(banner).toHaveBeenCalledTimes(1);
});

// 25 pieces go as 20 and then 5 after a single tap. The yields wait for the end and add up: 5 from
// each round make 10.
it("goes on by itself until nothing is left", () => {
  fillBag(25);
  Stage.instance.addChild(panel);
  tap(panel.smeltBtn);
  succeed();
  expect(open).not.toHaveBeenCalled();
  expect(smelt.mock.calls.map(([uids]) => uids.length)).toEqual([20, 5]);
  succeed();
  expect(open.mock.calls[0]?.[1]).toEqual([[[90730001, 10, 0, null]], "jiesuan/font_huishouchenggong.png"]);
});
