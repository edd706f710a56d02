/*
 * Checks the estate's views against small tables written out here: a model is fed with replies as
 * the server would send them, a view is created, and its texts, visible parts and calls to the
 * controller are compared. The model is one shared instance, so it is built anew before each test,
 * after the tables are in place. Spies stand in for calls that would leave the view.
 */
import { beforeEach, expect, it, vi } from "vitest";
import attributes from "../../../content/rows/attributes";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import * as bag from "../bag/BagUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FengshuiAttItem } from "./fengshui/FengshuiAttItem";
import { XianfuWindWaterPanel } from "./fengshui/XianfuWindWaterPanel";
import { XianfuHandBookItem } from "./handbook/XianfuHandBookItem";
import { XianfuTaskItem } from "./handbook/XianfuTaskItem";
import { XianfuTopPanel } from "./scene/XianfuTopPanel";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const WOOD = 17530001;
const model = (): XianfuModel => XianfuModel.instance;

beforeEach(async () => {
  // Spies set by one test would otherwise still answer in the next.
  vi.restoreAllMocks();
  // The last two digits of the id are the level, from which the values follow: 2101 has level 1,
  // effect value 1, 20 fengShui and 10 of attribute 1, while 2100 has no attributes.
  const decoration = (id: number, tab: number, name: string) => ({
    id,
    tab,
    name,
    cost: [WOOD, 2],
    effect: 3,
    params: [id % 100],
    fengShui: 20 * (id % 100),
    attrs: id % 100 > 0 ? [[1, 10 * (id % 100)] as const] : [],
  });
  // The light ends at level 1 and the screen at level 2, so with 1101 and 2101 owned just the
  // screen can still rise. The beast costs one page at level 0 and nothing at level 1, its last.
  await useTables(attributes, {
    xianfu_decorate: [
      ...[0, 1].map((level) => decoration(1100 + level, 0, "灯")),
      ...[0, 1, 2].map((level) => decoration(2100 + level, 1, "屏")),
    ],
    xianfu_fengshui: [{ level: 0, need: 40 }],
    xianfu_handbook: [0, 1].map((level) => ({ id: 101, level, name: "狐", quality: 7, cost: [98530001, 1 - level] })),
  });
  ModulesUtil.reInstance(XianfuModel);
  RedPointCtrl.instance.dispose();
});

// With 2 in the bag the screen's price is met, and the panel opens on its tab. With 0 nothing can
// be paid, so it opens on the finished light and the screen's tab has to be tapped first. From
// there both cases show the same gain: 10 rising to 20 reads "10 +10", and the effect going from 1
// to 2 reads " +1".
it.each([2, 0])(
  "raises the decoration that can be paid, and tells where the material comes from: %i in the bag",
  (held) => {
    vi.spyOn(BagModel.instance, "getItemCountById").mockReturnValue(held);
    const raise = vi.spyOn(XianfuCtrl.instance, "upgradeFengShuiDecorate").mockReturnValue();
    const lack = vi.spyOn(bag, "openLackPropAlert").mockReturnValue();
    model().updateXianFuFengShuiInfo([0, [1101, 2101]]);
    const panel = Stage.instance.addChild(XianfuWindWaterPanel.create());
    // The first tab has nothing left to do; without any light it is shown all the same.
    expect([panel.decorateName.text, panel.goMaxLv.visible]).toEqual(held > 0 ? ["屏", false] : ["灯", true]);
    if (held === 0) tap(panel.btnGroup_1);
    expect([panel.proAttTxt_0.text, panel.attNameTxt_3.text, panel.proAttTxt_3.text]).toEqual([
      "10 +10",
      "开炉一次炼制次数上限增加1次",
      " +1",
    ]);
    tap(panel.upGradeBtn);
    // The outer list holds calls, the next one arguments: one raise with the list [2101], or one
    // alert with the item and the 2 that are lacking.
    expect([raise.mock.calls, lack.mock.calls]).toEqual(held > 0 ? [[[[2101]]], []] : [[], [[WOOD, 2]]]);
    panel.destroy();
  },
);

it("says nothing of a slot without a decoration", () => {
  model().updateXianFuFengShuiInfo([0, [1101, 2100]]);
  // Slot 0 finds the light, while 2 and 5 match neither tab of the owned decorations and fall back
  // to the text for no bonus.
  const texts = [0, 2, 5].map((type) => {
    const line = FengshuiAttItem.create();
    line.type = type;
    line.updateView();
    return line.effectTxt.text;
  });
  expect(texts).toEqual(["效果:开炉一次炼制次数上限增加1次", "效果:无加成", "效果:无加成"]);
});

// The flags stand for the cover, the activation text, the picture and the top-level badge. One
// page meets the price of level 0 and swaps cover for text; level 1 is the highest in the table,
// so picture and badge appear together.
it.each([
  [0, 0, [true, false, false, false]],
  [0, 1, [false, true, false, false]],
  [1, 0, [false, false, true, true]],
])("covers a beast that isn't known yet: level %i with %i pages", (level, held, shown) => {
  model().getIllustratedHandbookReply([[[101, level]], [[98530001, held]]]);
  const card = XianfuHandBookItem.create();
  card.data = [101, level];
  expect([card.isExit, card.activeTxt, card.icon, card.maxLvImg].map(({ visible }) => visible)).toEqual(shown);
  // Quality 7 has to end up on plate 5, the highest one used.
  expect([card.bgQuality.skin, card.nameText.text]).toEqual(["pankou/img_huaji_mingcheng5.png", `狐 Lv.${level}`]);
});

it("claims a task that is done, once", () => {
  const claim = vi.spyOn(XianfuCtrl.instance, "getXianFuTaskAward").mockReturnValue();
  const row = Stage.instance.addChild(XianfuTaskItem.create());
  const task = { id: 3, name: "", award: [], aim: "", count: 2, points: 20, funcId: 116 };
  // State 1 can be claimed and state 2 has been paid; by then the button is hidden, so the loop
  // taps once.
  for (const state of [1, 2]) {
    model().saveTasks([[3, 2, state]]);
    row.data = task as never;
    if (row.getBtn.visible) tap(row.getBtn);
  }
  expect([claim.mock.calls, row.receivedImg.visible]).toEqual([[[[3]]], true]);
  row.destroy();
});

it("names the part of the estate that has been chosen last", () => {
  const banner = Stage.instance.addChild(XianfuTopPanel.create());
  // The scale is put back to 1 before the event, so a 0 afterwards proves that the banner
  // restarted its unfolding. Area 7 gets the same picture as area 2.
  const skins = [0, 1, 2, 7].map((area) => {
    model().panelType = area;
    banner.img.scale(1, 1);
    GlobalData.dispatcher.event("SELECT_XIANFU_AREA");
    return [banner.img.skin.slice(-8, -5), banner.img.scaleX];
  });
  expect(skins).toEqual([["jlt", 0], ["lzy", 0], ["lsg", 0], ["lsg", 0]]); // biome-ignore format: one list
  banner.destroy();
});
