/*
 * Drives the controller through real dispatcher events and notes which window calls come of them.
 * The window manager's calls and the scene type are mocked, so no window is opened.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { MainCtrl } from "../main/MainCtrl";
import type { ItemRecord } from "../player/messages";
import { QUICK_USE, QuickUseCtrl } from "./QuickUseCtrl";

const PURSE: ItemRecord = [20120001, 2, 11, null];
const SCROLL: ItemRecord = [20230001, 1, 12, null];
const STONE: ItemRecord = [10120001, 1, 13, null];

beforeAll(() => useTables({ item_material: [PURSE, SCROLL, STONE].map(([id]) => ({ id })) }));
afterAll(() => useTables({}));

it("offers on the field what was gained, one after the other, and each kind until the player has answered", () => {
  const windows = WindowManager.instance;
  vi.spyOn(windows, "canOpen").mockReturnValue(true);
  const shown: unknown[] = [];
  vi.spyOn(windows, "open").mockImplementation((id, param) => void shown.push([id, param]));
  // push returns the new length, which makes the mock return true.
  vi.spyOn(windows, "close").mockImplementation((id) => shown.push([id]) > 0);
  const scene = vi.spyOn(MainCtrl.instance, "sceneType", "get").mockReturnValue(1);
  const { dispatcher } = GlobalData;
  QuickUseCtrl.instance.setup();
  // A record is itself an array, so it is wrapped in another to arrive as one argument.
  for (const item of [STONE, PURSE, SCROLL]) dispatcher.event("BAG_ADD_ITEM", [item]);
  // Off the field, purse and scroll each end in a close, while the stone causes no call. splice
  // also empties the list for the second check.
  expect(shown.splice(0)).toEqual([[QUICK_USE], [QUICK_USE]]);
  scene.mockReturnValue(0);
  dispatcher.event("SCENE_ENTER", 1001);
  QuickUseCtrl.instance.answered(PURSE);
  dispatcher.event("BAG_ADD_ITEM", [PURSE]);
  dispatcher.event("BAG_REMOVE_ITEM", [SCROLL]);
  // Entering offers the purse, the answer brings the scroll, the purse gained again is ignored,
  // and removing the scroll leaves nothing to offer.
  expect(shown).toEqual([[QUICK_USE, PURSE], [QUICK_USE, SCROLL], [QUICK_USE]]);
});
