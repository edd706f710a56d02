/*
 * Drives the estate's panels and dialogs through the stage: the tests feed the model, run the
 * timer and tap buttons, then compare texts, visibility and the windows that were asked for. The
 * server clock is a mock that stands still until a test sets it anew, while timer.advance only
 * runs the loops of the views, so a countdown moves on only when both are changed. Requests for a
 * building are stubbed and can be counted.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import * as messages from "./messages";
import { XianfuRightBottomPanel } from "./scene/XianfuRightBottomPanel";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";
import { XianfuPetAtOnceEndAlert } from "./XianfuPetAtOnceEndAlert";
import { XianfuShengjiPanel } from "./XianfuShengjiPanel";
import { XianfuSmeltingAlert } from "./XianfuSmeltingAlert";

const NOW = 1_700_000_000_000;
const PILL = 13740031;
const model = (): XianfuModel => XianfuModel.instance;

/** Furnace 2 with three smelts of a minute each. */
const furnace = (end: number, state: number): messages.Building => [
  2,
  1,
  end,
  state,
  0,
  0,
  0,
  [0, 1, 1].map((made) => [0, made] as const),
  null,
  null,
  3,
  0,
];

/**
 * The caller has to destroy the panel. It hangs on the shared stage, and its listeners and timers
 * would otherwise run on into the next test.
 */
function openPanel(tab: number): XianfuShengjiPanel {
  const panel = Stage.instance.addChild(XianfuShengjiPanel.create());
  panel.setOpenParamInterface([tab]);
  return panel;
}

beforeEach(async () => {
  // Clearing forgets the calls but leaves the stubs in place. Spying on the same method again
  // gives the same mock, so counts start at zero in each test.
  vi.clearAllMocks();
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(NOW);
  vi.spyOn(XianfuCtrl.instance, "getBuildingInfo").mockReturnValue();
  await useTables({
    blend: [
      { id: 27001, numbers: [0, 60_000, 43_200_000, 1, 60_000, 120_000] },
      { id: 27005, numbers: [10] },
    ],
    xianfu: [1, 2, 3].flatMap((level) =>
      [0, 1].map((building) => ({
        level,
        building,
        opens: ["", ""],
        output: [[91930001, 90_000] as const],
        tasks:
          level === 1
            ? [
                [4, 150_000, 116],
                [2, 3, 901602],
                [3, 5, 901600],
              ]
            : [[2, 1, 901602]],
      })),
    ),
    xianfu_build: [{ type: 2, level: 1, products: [[PILL, 1, 91930001, 5, 80, 10, 0, 60_000]] }],
    xianfu_animal: [{ id: 1, exterior: 1, level: 1 }],
    xianfu_travel: [{ id: 7, name: "山" }],
  });
  ModulesUtil.reInstance(XianfuModel);
});

it("shows what the next level asks for, and leads to the first thing that is missing", () => {
  const go = vi.spyOn(WindowManager.instance, "openByActionId").mockReturnValue();
  const rise = vi.spyOn(XianfuCtrl.instance, "upgradeXianFu").mockReturnValue();
  // At level 1 the first task is just met with 150,000 and the third with 9 of 5, but the second
  // stands at 2 of 3. The button therefore leads to 901602, the action of the second.
  model().getXianFuInfoReply([1, 0, 0, 9, 2, 0, [], 150_000, 0]);
  const panel = openPanel(1);
  expect([panel.conditionTxt_0.text, panel.barTxt_0.text]).toEqual(["累计消耗药材达到15万", "150000/150000"]);
  expect([panel.barBox_2.visible, panel.barBox_3.visible, panel.goBtn.label]).toEqual([true, false, "前往"]);
  tap(panel.goBtn);
  expect(go).toHaveBeenCalledWith(901602);
  // Level 2 asks for a single task, 1 of kind 2, and 2 are done, so one bar is left and the button
  // raises the level.
  model().updateInfo([2, 2, []]);
  expect([panel.barBox_0.visible, panel.barBox_1.visible, panel.goBtn.label]).toEqual([true, false, "升级"]);
  tap(panel.goBtn);
  expect(rise).toHaveBeenCalledOnce();
  // Level 3 still lists a task, but there is no row for level 4, and that makes it the highest.
  model().updateInfo([3, 2, []]);
  expect([panel.maxLvBox.visible, panel.maxLvTxt.visible]).toEqual([false, true]);
  panel.destroy();
});

