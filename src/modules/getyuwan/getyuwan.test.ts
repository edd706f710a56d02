/*
 * Plays the server's messages to the controller and checks the time left, the red point and the
 * panel's reaction. The blend table asks for 600 seconds, and every test starts from none spent
 * and an unclaimed gift.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { getyuwanFacts } from "./facts";
import { GetYuwanPanel } from "./GetYuwanPanel";
import { GetyuwanCtrl } from "./GetyuwanCtrl";
import { claimOnlineGift, onlineGiftClaimed, onlineGiftState } from "./messages";

const NEEDED = 600;
const line = new GameLine();

beforeAll(async () => {
  await useTables({
    blend: [
      { id: 81001, numbers: [NEEDED] },
      { id: 81002, numbers: [15140005, 1] },
    ],
  });
  line.logIn();
  GetyuwanCtrl.instance.setup();
});
afterAll(() => useTables({}));
beforeEach(() => line.say(onlineGiftState, [0, 0]));

// 599 seconds leave 1000 milliseconds, and 600 leave none and light the red point. The third gift
// is claimed, so nothing is left and nothing lights, though only 5 seconds were spent.
it.each([
  [[NEEDED - 1, 0], 1000, false],
  [[NEEDED, 0], 0, true],
  [[5, 1], 0, false],
] as const)("makes of %j what is left of the time, and whether the gift waits", (state, left, isLit) => {
  line.say(onlineGiftState, state);
  expect([getyuwanFacts.gift()?.time, RedPointCtrl.instance.getRPProperty("yuwanRp")]).toEqual([left, isLit]);
});

it("counts down again when more time is asked for, sends an early claim, and closes whatever the answer", () => {
  const close = vi.spyOn(WindowManager.instance, "close").mockReturnValue(true);
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
  const panel = Stage.instance.addChild(GetYuwanPanel.create());
  panel.onOpened();
  const texts = [NEEDED, NEEDED - 65].map((seconds) => {
    line.say(onlineGiftState, [seconds, 0]);
    // Long enough for the panel's one-second timer to run once and write the text.
    timer.advance(1100);
    return [panel.timeNum.text, panel.btn_get.gray];
  });
  // 535 seconds spent leave 65, shown as 01:05 with a gray button, which still sends the claim
  // when tapped.
  expect(texts).toEqual([
    ["", false],
    ["01:05", true],
  ]);
  tap(panel.btn_get);
  expect(line.askedFor(claimOnlineGift)).toEqual([null]);
  line.say(onlineGiftClaimed, [10001]);
  // Code 10001 brings one notice, and the panel closes all the same.
  expect([notice.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
  panel.destroy();
});
