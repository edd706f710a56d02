/*
 * Runs a real PlayerPanel on the stage against small config tables, and checks what it shows and
 * what it asks of the bag, the notices and the windows. The tests change the shared models, tap
 * buttons or put the panel on the stage again, then read positions, visibility or the calls caught
 * by spies. A new panel is made before each test, so no slot is left over from the one before.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { Stage } from "../../engine/stage/Stage";
import { BagCtrl } from "../bag/BagCtrl";
import { BagModel } from "../bag/BagModel";
import type { AttrGroups } from "../common/attrGroups";
import { CommonMagicPosition } from "../common/CommonMagicPosition";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "./messages";
import { PlayerModel } from "./PlayerModel";
import { PlayerPanel } from "./PlayerPanel";

/**
 * Worn below as parts 1, 3 and 10. The table takes quality from the ten-thousands digit: 50111011
 * gives 5011 % 10 = 1, and WEAPON + 10_000 gives 5012 % 10 = 2.
 */
const [WEAPON, ARMOUR, RULER] = [50111011, 50111031, 50111101];
const HUNT = 92;
let panel: PlayerPanel;

beforeAll(() =>
  useTables({
    item_equip: [WEAPON, ARMOUR, RULER, WEAPON + 10_000].map((id) => ({ id, quality: Math.floor(id / 10_000) % 10 })),
    attr_item: [
      { id: 1, name: "攻击" },
      { id: 9, name: "暴击加成", isShare: 1 },
    ],
    blend: [
      { id: 501, numbers: [1], texts: ["基础属性"] },
      { id: 502, numbers: [], texts: ["战斗属性"] },
      { id: 504, numbers: [9], texts: ["流派属性"] },
      { id: 53001, numbers: [0] },
    ],
    action_open: [{ id: HUNT, openCond: [[[1, 50]]] }],
  }),
);
afterAll(() => useTables({}));

beforeEach(() => {
  // The models are reset before the new panel goes on the stage, because opening it reads them at
  // once.
  ModulesUtil.reInstance(PlayerModel);
  ModulesUtil.reInstance(BagModel);
  panel?.destroy();
  panel = PlayerPanel.create();
  Stage.instance.addChild(panel);
});

const of = (id: number, uid = 2): ItemRecord => [id, 1, uid, null];

/** What is worn, by the place where it is seen. */
function worn(): Record<string, number | undefined> {
  const shown: Record<string, number | undefined> = {};
  for (let i = 0; i < panel.numChildren; i++) {
    const child = panel.getChildAt(i);
    // Only slots on display are children of the panel, so a part without equipment has no key at
    // all.
    if (child instanceof BaseItem) shown[`${child.x},${child.y}`] = child.itemData?.[0];
  }
  return shown;
}

it("shows what the role wears in its place", () => {
  const player = PlayerModel.instance;
  player.setEquips([
    [1, of(WEAPON)],
    [3, of(ARMOUR)],
    [10, of(RULER)],
  ]);
  // Part 3 stands at 237 + 128 * 2 = 493 on the left, part 10 at 237 + 128 * 4 = 749 on the right.
  expect(worn()).toEqual({ "30,237": WEAPON, "30,493": ARMOUR, "586,749": RULER });
  player.wearEquips([[3, null]]);
  expect(worn()).toEqual({ "30,237": WEAPON, "586,749": RULER });
  player.wearEquips([[3, of(ARMOUR, 7)]]);
  expect(worn()["30,493"]).toBe(ARMOUR);
});

it("marks the parts for which the bag has better equipment, and puts it on", () => {
  PlayerModel.instance.setEquips([[1, of(WEAPON)]]);
  const marks = (): boolean[] => [panel.partRP1.visible, panel.partRP3.visible, panel.partRP10.visible];
  expect(marks()).toEqual([false, false, false]);
  BagModel.instance.addItemsByBagId(1, [of(WEAPON + 10_000, 5), of(ARMOUR, 6)]);
  // The panel works out its marks anew on this event.
  GlobalData.dispatcher.event("BAG_UPDATE", 1);
  expect(marks()).toEqual([true, true, false]);
  const wear = vi.spyOn(BagCtrl.instance, "wear").mockReturnValue();
  tap(panel.equipBtn);
  // Uid 5 beats the worn weapon by quality 2 to 1; uid 6 wins because part 3 is empty.
  expect(wear).toHaveBeenCalledWith([5, 6]);
  tap(panel.part3);
  expect(wear).toHaveBeenLastCalledWith([6]);
  tap(panel.part1);
  expect(wear).toHaveBeenLastCalledWith([5]);
});

it("lists the attributes in the groups that there are, also those at 0", () => {
  PlayerModel.instance.playerTotolAttrs = [[9, 0.125]];
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
  panel.attrHandler();
  const [id, groups] = open.mock.lastCall as [number, AttrGroups];
  expect([id, groups.title, groups.wheight]).toEqual([422, "角色属性", 1056]);
  // Id 503 has no row in the table, so its group is dropped, while 502 keeps its name without
  // attributes.
  expect(groups.datas.map(({ gname, datas }) => [gname, ...datas])).toEqual([
    ["基础属性", [1, 0]],
    ["战斗属性"],
    ["流派属性", [9, 0.125]],
  ]);
  const dialog = CommonMagicPosition.create();
  const heights = [2000, 100, undefined].map((wheight) => {
    dialog.setOpenParamInterface({ ...groups, wheight });
    return [dialog.height, dialog.itemPanel.height];
  });
  // A height of 2000 is cut to 1056, while 100 or none gives 634; the inner panel is 90 lower each
  // time.
  expect(heights).toEqual([
    [1056, 966],
    [634, 544],
    [634, 544],
  ]);
});

it("says where the rarest equipment comes from while a part is empty", () => {
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  tap(panel.addTipsBtn3);
  expect(notice).toHaveBeenCalledWith("霁川尺可通过装备寻宝获得", true);
  PlayerModel.instance.wearEquips([[10, of(RULER)]]);
  expect([panel.addTipsBtn2.visible, panel.addTipsBtn3.visible]).toEqual([true, false]);
});

it("shows only the ways that lead somewhere, and none that a review forbids", () => {
  const windows = vi.spyOn(WindowManager.instance, "getWindowConfigById");
  windows.mockImplementation((id) => (id === 135 || id === 381 ? [id, 1, async () => ({}), null, 0, 0] : null));
  // The panel sets its entries when it opens, so it must leave the stage and return before a
  // changed mock shows.
  const shown = (): boolean[] => {
    panel.removeSelf();
    Stage.instance.addChild(panel);
    return [panel.fuwenImg.visible, panel.moneyCatImg.visible, panel.wingBtn.visible];
  };
  expect(shown()).toEqual([true, true, false]);
  vi.spyOn(DeviceInfoManager, "isIOSShenhe").mockReturnValue(true);
  // Only moneyCatImg has hiddenInReview set, so fuwenImg stays.
  expect(shown()).toEqual([true, false, false]);
  vi.restoreAllMocks();
});
