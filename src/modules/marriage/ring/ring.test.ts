/*
 * Exercises the ring's rank page and skin page through the real model, with the network, the
 * dialogs and the bag's counts replaced by spies. Each case first tells the model a state of the
 * ring, then opens a page, taps it and compares what it shows with what was published. The model
 * and the recorded calls are shared by the module, so they are reset before each case.
 */
import { beforeEach, expect, it, vi } from "vitest";
import ringRows from "../../../../content/rows/rings";
import { tap } from "../../../../test/views";
import { useTables } from "../../../../tools/tables/useTables";
import { GlobalData } from "../../../base/GlobalData";
import { Stage } from "../../../engine/stage/Stage";
import { timer } from "../../../engine/time/Timer";
import { Channel } from "../../../net/Channel";
import { BagModel } from "../../bag/BagModel";
import { ModulesUtil } from "../../common/ModulesUtil";
import { WindowManager } from "../../core/WindowManager";
import { registerBag } from "../../player/bag";
import { enterGrowth } from "../../ride/growth";
import { DEW } from "../items";
import { MarriageModel } from "../MarriageModel";
import * as messages from "../messages";
import { MarriageRingRankPanel } from "./MarriageRingRankPanel";
import { MarriageRingSkinPanel } from "./MarriageRingSkinPanel";
import { ringCtrl } from "./ringCtrl";

const [VINE, MOON] = [44201, 44202];
/**
 * Ids of bag items, used as keys of the bag map below; the looks above are numbered apart from
 * them.
 */
const [MOON_TOKEN, STONE] = [18130002, 11340001];
const GRADE_UP = 518;
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
/**
 * Counts by item id. An id that was never set counts as 0 through the spy on the bag.
 */
const bag = new Map<number, number>();

const model = (): MarriageModel => MarriageModel.instance;

/**
 * Replaces the whole state at once, as a tuple read by place: the ring stands at index 4 and its
 * looks at index 5. Within the ring the blessing comes before the star, the reverse of the
 * parameters here.
 */
function tell(star: number, blessing: number, looks: readonly messages.RingSkin[] = [], shown = 0): void {
  const ring = [null, blessing, star, [], 100] as const;
  model().AllDate = [0, null, [], [], ring, [shown, looks], [], [], [], [], null, null, null, []];
}

beforeEach(async () => {
  await useTables(ringRows);
  ModulesUtil.clearInstance(MarriageModel);
  registerBag(() => BagModel.instance);
  bag.clear();
  vi.spyOn(BagModel.instance, "getItemCountById").mockImplementation((id) => bag.get(id) ?? 0);
  enterGrowth(ringCtrl);
  for (const spy of [publish, openDialog]) spy.mockClear();
});

// With 180 of 190 filled, a single use of 10 both pays for one blessing and completes the star, so
// both dots light together.
it("lights one blessing and the whole star each for itself, and celebrates a new stage only when it is reached", () => {
  const page = Stage.instance.addChild(MarriageRingRankPanel.create());
  const { conUpGrade } = page;
  const dots = (dew: number): boolean[] => {
    bag.set(DEW, dew);
    tell(9, 180);
    return [conUpGrade.redDotUp.visible, conUpGrade.redDotOneKey.visible];
  };
  // The star takes 190; each use brings 10.
  expect([dots(0), dots(1)]).toEqual([
    [false, false],
    [true, true],
  ]);
  tap(conUpGrade.btnUp);
  tap(conUpGrade.onekeyBtn);
  expect(publish.mock.calls).toEqual([
    [messages.blessRing, [0]],
    [messages.blessRing, [1]],
  ]);
  // Telling star 9 twice opened nothing; the step from 9 to 10 is what opens the dialog.
  expect(openDialog).not.toHaveBeenCalled();
  tell(10, 0);
  expect([openDialog.mock.lastCall?.[0], page.txtRideName.text]).toEqual([GRADE_UP, "碧玉指环"]);
  tell(59, 0);
  expect([conUpGrade.visible, page.goFull.visible]).toEqual([false, true]);
  page.destroy();
});

// The second event, sent while the bar still moves, must not make it jump ahead: the old text
// stays until the timer has run 1000 ms.
it("fills the bar before it shows the next star, however often that is told", () => {
  tell(3, 10);
  const page = Stage.instance.addChild(MarriageRingRankPanel.create());
  const shown = (): string => page.blessing.progressTxt.text;
  const before = shown();
  tell(4, 5);
  GlobalData.dispatcher.event("MARRIAGE_RING_UPDATA");
  expect(shown()).toBe(before);
  timer.advance(1000);
  expect(shown()).toMatch(/^5\//);
  page.destroy();
});

it("offers what can be woken first, and refines no further than the level of the look allows", () => {
  bag.set(MOON_TOKEN, 1).set(STONE, 500);
  tell(0, 0, [[VINE, 1, 50, [[1, 1, 20]]]], VINE);
  const page = Stage.instance.addChild(MarriageRingSkinPanel.create());
  expect([page.txtRideName.text, page.changeImg.visible, page.btnShare.visible]).toEqual(["银月清辉", false, false]);
  tap(page.cost.btnLvUp);
  expect([publish.mock.lastCall, model()._huanhuaActId]).toEqual([[messages.raiseRingSkin, [MOON]], MOON]);
  // The stones stay at 500, so between the first two results just the level of the look differs:
  // one refine done is the limit at level 1, but not at level 2.
  const canRefine = (level: number, refined: number): boolean => {
    tell(0, 0, [[VINE, level, 50, [[1, refined, [0, 20, 60, 120][refined] ?? 0]]]], VINE);
    return ringCtrl.model.checkRefineRp(VINE);
  };
  expect([canRefine(1, 1), canRefine(2, 1), canRefine(5, 3)]).toEqual([false, true, false]);
  page.destroy();
});
