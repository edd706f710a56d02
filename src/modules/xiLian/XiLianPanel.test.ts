/*
 * Tests the refining panel with the real models and small tables, tapping its buttons as a player
 * would. Dialogs, notices and requests are replaced by spies where a test checks them, so nothing
 * waits for a server. State is set by giving the model an info, which redraws the panel through
 * its update event.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import type { AlertParam } from "../common/alerts";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerBag } from "../player/bag";
import type { WornPart } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import type { XiLianSlot } from "./messages";
import { XiLianCtrl } from "./XiLianCtrl";
import { XiLianModel } from "./XiLianModel";
import { XiLianPanel } from "./XiLianPanel";

const STONE = 10240001;
const ORANGE = 5;
let panel: XiLianPanel;

beforeEach(async () => {
  // Looks the bag up when called, so it doesn't hold on to the instance that reInstance replaces
  // below.
  registerBag(() => BagModel.instance);
  await useTables({
    item_equip: [1, 2].map((part) => ({ id: 50111001 + part * 10 })),
    item_material: [10240001, 10250001, 10260001].map((id) => ({ id })),
    attr_item: [{ id: 1, name: "攻击" }],
    blend: [
      { id: 38005, numbers: [1, 2, 3] },
      { id: 38007, numbers: [0, 305] },
      { id: 38008, numbers: [0, 50] },
    ],
  });
  ModulesUtil.reInstance(PlayerModel);
  ModulesUtil.reInstance(BagModel);
  ModulesUtil.reInstance(XiLianModel);
  // One short of the 305 in the blend table, so part 2 starts shut.
  PlayerModel.instance.bornLev = 304;
  // The ids match the item_equip rows above: part 1 wears 50111011 and part 2 wears 50111021.
  PlayerModel.instance.setEquips([1, 2].map((part): WornPart => [part, [50111001 + part * 10, 1, part, null]]));
  panel?.destroy();
  panel = XiLianPanel.create();
  Stage.instance.addChild(panel);
});

/**
 * Tells the model about part 1 alone, with no free rolls. The slots given are padded with null,
 * which means closed, and cut to five.
 */
const tell = (...slots: XiLianSlot[]): void => {
  XiLianModel.instance.xiLianInfo = [0, 0, false, [[1, [...slots, null, null, null, null, null].slice(0, 5)]], 0];
};

it("asks before a good attribute is lost, and rolls nothing when all are locked", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
  const roll = vi.spyOn(XiLianCtrl.instance, "equipXilian").mockReturnValue();
  const openSlot = vi.spyOn(XiLianCtrl.instance, "openXilian").mockReturnValue();
  // Presses the confirming button of the last dialog: its handlers are the third entry of the
  // alert's parameters.
  const okOf = (): void => (open.mock.lastCall as [number, AlertParam])[1][2][0]?.();

  tell();
  tap(panel.xiLianBtn);
  okOf();
  expect(openSlot).toHaveBeenCalledWith(1, 0);

  // One open, unlocked slot and no stones: the roll needs 1, so the dialog for lacking items asks
  // for 1.
  tell([1, 12, ORANGE, false]);
  tap(panel.xiLianBtn);
  expect(open).toHaveBeenLastCalledWith(106, [STONE, 1]);
  BagModel.instance.addItemsByBagId(0, [[STONE, 3, 9, null]]);
  tap(panel.xiLianBtn);
  // With stones in the bag the roll still waits for the answer about the unlocked orange
  // attribute.
  expect(roll).not.toHaveBeenCalled();
  okOf();
  expect(roll.mock.calls).toEqual([[1, false, 0]]);

  // The single open slot is now locked, so the count of rolls stays at 1.
  tell([1, 12, ORANGE, true]);
  tap(panel.xiLianBtn);
  expect(roll).toHaveBeenCalledTimes(1);
  for (const spy of [open, roll, openSlot]) spy.mockRestore();
});

it("keeps a part shut until the player has been reborn far enough", () => {
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  expect(panel.parts.parts).toEqual([1]);
  panel.parts.refused?.(2);
  expect(notice).toHaveBeenCalledWith("转生达到三转五重开启", true);
  // Reaching 305 opens part 2 with no new equipment.
  PlayerModel.instance.bornLev = 305;
  expect(panel.parts.parts).toEqual([1, 2]);
  notice.mockRestore();
});

it("keeps the chosen material for the next roll, but not for another part", () => {
  const worn = [1, 2].map((part): WornPart => [part, [50111001 + part * 10, 1, part, null]]);
  PlayerModel.instance.bornLev = 305;
  tell([1, 12, ORANGE, true]);
  panel.parts.select(1);
  tap(panel.addMatBtn);
  tap(panel.matSelectItem1);
  expect(panel.matItem2.visible).toBe(true);
  // The same pieces are put on again: the event and the repeated selection of part 1 must not
  // clear the material.
  PlayerModel.instance.setEquips(worn);
  GlobalData.dispatcher.event("PLAYER_WEAR_EQUIPS");
  panel.parts.select(1);
  expect(panel.matItem2.visible).toBe(true);
  panel.parts.select(2);
  expect(panel.matItem2.visible).toBe(false);
});
