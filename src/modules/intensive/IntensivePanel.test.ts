/*
 * Runs the strengthening panel against two small tables of parts and freshly made models, with the
 * dialog and the upgrade request replaced by spies. `tell` hands levels to the model in the shape
 * of a server reply, and the panel is then read through its fields or tapped. The cases cover the
 * first choice of a part, the offer of what is missing, and when buttons and dots are shown.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import type { BaseTuple } from "../login/messages";
import { registerBag } from "../player/bag";
import type { WornPart } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { IntensiveCtrl } from "./IntensiveCtrl";
import { IntensiveModel } from "./IntensiveModel";
import { IntensivePanel } from "./IntensivePanel";

const [STONE, COPPER] = [10120001, 90330001];
const HIGHEST = 2;
let panel: IntensivePanel;

// The models are renewed before the panel is built, so no levels, stones or copper leak from one
// test into the next. `panel` is still undefined in the first run, hence the optional call.
beforeEach(async () => {
  registerBag(() => BagModel.instance);
  await useTables({
    item_equip: [1, 2].map((part) => ({ id: 50111001 + part * 10 })),
    item_material: [{ id: STONE }],
    intensive: [1, 2].flatMap((part) =>
      [0, 1, 2].map((level) => ({ part, level, stones: level < HIGHEST ? [[STONE, 4]] : [], copper: 500 })),
    ),
    intensive_master: [{ level: 0, sum: 5 }],
  });
  ModulesUtil.reInstance(PlayerModel);
  ModulesUtil.reInstance(BagModel);
  ModulesUtil.reInstance(IntensiveModel);
  const base = Array(20).fill(0);
  PlayerModel.instance.playerBaseAttr = base as unknown as BaseTuple;
  PlayerModel.instance.setEquips([1, 2].map((part): WornPart => [part, [50111001 + part * 10, 1, part, null]]));
  panel?.destroy();
  panel = IntensivePanel.create();
  Stage.instance.addChild(panel);
});

const tell = (first: number, second: number, canRise2 = false): void =>
  IntensiveModel.instance.updateValue([
    [
      [1, first],
      [2, second],
    ],
    0,
    false,
    0,
    canRise2,
    77,
  ]);

// Part 2 stands at level 0 and part 1 at level 1, so both the first choice and the button for all
// fall on part 2. One stone of four is held, so 3 are offered; for all, copper is checked first
// and offered with a count of 1, not 500.
it("offers what is missing for the chosen part, or first the copper for all", () => {
  const [open, send] = [
    vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue(),
    vi.spyOn(IntensiveCtrl.instance, "upGrade").mockReturnValue(),
  ];
  BagModel.instance.addItemsByBagId(0, [[STONE, 1, 9, null]]);
  tell(1, 0);
  // The least strengthened part comes first.
  expect([panel.parts.selected, panel.stoneTxt.text]).toEqual([2, "1/4"]);
  tap(panel.instenBtn);
  tap(panel.oneInstenBtn);
  expect(open.mock.calls).toEqual([
    [106, [STONE, 3]],
    [106, [COPPER, 1]],
  ]);
  // A purse of exactly 500 copper passes, because only a smaller amount counts as short.
  PlayerModel.instance.UpdateMoney([0, 0, 500, 0]);
  BagModel.instance.addItemsByBagId(0, [[STONE, 4, 9, null]]);
  tap(panel.instenBtn);
  expect(send).toHaveBeenCalledWith(2);
  for (const spy of [open, send]) spy.mockRestore();
});

// The rows of level 2 have no stones, which is how the highest level is told. No part can be paid
// there, so the dot comes from `canRise2` alone.
it("has no buttons for a part at its highest level, and a dot for a master who can rise", () => {
  tell(HIGHEST, HIGHEST, true);
  expect([panel.manjiText.visible, panel.instenBtn.visible, panel.redImg2.visible]).toEqual([true, false, false]);
  expect(RedPointCtrl.instance.getRPProperty("intensiveRP")).toBe(true);
  // With nothing worn the dot goes out, though the model still holds a master who can rise.
  PlayerModel.instance.setEquips([]);
  IntensiveModel.instance.setDotDis();
  expect([RedPointCtrl.instance.getRPProperty("intensiveRP"), panel.noEquipBox.visible]).toEqual([false, false]);
});
