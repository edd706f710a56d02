/*
 * Checks the notices against the real layers and a timer moved by hand: how toasts replace each
 * other, which window gains open, how gains return after a fight's result, and how long broadcasts
 * run. The managers are shared between the tests, so each test begins by letting running notices
 * finish. Where windows would open, WindowManager.open is replaced by a spy that does nothing.
 */
import "../../../test/views";
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { windowRules } from "../core/windowRules";
import { LayerManager } from "../layer/LayerManager";
import type { ItemRecord } from "../player/messages";
import { DropNoticeManager } from "./DropNoticeManager";
import { GainPanel } from "./GainPanel";
import { ServerBroadcastManager } from "./ServerBroadcastManager";
import { ServerBroadcastPanel } from "./ServerBroadcastPanel";
import { SystemNoticeManager } from "./SystemNoticeManager";
import { SystemNoticePanel } from "./SystemNoticePanel";

const COPPER: ItemRecord = [90330001, 5, 0, null];
const BOTTOM = 2;
const toasts = SystemNoticeManager.instance;
const layers = LayerManager.instance;

/** The toast that shows now: its text, colour and height. */
function toast(): readonly [text: string, colour: unknown, y: number] | null {
  const panel = layers.getLayerById(7)?.getChildAt(0);
  if (!(panel instanceof SystemNoticePanel)) return null;
  // The panel adds its band first and its label second, so the label is child 1.
  const label = panel.getChildAt(1) as Text;
  return [label.text, label.color, panel.y];
}

beforeAll(async () => {
  await useTables({});
  layers.init();
});

beforeEach(() => {
  toasts.isEnter = () => true;
  // Longer than the roughly 1160 ms of a default toast, so none is left over from the test before.
  timer.advance(2000);
});

it("shows one toast at a time, the newest for its full time, and none before the world is there", () => {
  toasts.isEnter = () => false;
  toasts.addNotice("太早");
  expect(toast()).toBeNull();
  toasts.isEnter = () => true;
  toasts.addNotice("背包已满");
  // The first toast is still resting at this point, so the second has to take its place and start
  // again at 500.
  timer.advance(1000);
  toasts.addNotice(["获得", 3, "件"], true);
  expect(toast()).toEqual(["获得3件", "#f5424f", 500]);
  // The second has risen by 80 ms and rests at 440 until 1080 ms; 400 ms later its last rise is
  // over too and it is gone.
  timer.advance(1000);
  expect(toast()?.[2]).toBe(440);
  timer.advance(400);
  expect(toast()).toBeNull();
});

it("chooses the window for gains by where they come from, and hands them out once", () => {
  // With nothing really opened, the gains stay in the manager until the test takes them.
  const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  const gains = DropNoticeManager.instance;
  const windows = [
    () => gains.addItem(COPPER, 1),
    () => gains.addItem(COPPER, 1, true),
    () => gains.addItem(COPPER, 1, false, true),
    () => gains.addItem(COPPER, BOTTOM),
  ].map((gain) => {
    open.mockClear();
    gain();
    // Taking the gains empties them, which is why the second getDropRewards on the next line must
    // give an empty list.
    const taken = [gains.getDropRewards().length, gains.getDropRewardsBottom().length];
    return [open.mock.calls.map(([id]) => id), taken, gains.getDropRewards()];
  });
  expect(windows).toEqual([
    [[212], [1, 0], []],
    [[2834], [1, 0], []],
    [[770], [1, 0], []],
    [[212000], [0, 1], []],
  ]);
  open.mockRestore();
});

it("shows gains that the result of a fight would cover once more, after it", () => {
  const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  const [RESULT, OTHER] = [1, 2];
  // Rank 0 is the one GainPanel gives way to; rank 3 stands for a window that leaves it open.
  windowRules.add({ [RESULT]: { rank: 0 }, [OTHER]: { rank: 3 } });
  const panel = GainPanel.create();
  // The outer list is the parameter and the inner one its items, so this is the full form and not
  // the bare list.
  panel.setOpenParamInterface([[COPPER]]);
  layers.getLayerById(5)?.addChild(panel);
  timer.advance(100);
  // The order matters: the other window comes first and must change nothing, then the result
  // closes the panel and hands the copper back.
  const left = [OTHER, RESULT].map((id) => {
    GlobalData.dispatcher.event("PANEL_OPEN", id);
    return [panel.displayedInStage, DropNoticeManager.instance.getDropRewards()];
  });
  expect(left).toEqual([
    [true, []],
    [false, [COPPER]],
  ]);
  open.mockRestore();
});

it("runs every broadcast through the bar, the long ones longer, and then takes the bar away", () => {
  const shown = (): boolean => {
    const panel = layers.noticeLayer.getChildAt(0);
    return panel instanceof ServerBroadcastPanel && panel.displayedInStage;
  };
  const timeOf = (...texts: string[]): number => {
    for (const text of texts) ServerBroadcastManager.instance.addBroadcast(text);
    let ms = 0;
    // Moves in steps of 16 ms until the bar has taken itself away, so a measured time can be up to
    // one step too long.
    for (; shown(); ms += 16) timer.advance(16);
    return ms;
  };
  const [short, long] = [timeOf("恭喜"), timeOf("恭喜恭喜恭喜恭喜")];
  // Eight characters against two make four times the width and so four times the time; 0 digits
  // allows a difference below 0.5.
  expect(long / short).toBeCloseTo(4, 0);
  // Two texts added together run one after the other, so their time is the sum of the single ones,
  // within 0.05 of the ratio.
  expect(timeOf("恭喜", "恭喜恭喜恭喜恭喜") / (short + long)).toBeCloseTo(1, 1);
});
