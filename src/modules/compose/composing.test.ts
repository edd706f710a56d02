/*
 * Tests composing through the real panels and models, with small tables and with sending, dialogs
 * and notices replaced by spies. Each test fills the bag, taps buttons and then checks what
 * reached the spies.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { ComposeCtrl } from "./ComposeCtrl";
import { ComposeEquipAlert } from "./ComposeEquipAlert";
import { ComposeModel } from "./ComposeModel";
import { ComposePanel } from "./ComposePanel";

/**
 * The fourth digit is used as the quality of the gems: 40110001 / 10000 gives 4011, and its last
 * digit is 1.
 */
const [GEM, BETTER_GEM, BEST_GEM, SWORD, BETTER_SWORD] = [40110001, 40120001, 40130001, 50111011, 50121011];
/**
 * mockReturnValue replaces the real method, so no request leaves and no window opens.
 */
const send = vi.spyOn(ComposeCtrl.instance, "compose").mockReturnValue();
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();

beforeEach(async () => {
  registerBag(() => BagModel.instance);
  const gem = { topClass: ["4", "道具"], subClass: ["1", "宝石"] } as const;
  await useTables({
    item_stone: [GEM, BETTER_GEM, BEST_GEM].map((id) => ({ id, quality: Math.floor(id / 10_000) % 10 })),
    item_equip: [SWORD, BETTER_SWORD].map((id) => ({ id })),
    compose: [
      { id: 1, ...gem, itemId: BETTER_GEM, materials: [[GEM, 3]] },
      { id: 2, ...gem, itemId: BEST_GEM, materials: [[BETTER_GEM, 3]] },
      { id: 3, topClass: ["1", ""], subClass: ["12", ""], itemId: BETTER_SWORD, materials: [[50111660, 3]] },
    ],
  });
  // New models for each test, so neither the bag nor the pits carry over. The spies live as long
  // as the module and need clearing too.
  for (const Model of [BagModel, ComposeModel]) ModulesUtil.reInstance(Model as new () => object);
  for (const spy of [send, openDialog, notice]) spy.mockClear();
});

it("composes as many items as the bag allows, and none that it doesn't", () => {
  // Seven gems at three a piece are enough for two.
  BagModel.instance.addItemsByBagId(2, [[GEM, 7, 1, null]]);
  ComposeCtrl.instance.setDotDic();
  const panel = ComposePanel.create();
  Stage.instance.addChild(panel);
  // The best one comes first, but the one that can be made is chosen.
  expect([panel.item_list.selectedIndex, panel.targetItem.itemData?.[0]]).toEqual([1, BETTER_GEM]);
  tap(panel.addTenBtn);
  tap(panel.useBtn);
  // Ten more were asked for, but the number stops at 2. The empty list leaves the choice of
  // materials to the server.
  expect(send.mock.calls).toEqual([[1, [], 2]]);
  panel.item_list.selectedIndex = 0;
  tap(panel.useBtn);
  // The best gem needs three better ones and the bag holds none: still one request, and one notice
  // instead of a second.
  expect([send.mock.calls.length, panel.numInput.text, notice.mock.calls.length]).toEqual([1, "1", 1]);
  panel.destroy();
});

it("fills the pits with pieces of the bag, each of them once", () => {
  const pieces = [1, 2, 3, 4].map((uid): ItemRecord => [SWORD, 1, uid, null]);
  const alert = ComposeEquipAlert.create();
  Stage.instance.addChild(alert);
  alert.setOpenParamInterface(null);
  tap(alert.allAddBtn);
  // With an empty bag the button opens the dialog for lacking materials.
  expect(openDialog.mock.lastCall?.[0]).toBe(259);
  BagModel.instance.addItemsByBagId(1, pieces);
  const model = ComposeModel.instance;
  // One piece already lies in a pit, so filling the others must not take it again.
  model.currEquipId[4] = pieces[0] ?? null;
  tap(alert.allAddBtn);
  expect(
    Object.values(model.currEquipId)
      .flatMap((record) => record?.[2] ?? [])
      .sort(),
  ).toEqual([1, 2, 3, 4]);
  tap(alert.useBtn);
  // Four of the five pits are filled, and all four uids are sent.
  expect(send.mock.lastCall?.[1].length).toBe(4);
  alert.destroy();
});
