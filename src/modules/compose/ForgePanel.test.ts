/*
 * Drives a real ForgePanel with small tables and a filled bag, and checks what it shows and what
 * it hands to ComposeCtrl.compose. The first two tests tap through the equipment and tool pages;
 * the last asks ComposeModel directly which pieces fit a material. The setup before each test
 * renews the models, so no test depends on another.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { Sprite } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { BornModel } from "../born/BornModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ComposeCtrl } from "./ComposeCtrl";
import { ComposeModel } from "./ComposeModel";
import { ForgePanel } from "./ForgePanel";

const [SWORD, BETTER, BEST, TOOL, NEXT_TOOL, SPARE, SHARD] = [
  50111011, 50121011, 50131011, 50752092, 50852092, 50451091, 11030101,
];
/**
 * Pieces differ only in uid, which lets a test tell which ones were taken.
 */
const piece = (uid: number): ItemRecord => [SWORD, 1, uid, null];
/**
 * The real compose is replaced, so a tap on the forge button ends in a recorded call.
 */
const send = vi.spyOn(ComposeCtrl.instance, "compose").mockReturnValue();
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
let panel: ForgePanel;

beforeEach(async () => {
  registerBag(() => BagModel.instance);
  const gear = { topClass: ["11", "一阶"], extras: [[SHARD, 4]] } as const;
  // Recipe 1 asks for no rebirth, while 2 and 3 ask for 101 and 102 and so start out locked.
  await useTables({
    action_open: [{ id: 252 }],
    item_equip: [SWORD, BETTER, BEST, TOOL, NEXT_TOOL, SPARE].map((id) => ({ id })),
    item_material: [{ id: SHARD }],
    compose: [
      { id: 1, itemId: BETTER, ...gear, subClass: ["2", "好"], materials: [[50111990, 3]] },
      { id: 2, itemId: BEST, ...gear, subClass: ["3", "更好"], materials: [[50121990, 3]], rebirth: 101 },
      { id: 3, itemId: BEST, ...gear, subClass: ["4", "最好"], materials: [[50131990, 3]], rebirth: 102 },
      {
        id: 4,
        itemId: NEXT_TOOL,
        topClass: ["5", "灵器"],
        subClass: ["1", "摸金符"],
        materials: [[TOOL, 1]],
        extras: [[SPARE, 1]],
      },
    ],
  });
  // Fresh models come after the tables and before the bag is filled, or the items would go into
  // instances that are thrown away.
  for (const Model of [PlayerModel, BagModel, BornModel, ComposeModel])
    ModulesUtil.reInstance(Model as new () => object);
  BagModel.instance.addItemsByBagId(0, [[SHARD, 9, 9, null]]);
  BagModel.instance.addItemsByBagId(1, [1, 2, 3, 4].map(piece));
  // The red data has to be there before the panel opens, since the panel picks its first class by
  // it.
  ComposeCtrl.instance.setDotDic();
  for (const spy of [send, openDialog]) spy.mockClear();
  panel?.destroy();
  panel = ForgePanel.create();
  Stage.instance.addChild(panel);
  timer.advance(0);
});

it("opens with what can be forged, and forges from what was put in", () => {
  // Four swords are held and recipe 1 needs three, hence 4/3.
  expect([panel.tree.topClass, panel.tree.subClass, panel.tipsNumTxt.text]).toEqual([11, 2, "4/3"]);
  // Of what is locked only the next aim is shown.
  expect(panel.tree.array.length).toBe(3);
  expect(RedPointCtrl.instance.getRPProperty("forgeEquipRP")).toBe(true);
  // The panel adds each glow to its button in initialize, so the glow is the button's last child.
  const glows = () =>
    [panel.autoAddBtn, panel.useBtn].map((btn) => (btn.getChildAt(btn.numChildren - 1) as Sprite).visible);
  expect(glows()).toEqual([true, false]);
  tap(panel.autoAddBtn);
  // Three placed pieces fill the recipe, so the light moves from the filling button to the forging
  // one.
  expect(glows()).toEqual([false, true]);
  tap(panel.useBtn);
  expect(send).toHaveBeenCalledWith(1, [piece(1), piece(2), piece(3)]);
  // The expected 1/3 below rests on this call replacing the contents of bag 1: only sword 4 is
  // left.
  BagModel.instance.addItemsByBagId(1, [piece(4)]);
  ComposeCtrl.instance.setDotDic();
  expect([panel.tipsNumTxt.text, RedPointCtrl.instance.getRPProperty("forgeEquipRP")]).toEqual(["1/3", false]);
});

it("keeps spirit tools from whoever wears none", () => {
  tap(panel.pageBtn2);
  expect([openDialog.mock.lastCall?.[0], panel.pageBtn1.selected, panel.pageinfoBox_ZB.visible]).toEqual([
    41800,
    true,
    true,
  ]);
  // Part 9 belongs to sub class 1 of the tools, and TOOL is the main material of recipe 4, so the
  // page now opens.
  PlayerModel.instance.setEquips([[9, [TOOL, 1, 8, null]]]);
  tap(panel.pageBtn2);
  expect([panel.targetItem.itemData?.[0], panel.useBtn.visible]).toEqual([NEXT_TOOL, true]);
  // The last of its chain has nothing above it.
  PlayerModel.instance.setEquips([[9, [NEXT_TOOL, 1, 8, null]]]);
  ComposeCtrl.instance.setDotDic();
  expect([panel.targetItem.itemData?.[0], panel.useBtn.visible, panel.decTex.visible]).toEqual([
    NEXT_TOOL,
    false,
    true,
  ]);
});

it("finds pieces for a material by the parts that it stands for, and none that lies in a pit", () => {
  const [HELMET, RING] = [50111021, 50111081];
  // The uids follow the order here: ring 1, helmet 2, swords 3 and 4.
  const all: ItemRecord[] = [RING, HELMET, SWORD, SWORD].map((id, i) => [id, 1, i + 1, null]);
  BagModel.instance.addItemsByBagId(1, all);
  const model = ComposeModel.instance;
  const idsFor = (materialId: number): number[] => model.getEquip([materialId, 1], 1).map(([id]) => id);
  expect(idsFor(50111990)).toEqual([SWORD, SWORD, HELMET]);
  expect([idsFor(50111660).length, idsFor(50111770), idsFor(50111550)]).toEqual([4, [RING], []]);
  // Sword 3 now lies in a pit, which leaves sword 4 and helmet 2 for the same material.
  model.currEquipId = [all[2] ?? null];
  const row = { materials: [[50111990, 5]] } as unknown as Parameters<typeof model.getEquip>[0];
  expect(model.getEquip(row).map(([, , uid]) => uid)).toEqual([4, 2]);
});
