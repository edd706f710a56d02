/*
 * Checks that the dialog runs the action only when the bag holds enough, and that the close button
 * can count as a refusal. Each test starts with a new bag of three stones and opens the real
 * dialog through the layer manager, while the opening of further windows is only recorded.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { BagModel } from "../bag/BagModel";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { CommonItemConsumeAlert } from "./CommonItemConsumeAlert";
import { ModulesUtil } from "./ModulesUtil";

const STONE = 10120001;
const openDialog = vi.spyOn(WindowManager.instance, "openDialog");
const act = vi.fn();
const refuse = vi.fn();

beforeAll(async () => {
  await useTables({ item_material: [{ id: STONE, name: "强化石" }] });
  LayerManager.instance.init();
});
afterAll(() => useTables({}));
beforeEach(() => {
  ModulesUtil.reInstance(BagModel);
  BagModel.instance.addItemsByBagId(0, [[STONE, 3, 1001, null]]);
  // The empty implementation keeps the window for missing items from really opening; the reset
  // stops calls from counting in the next test.
  openDialog.mockReset().mockImplementation(() => {});
  act.mockReset();
  refuse.mockReset();
});

function ask(count: number): CommonItemConsumeAlert {
  const dialog = CommonItemConsumeAlert.create();
  // The `true` at the end makes the close button act as a refusal.
  dialog.setOpenParamInterface([STONE, count, "强化", [act], [refuse, "算了", true]]);
  LayerManager.instance.dialogManager.open(dialog, true, false, false);
  return dialog;
}

it("spends only what the player has, and shows how to get the rest", () => {
  const enough = ask(3);
  expect(enough.contentTxt.plainText).toBe("是否消耗3个强化石,强化？");
  tap(enough.okBtn);
  expect([act.mock.calls.length, openDialog.mock.calls.length]).toEqual([1, 0]);
  tap(ask(5).okBtn);
  expect(act).toHaveBeenCalledTimes(1);
  // Five are asked for and three are held, so the window is told that two are missing.
  expect(openDialog.mock.calls).toEqual([[106, [STONE, 2, false]]]);
});

it("takes the close button for a no when it is told to", () => {
  const dialog = ask(3);
  if (dialog.closeBtn) tap(dialog.closeBtn);
  expect([refuse.mock.calls.length, act.mock.calls.length, dialog.displayedInStage]).toEqual([1, 0, false]);
});