it("counts how long a building has worked until it holds no more", () => {
  model().saveBuildings([[1, 1, 59_000, 1, 20, 5, 25, [], null, null, 0, 0]]);
  const panel = openPanel(2);
  const page = panel.baicaopu_panel;
  // The limit is 90,000 × 120,000 / 60,000 = 180,000, written as 18万.
  expect([page.titleTxt_zs_bc.text, page.chanchu_2.text, page.capTxt.text]).toEqual([
    "百草圃·1级",
    "25",
    "基础产出至多 18万",
  ]);
  // Unlimited, 59 seconds and another 200 would read as four minutes; the text shows that the
  // counting stopped before.
  timer.advance(200_000, 500);
  expect(page.continueTimeTxt.text).toBe("1分钟");
  panel.destroy();
});

it("counts a furnace's smelts, asks once when its time is up, and counts the next run too", () => {
  const ask = vi.mocked(XianfuCtrl.instance.getBuildingInfo);
  model().saveBuildings([furnace(NOW + 61_000, messages.SMELTING)]);
  const panel = openPanel(4);
  const page = panel.zhiyaotai_panel;
  // With 61 seconds left and a minute for each smelt, two of the three are still unfinished, which
  // makes 1/3.
  expect([page.countTxt.text, page.timeTxt.text, page.getBtn.label]).toEqual(["炼制次数: 1/3", "01:01", "立即完成"]);
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(NOW + 61_000);
  timer.advance(5000);
  // Several ticks pass after the end, yet the server is asked once.
  expect(ask).toHaveBeenCalledTimes(1);
  // The new end is 300 seconds away, more than three smelts take, so the count is 0/3 and not
  // negative. The countdown must start again although the last run had already been asked about.
  model().saveBuildings([furnace(NOW + 361_000, messages.SMELTING)]);
  expect([page.countTxt.text, page.timeTxt.text]).toEqual(["炼制次数: 0/3", "05:00"]);
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(NOW + 62_000);
  timer.advance(1100);
  expect(page.timeTxt.text).toBe("04:59");
  panel.destroy();
});

it.each([
  ["idle", messages.IDLE, 178],
  ["done", messages.SMELTED, 371],
])("a furnace that is %s shows its own dialog", (_, state, dialog) => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
  model().buildType = 2;
  model().saveBuildings([furnace(NOW, state)]);
  const alert = Stage.instance.addChild(XianfuSmeltingAlert.create());
  alert.onOpened();
  // The idle furnace gives way only at the first tick, the finished one already on opening. The
  // same tick shows that the finished one doesn't open its dialog twice.
  timer.advance(1100);
  expect(open.mock.calls).toEqual([[dialog]]);
  alert.destroy();
});

// A minute that has begun is paid in full, at 10 each: 61 seconds cost 20, 60 seconds cost 10, and
// a trip that should be over costs 0.
it("prices the rest of a trip by the minute, and never below nothing", () => {
  model().selectPetIndex = 0;
  const prices = [61_000, 60_000, -5000].map((left) => {
    model().saveAnimals([[1, 1, null, messages.AWAY, NOW + left, 7, 1]]);
    const alert = Stage.instance.addChild(XianfuPetAtOnceEndAlert.create());
    alert.onOpened();
    const { text } = alert.numTxt;
    alert.destroy();
    return text;
  });
  expect(prices).toEqual(["20", "10", "0"]);
});

it("the housekeeper leads to what she has spoken of: an intruder, a furnace", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
  const hunt = vi.spyOn(PlayerModel.instance, "hunt").mockReturnValue();
  const done: messages.Building = [4, 1, 0, messages.SMELTED, 0, 0, 0, [], null, null, 0, 0];
  model().saveBuildings([furnace(NOW + 1000, messages.SMELTING), done]);
  model().saveEvent([2, 0, NOW + 1000, 1, 1]);
  const panel = Stage.instance.addChild(XianfuRightBottomPanel.create());
  // The counts add up over both taps. Reminder 1 starts the hunt and opens no dialog; reminder 6
  // opens one and chooses building 4, which is done, not furnace 2, which is still at work.
  const led = [1, 6].map((reminder) => {
    model().eventIds = [reminder];
    tap(panel.girlBtn);
    return [hunt.mock.calls.length, open.mock.calls.length, model().buildType];
  });
  expect(led).toEqual([
    [1, 0, 2],
    [1, 1, 4],
  ]);
  panel.destroy();
});
