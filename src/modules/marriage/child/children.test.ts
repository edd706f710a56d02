/*
 * Runs the child windows on the real stage with config tables loaded, while the network channel,
 * the window manager and the bag counts are replaced. Each test feeds data through tell, taps
 * buttons and compares what was published or opened. The bag is a plain map, so filling it raises
 * no event; a page notices at the next tell or tap.
 */
import { beforeEach, expect, it, vi } from "vitest";
import childRows from "../../../../content/rows/children";
import { tap } from "../../../../test/views";
import { useTables } from "../../../../tools/tables/useTables";
import { Stage } from "../../../engine/stage/Stage";
import { Channel } from "../../../net/Channel";
import { BagModel } from "../../bag/BagModel";
import { BornModel } from "../../born/BornModel";
import { ModulesUtil } from "../../common/ModulesUtil";
import { WindowManager } from "../../core/WindowManager";
import { draw } from "../../draw/messages";
import { registerBag } from "../../player/bag";
import { PETAL } from "../items";
import { MarriageModel } from "../MarriageModel";
import * as messages from "../messages";
import { MarriageChildDrawcardAlert } from "./MarriageChildDrawcardAlert";
import { MarriageChildGotoWarAlert } from "./MarriageChildGotoWarAlert";
import { MarriageChildPanel } from "./MarriageChildPanel";
import { MarriageChildUpstarPanel } from "./MarriageChildUpstarPanel";
import { SlotCondition } from "./SlotCondition";

const [LOTUS, CARP, TIGER] = [44001, 44002, 44003];
const [CARP_TOKEN, TIGER_TOKEN] = [17930102, 17940103];
const [SHORTAGE, TO_WAR, DRAW] = [106, 2484, 2485];
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
const bag = new Map<number, number>();

/** Two places are open; some children are at home. */
function tell(children: readonly messages.Child[], standing: readonly number[] = []): void {
  // Slots 1 and 2 are unlocked, 3 and 4 locked; a place without an entry in standing is empty.
  const slots = [1, 2, 3, 4].map((slot) => [slot, slot < 3 ? 1 : 0, standing[slot - 1] ?? 0] as const);
  // The model reads its battle places at index 2 and its children at index 3, so the positions
  // matter.
  MarriageModel.instance.AllDate = [0, null, slots, children, null, null, [], [], [], [], null, null, null, []];
}

beforeEach(async () => {
  await useTables(childRows);
  // A fresh model keeps children of one test out of the next.
  ModulesUtil.clearInstance(MarriageModel);
  registerBag(() => BagModel.instance);
  bag.clear();
  vi.spyOn(BagModel.instance, "getItemCountById").mockImplementation((id) => bag.get(id) ?? 0);
  // mockClear drops the recorded calls but keeps the empty implementations.
  for (const spy of [publish, open, openDialog]) spy.mockClear();
});

it("shows who can come home first, keeps the child that was chosen, and asks only for what can be paid", () => {
  bag.set(CARP_TOKEN, 1);
  tell([[LOTUS, 1]]);
  const page = Stage.instance.addChild(MarriageChildUpstarPanel.create());
  // The carp isn't at home but its token is in the bag, so it comes before the lotus that is.
  expect([page.txtRideName.text, page.cost.btnLvUp.label]).toEqual(["鲤宝", "激活"]);
  tap(page.cost.btnLvUp);
  expect(publish.mock.calls).toEqual([[messages.raiseChild, [CARP]]]);
  bag.clear();
  // The lotus now has the higher star and sorts first, yet the page must stay with the carp.
  tell([
    [LOTUS, 2],
    [CARP, 1],
  ]);
  expect(page.txtRideName.text).toBe("鲤宝");
  tap(page.cost.btnLvUp);
  // Still one message in all: the second tap ends in the shortage dialog.
  expect([publish.mock.calls.length, openDialog.mock.lastCall?.[0]]).toEqual([1, SHORTAGE]);
  // At star 5 the carp has no further price, so the button disappears.
  tell([[CARP, 5]]);
  expect(page.cost.btnLvUp.visible).toBe(false);
  // The page is on the stage already, so the search runs at once instead of on opening.
  page.setOpenParamInterface(TIGER_TOKEN);
  expect(page.txtRideName.text).toBe("虎头");
  tap(page.goTip);
  expect([openDialog.mock.lastCall, page.goTip.visible]).toEqual([[SHORTAGE, [TIGER_TOKEN, 1]], false]);
  page.destroy();
});

it("leads to a draw while nobody is at home, and then to the choice of who goes to war", () => {
  tell([]);
  const page = Stage.instance.addChild(MarriageChildPanel.create());
  // Nobody is at home yet, so this tap must lead to the draw.
  tap(page.item1);
  tell(
    [
      [LOTUS, 3],
      [TIGER, 1],
    ],
    [TIGER],
  );
  tap(page.item2);
  expect(open.mock.calls).toEqual([[DRAW], [TO_WAR, 2]]);
  // The tiger stands in place 1, place 2 is open and free, place 3 is locked.
  expect([page.item1.nameTxt.text, page.item2.addBtn.visible, page.item3.lockBox.visible]).toEqual([
    "虎头",
    true,
    true,
  ]);
  page.destroy();
  const choice = Stage.instance.addChild(MarriageChildGotoWarAlert.create());
  // For place 1 the tiger standing there is listed first, so the tap sends 0 and takes it out. For
  // place 2 the free lotus comes before the tiger, who is busy in place 1.
  for (const slot of [1, 2]) {
    choice.setOpenParamInterface(slot);
    tap(choice.btnWar);
  }
  expect(publish.mock.calls).toEqual([
    [messages.sendChildToWar, [1, 0]],
    [messages.sendChildToWar, [2, LOTUS]],
  ]);
  choice.destroy();
});

it("tells the rebirth that opens a place until the player has come to it, then the SVIP level", () => {
  const condition = SlotCondition.create();
  // Place 3 needs level 101, told as 101 / 100 = 1 and 101 % 100 = 1. Level 0 is below it; level
  // 101 has reached it, so the SVIP level 2 appears.
  const shown = [0, 101].map((lv) => {
    vi.spyOn(BornModel.instance, "lv", "get").mockReturnValue(lv);
    condition.show(3);
    return condition.svipBox.visible ? condition.svipClip.value : condition.eraTxt.text;
  });
  expect(shown).toEqual(["1转1阶", "2"]);
});

it("draws only what is paid for", () => {
  const page = Stage.instance.addChild(MarriageChildDrawcardAlert.create());
  page.onOpened();
  // One petal less than the price of 10: the tap must open the shortage dialog and publish
  // nothing.
  bag.set(PETAL, 9);
  tap(page.btnDraw1);
  expect([publish.mock.calls, openDialog.mock.lastCall]).toEqual([[], [SHORTAGE, [PETAL, 10]]]);
  // No bag event is needed, since the tap counts the petals anew.
  bag.set(PETAL, 10);
  tap(page.btnDraw1);
  expect(publish.mock.calls).toEqual([[draw, [40_001, 1]]]);
  page.destroy();
});
