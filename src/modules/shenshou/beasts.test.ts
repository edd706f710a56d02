/*
 * Tests the beast rules through BeastCtrl and the equip panel, using small tables written here.
 * Before each test the tables are loaded, the models renewed and the bag emptied; a test then sets
 * the slots with tell and the bag with hold, both of which recompute the red points. Assertions
 * follow the gear check for a beast, the hints, the attribute totals and the panel's strengthen
 * button.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BeastCtrl } from "./BeastCtrl";
import { BeastEquipPanel } from "./BeastEquipPanel";
import { BeastModel } from "./BeastModel";
import type { BeastPart, BeastSlot } from "./messages";

const [ESSENCE, TOKEN, PEARL] = [17830001, 17840001, 17850001];
/**
 * Packs quality, star and part into separate digits of the id: gear(5, 2, 1) gives 80152011. The
 * stars are read back from such ids, so the digits must keep their places.
 */
const gear = (quality: number, star: number, part: number): number =>
  80_100_001 + quality * 10_000 + star * 1000 + part * 10;
/**
 * The needs are out of order on purpose of the check: sorted and with one star taken off, they
 * read 4&0, 4&0, 5&2, 5&2.
 */
const DRAGON_NEEDS = [
  [5, 3],
  [4, 1],
  [5, 3],
  [4, 1],
] as const;
const rise = (riseStage: number) => ({ riseStage, riseCost: [[PEARL, 5] as const] });
const ctrl = BeastCtrl.instance;

/**
 * Ids go to parts 1 to 4 by position; missing ones become 0, which is a bare part, and every level
 * is 0.
 */
const wearing = (...ids: readonly number[]): BeastPart[] => [1, 2, 3, 4].map((part, i) => [part, ids[i] ?? 0, 0]);
const slot = (id: number, parts: readonly BeastPart[], beast = 0, awakened = 0): BeastSlot => [
  id,
  parts,
  beast,
  77,
  awakened,
];

/**
 * Replaces the whole slot list, then recomputes the hints, which would otherwise still describe
 * the old slots.
 */
function tell(...slots: readonly BeastSlot[]): void {
  BeastModel.instance.beastSlotList = slots;
  ctrl.checkRP();
}

/**
 * Starts from a new bag, so a second call replaces what the first one held. Ids above 80,000,000
 * are gear and go to bag 9, the rest to bag 0; the third field numbers the records from 1.
 */
function hold(...items: readonly (readonly [id: number, count: number])[]): void {
  ModulesUtil.reInstance(BagModel);
  const records = items.map(([id, count], i): ItemRecord => [id, count, i + 1, null]);
  const isGear = ([id]: ItemRecord): boolean => id > 80_000_000;
  BagModel.instance.addItemsByBagId(9, records.filter(isGear));
  BagModel.instance.addItemsByBagId(
    0,
    records.filter((record) => !isGear(record)),
  );
  ctrl.checkRP();
}

// The tables must be in place before the controller is set up, and the closing hold() recomputes
// the hints for an empty bag, so nothing carries over from the test before.
beforeEach(async () => {
  registerBag(() => BagModel.instance);
  await useTables({
    item_material: [ESSENCE, TOKEN, PEARL].map((id) => ({ id, stack: 99 })),
    item_beast: [3, 4, 5].flatMap((quality) =>
      [0, 1, 2].flatMap((star) =>
        [1, 2, 3, 4].map((part) => ({ id: gear(quality, star, part), quality, inlayNumber: part, attrs: [[1, 10]] })),
      ),
    ),
    beast_group: [
      {
        beastId: 1,
        name: "白虎",
        quality: 3,
        needQuality: [[3, 1]],
        attr: [[1, 100]],
        attr_rise: [[1, 50]],
        ...rise(1),
      },
      { beastId: 2, name: "青龙", quality: 5, needQuality: DRAGON_NEEDS, attr: [[1, 300]], ...rise(2) },
    ],
    beast_position: [
      { id: 1, attr: [[2, 9]] },
      { id: 2, itemCost: [[TOKEN, 9]] },
      { id: 3, itemCost: [[TOKEN, 2]] },
      { id: 4, itemCost: [[TOKEN, 1]], eraLimit: 3 },
    ],
    beast_refine: [{ type: 1, items: [[ESSENCE, 1]], blessing: 3, attrs: [[1, 5]] }],
    beast_strength: [1, 2, 3, 4].flatMap((part) => [
      { part, level: 0, cost: [[ESSENCE, 4]] },
      { part, level: 1, attr: [[1, 7]] },
    ]),
  });
  ModulesUtil.reInstance(BeastModel);
  ctrl.setup();
  ctrl.redDotInit();
  hold();
});

// Worn pieces are sorted from the weakest and matched with the sorted needs. In the third case
// 4&0, 4&0, 5&1, 5&2 meet 4&0, 4&0, 5&2, 5&2, so one piece fails and "5&2" is reported. In the
// fourth no piece fails, yet two pieces can't answer four needs, so the result is false with an
// empty list.
it.each([
  ["the weakest piece answers the lowest need", [gear(5, 2, 1), gear(4, 0, 2), gear(4, 0, 3), gear(5, 2, 4)], true, []],
  ["a higher quality does without stars", [gear(5, 2, 1), gear(5, 0, 2), gear(5, 0, 3), gear(5, 2, 4)], true, []],
  ["a star too few", [gear(5, 1, 1), gear(4, 0, 2), gear(4, 0, 3), gear(5, 2, 4)], false, ["5&2"]],
  ["two pieces that would do", [gear(4, 0, 1), gear(4, 1, 2)], false, []],
  ["two pieces of which one won't", [gear(3, 2, 1), gear(4, 1, 2)], false, ["4&0"]],
])("a beast comes for what a slot wears: %s", (_, ids, passes, lack) => {
  expect(ctrl.checkBeastBattleLackEquip(2, wearing(...ids))).toEqual([passes, lack]);
});

