/*
 * Plays the wheel against a scripted server line and a clock moved by hand, tapping the real
 * panel's buttons. Both tests share one panel and one login, and the second leaves the panel
 * destroyed, so their order matters.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { PayRewardCtrl } from "./PayRewardCtrl";
import { SyhCaishensongliPanel } from "./SyhCaishensongliPanel";

const INGOT = 90240001;
const GAINS = 212;
const line = new GameLine();
/**
 * No window really opens; the calls are kept, and the second test reads them.
 */
const open = vi.spyOn(WindowManager.instance, "open").mockReturnValue();
const say = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
let panel: SyhCaishensongliPanel;

beforeAll(async () => {
  await useTables({
    item_material: [{ id: INGOT }],
    pay_reward: [{ grade: 1, need: 5 }],
    pay_reward_weight: Array.from({ length: 8 }, (_, i) => ({ grade: i + 1, item: [INGOT, i + 1], weight: i + 1 })),
  });
  line.logIn();
  PayRewardCtrl.instance.setup();
  panel = Stage.instance.addChild(SyhCaishensongliPanel.create());
});
afterAll(() => useTables({}));

const asked = (): unknown => line.askedFor(messages.drawWheel);

it("gives a free draw to one who has none left, and ten only to who has ten", () => {
  // No draws left, the free one still there, 2 wealth points, and milestone 1 in state 0.
  line.say(messages.wheelState, [0, true, 2, [[1, 0]]]);
  tap(panel.tenBtn);
  tap(panel.oneBtn);
  // The refused ten has started the cool-down, so the single draw after it is refused as well and
  // nothing is sent.
  expect([say.mock.calls.map(([text]) => text), asked()]).toEqual([["抽奖次数不足", "操作过于频繁"], []]);
  // Exactly the cool-down: the lock holds only while the time is below its end.
  timer.advance(1000);
  tap(panel.oneBtn);
  expect([asked(), panel.barTxt.text]).toEqual([[[0]], "2/5"]);
});

it("tells what was won when the wheel stands still, at once for ten, and also when it is closed before", () => {
  const told = (): unknown =>
    open.mock.calls.flatMap(([id, param]) => (id === GAINS ? [(param as unknown[] | undefined)?.[0]] : []));
  line.say(messages.drawn, [0, [[INGOT, 3, 2]]]);
  expect(told()).toEqual([]);
  timer.advance(12_000);
  // Slot 2 counts from 0, so the third light is on.
  expect([told(), panel.gaoguang3.visible]).toEqual([[[[INGOT, 3, 0, null]]], true]);
  line.say(messages.drawn, [0, Array.from({ length: 10 }, () => [INGOT, 1, 0] as const)]);
  expect(told()).toHaveLength(2);
  line.say(messages.drawn, [0, [[INGOT, 4, 3]]]);
  // Taking the panel away ends the spin, so the win is told without moving the clock.
  panel.removeSelf();
  expect(told()).toHaveLength(3);
  panel.destroy();
  // Left before the answer has come.
  line.say(messages.drawn, [0, [[INGOT, 4, 3]]]);
  expect(told()).toHaveLength(4);
});
