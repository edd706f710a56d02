/*
 * Checks both classes of round main-screen buttons against small tables and mocked facts:
 * countdown texts, bubbles, the flower message and where a tap leads. Only Date is faked, while
 * the engine's timer is advanced by hand, so a test that needs both clocks has to move both.
 */
import "../../../test/views";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import flower from "../cizhouFlower/feature";
import { registerFeatures } from "../core/registerFeatures";
import { WindowManager } from "../core/WindowManager";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { getyuwanFacts } from "../getyuwan/facts";
import getyuwan from "../getyuwan/feature";
import { vaultlogsFacts } from "../vaultlogs/facts";
import vaultlogs from "../vaultlogs/feature";
import { ActivityFuncItem } from "./ActivityFuncItem";
import { ActivityIconItem } from "./ActivityIconItem";

const [ONLINE_GIFT, TOMB_PASS, FLOWERS, QUIZ] = [409, 42200, 88000, 472];
const DAY = 86_400_000;
const ROSE = 10120001;

registerFeatures([getyuwan, vaultlogs, flower]);

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  await useTables({
    action_open: [ONLINE_GIFT, TOMB_PASS, FLOWERS, QUIZ].map((id) => ({ id, uiName: `${id}.png` })),
    item_material: [{ id: ROSE, name: "玫瑰" }],
    activity_all: [{ id: QUIZ, action: 1, funcId: 473 }],
  });
  // The stage is shared by the tests, so icons of the one before are taken off.
  Stage.instance.removeChildren();
});

afterEach(() => vi.useRealTimers());

function iconOf(funcId: number): ActivityIconItem {
  const icon = ActivityIconItem.create();
  icon.funcId = funcId;
  return Stage.instance.addChild(icon);
}

// Exactly one day still reads as hours, since days begin only above DAY. The third row loses its 4
// minutes because only days and hours are written.
it.each([
  [DAY, 0, "24:00:00"],
  [DAY + 1, 0, "1天"],
  [2 * DAY + 3 * 3_600_000 + 240_000, 2, "2天3时 后结束"],
  [61_000, 1, "00:01:01 即将开始"],
] as const)("writes %i ms of kind %i as %s", (ms, kind, text) => {
  const icon = iconOf(FLOWERS);
  icon.countDown(ms, kind);
  expect(icon.txtTime.text).toBe(text);
});

it("counts the online gift's own time down, until it is there, also while the page sleeps", () => {
  const gift = { time: 2000, awardStat: 0 };
  vi.spyOn(getyuwanFacts, "gift").mockReturnValue(gift);
  const icon = iconOf(ONLINE_GIFT);
  expect([icon.txtTime.text, gift.time]).toEqual(["00:00:02", 2000]);
  // The clock jumps 2500 ms while the timer advances by a single second, as after a sleep. The
  // 2000 ms are overrun, so the text empties and the gift's time becomes 0.
  vi.setSystemTime(Date.now() + 2500);
  timer.advance(1000);
  expect([icon.txtTime.text, gift.time]).toEqual(["", 0]);
});

it("makes the pass's bubble as wide as its words", () => {
  const pass = vi.spyOn(vaultlogsFacts, "pass");
  const widthOf = (text: string): number => {
    pass.mockReturnValue({ text, isReward: true, isSeen: true });
    return iconOf(TOMB_PASS).tipImg.width;
  };
  // The first text has three characters and keeps the least width of 200; the second has eight and
  // gets 200 + (8 - 4) * 20 = 280.
  expect([widthOf("可领取"), widthOf("有新的奖励可领取")]).toEqual([200, 280]);
  pass.mockReturnValue({ text: "新开启", isReward: false, isSeen: true });
  expect(iconOf(TOMB_PASS).tipImg.visible).toBe(false);
});

it("tells of flowers for three seconds after the last of them", () => {
  ActivityOpenModel.instance.updateActivityOpen([[[88010, 0, 0, 1, 0, [ROSE]]]]);
  const icon = iconOf(FLOWERS);
  const seen: boolean[] = [];
  // The second event comes at 2 s and restarts the three seconds. So the message is still up at 4
  // s and gone at 5.5 s, having closed at 5 s.
  for (const ms of [2000, 2000, 1500]) {
    if (seen.length < 2) GlobalData.dispatcher.event("ActivityCizhouFlowerSend");
    timer.advance(ms);
    seen.push(icon.flowImg.visible);
  }
  expect(seen).toEqual([true, true, false]);
});

it("leads into an activity that has hours of its own, and says how far it has come", () => {
  const item = Stage.instance.addChild(ActivityFuncItem.create());
  item.funcId = QUIZ;
  const shown = (state: number): unknown[] => {
    item.setState([0, 0, state, GlobalData.serverTime + 60_500]);
    return [item.txtTime.text, item.dotImg.visible];
  };
  // State 3 has no ending and must clear the text that state 2 left. The 60,500 ms are written as
  // a whole minute.
  expect([2, 3, 4].map(shown)).toEqual([
    ["00:01:00 后结束", true],
    ["", false],
    ["00:01:00 后开始", false],
  ]);
  const open = vi.spyOn(WindowManager.instance, "openByActionId").mockReturnValue();
  tap(item);
  // Function 472 is tapped, but its activity_all row names 473, and that is what has to open.
  expect(open).toHaveBeenCalledWith(473);
});