it("knows what can be done for the slots, and lights for it", () => {
  const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);
  const all = (["", "$1", "$2", "$3", "$4", "$5"] as const).map((child) => `greatBeastEquipRP${child}` as const);
  hold([ESSENCE, 4], [TOKEN, 2], [PEARL, 5], [gear(4, 0, 1), 1]);
  // The goods are held but no slot is known yet, so no light may come on.
  expect(all.filter(isLit)).toEqual([]);
  expect([ctrl.getSlotLowestEquipByPart(1), ctrl.getBeastFirstRedSlotID()]).toEqual([-1, 0]);

  // Beast 1 asks for 3&1 in the table, which means 3&0, so a single piece of 3&2 is enough. The
  // same slot can be strengthened for 4 essence and can change its piece for the better 4&0 in the
  // bag.
  tell(slot(1, wearing(gear(3, 2, 1))));
  expect(all.filter(isLit)).toEqual(all);
  expect([ctrl.beastEquipUpgradeRedData, ctrl.beastEquipWearRedData]).toEqual([{ 1: 1 }, { 1: [1] }]);
  expect([ctrl.beastBattleRedData, ctrl.beastJuexingRedData]).toEqual([{ 1: 1 }, { 1: 1 }]);
  // The slot before it is dearer than what is held, the one behind it can't be bought at all.
  expect([ctrl.beastUnlockRedData, ctrl.getLockBeastSlotID()]).toEqual([{ 3: true }, 3]);

  // With an empty bag and the beast already in place and awake, every light goes out. Slot 2 is
  // then named as the next locked one, since no slot can be paid for.
  hold();
  tell(slot(1, wearing(gear(3, 2, 1)), 1, 1));
  expect([all.filter(isLit), ctrl.getLockBeastSlotID()]).toEqual([[], 2]);
});

// Without a beast the slot gives its own [2, 9]. With one it gives 100 from the beast, 10 from the
// gear and 7 from strengthening, 117 in all; awakening adds 50 and makes 167.
it("gear and strengthening count once a beast stands in the slot, and more when it is awake", () => {
  const parts: BeastPart[] = [[1, gear(3, 0, 1), 1], ...wearing().slice(1)];
  const totals = ([0, 1] as const).map((beast) => {
    tell(slot(1, parts, beast));
    return ctrl.getBeastSlotTotalAttr(1);
  });
  tell(slot(1, parts, 1, 1));
  expect([...totals, ctrl.getBeastSlotTotalAttr(1)]).toEqual([[[2, 9]], [[1, 117]], [[1, 167]]]);
});

it("strengthens what can be paid, shows what is missing, and tells what the next beast lacks", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
  const say = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  // The real method doesn't run, so the test sees whether the panel decides to call it.
  const send = vi.spyOn(ctrl, "strengthen").mockReturnValue();
  // Slot 1 is bare, while beast 1 stands in slot 2, which makes the dragon its next beast.
  tell(slot(1, wearing()), slot(2, wearing(gear(3, 0, 1), gear(3, 0, 2), gear(4, 0, 3), gear(4, 2, 4)), 1));
  hold([gear(5, 0, 1), 1], [ESSENCE, 1]);
  const panel = BeastEquipPanel.create();
  Stage.instance.addChild(panel);
  // It begins with the first slot that has something to do.
  tap(panel.autoUpgradeBtn);
  expect(say).toHaveBeenCalledWith("穿戴神兽装备后可强化", true);

  hold([ESSENCE, 1]);
  tell(slot(1, wearing()), slot(2, wearing(gear(3, 0, 1), gear(3, 0, 2), gear(4, 0, 3), gear(4, 2, 4)), 1));
  panel.onOpened();
  GlobalData.dispatcher.event("DIVINE_BEAST_INFO_REQLY");
  (panel.listBox.getChildAt(0) as unknown as { selectedIndex: number }).selectedIndex = 1;
  // The four worn pieces, 3&0, 3&0, 4&0, 4&2, all fall short of 4&0, 4&0, 5&2, 5&2 in turn, so the
  // tip counts two of each kind.
  expect(panel.tipHtml.plainText).toBe("再穿戴2件橙色及2件红2星可上阵");
  tap(panel.autoUpgradeBtn);
  // Strengthening from level 0 costs 4 essence and 1 is held, so the dialog is told that 3 are
  // missing.
  expect(open).toHaveBeenCalledWith(106, [ESSENCE, 3, false]);
  expect(send).not.toHaveBeenCalled();
  hold([ESSENCE, 4]);
  tap(panel.autoUpgradeBtn);
  expect(send).toHaveBeenCalledWith(2);
  panel.destroy();
  for (const spy of [open, say, send]) spy.mockRestore();
});
