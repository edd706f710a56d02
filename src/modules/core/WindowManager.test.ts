/*
 * Runs the one shared WindowManager against small views with known faults and habits, and checks
 * what is on the stage, what counts as open and what was reported. The windows are registered
 * once, while notices, error records and atlas loading are replaced by mocks. A usual test opens
 * by id, awaits `settle` so that the promised view code arrives, then looks; `timer.advance`
 * drives animations and delayed calls by hand. Views end between tests, but loaded classes and
 * added window rules stay in the shared objects, so the order of the tests matters.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Sprite } from "../../engine/display/Sprite";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BaseDialog } from "./BaseDialog";
import { BaseView } from "./BaseView";
import { DIALOG, PANEL, WindowConfig } from "./WindowConfig";
import { WindowManager } from "./WindowManager";
import { windowRules } from "./windowRules";

class Plain extends BaseView {}
class Dark extends BaseDialog {}
class Clear extends BaseDialog {
  override showMask = false;
}
/**
 * Keeps the last parameter it was given, so a test can tell which of several requests for the same
 * dialog is on screen.
 */
class Ranked extends BaseDialog {
  param: unknown = null;
  protected override setOpenParam(param: unknown): void {
    this.param = param;
  }
}
/**
 * Notes the parameter in `onOpened` rather than on receipt, so the list grows by openings and not
 * by parameter changes.
 */
class Greeter extends BaseView {
  readonly greeted: unknown[] = [];
  private guest: unknown = null;
  protected override setOpenParam(guest: unknown): void {
    this.guest = guest;
  }
  override onOpened(): void {
    this.greeted.push(this.guest);
  }
}
/**
 * Listens from two places, once when made and once on opening. It has no closing animation, so
 * `close` takes it off the stage at once and an event sent right afterwards must find it silent.
 */
class Listener extends BaseView {
  readonly heard: string[] = [];
  override needOpenOrCloseAnim = false;
  protected override initialize(): void {
    super.initialize();
    this.addAutoListener(GlobalData.dispatcher, "on_zero_time", this, () => this.heard.push("from the start"));
  }
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "on_zero_time", this, () => this.heard.push("since it opened"));
  }
}
/**
 * Closes itself while `showPanel` is still handing over the parameter, before it has been added to
 * a layer.
 */
class OverPanel extends BaseView {
  protected override setOpenParam(): void {
    this.close();
  }
}
class OverDialog extends BaseDialog {
  protected override setOpenParam(): void {
    this.close();
  }
}
class Deaf extends BaseView {
  protected override addListeners(): void {
    throw new Error("no ears");
  }
}
/**
 * Fails on two roads: a parameter other than "good" throws, and so does closing, which forces the
 * manager to fall back on `removeSelf`.
 */
class Broken extends BaseView {
  protected override setOpenParam(param: unknown): void {
    if (param !== "good") throw new Error("no parameter");
  }
  override close(): void {
    throw new Error("no way out");
  }
}

const FORGING = 30;
/**
 * From first to last in precedence: the index becomes the rank below, so 363 goes before 96, and
 * 288 comes last.
 */
const PRIORITY = [363, 96, 1288, 2499, 288];
const manager = WindowManager.instance;
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
const failures = vi.spyOn(GlobalData, "recordError").mockImplementation(() => {});
const load = vi.spyOn(loader, "load");

beforeAll(async () => {
  await useTables({});
  LayerManager.instance.init();
  // Ids must be unique, as the registry throws on a duplicate. Only window 1 names an atlas; the
  // others skip the loader and wait for their code alone.
  WindowConfig.register([
    [1, PANEL, async () => ({ Plain }), "res/atlas/plain.atlas", 0, 0],
    [2, DIALOG, async () => ({ Dark }), null, 0, 0],
    [3, DIALOG, async () => ({ Clear }), null, 0, 0],
    [4, PANEL, async () => ({ Deaf }), null, 0, 0],
    [5, PANEL, async () => ({ Broken }), null, 0, 0],
    [7, PANEL, async () => ({ Greeter }), null, 0, 0],
    [8, PANEL, async () => ({ OverPanel }), null, 0, 0],
    [10, PANEL, async () => ({ Plain }), null, 0, FORGING],
    ...[11, 12].map((id) => [id, PANEL, async () => ({ Plain }), null, 0, 0] as const),
    [13, PANEL, async () => ({ Listener }), null, 0, 0],
    [9, DIALOG, async () => ({ OverDialog }), null, 0, 0],
    [6, PANEL, () => Promise.reject(new Error("no code")), null, 0, 0],
    [252, DIALOG, async () => ({ Ranked }), null, 0, 0],
    ...PRIORITY.map((id) => [id, DIALOG, async () => ({ Ranked }), null, 0, 0] as const),
  ]);
  for (const [rank, id] of PRIORITY.entries()) windowRules.add({ [id]: { rank } });
  // When 2499 closes, a waiting 288 is dropped instead of opened.
  windowRules.add({ 288: { isToldBy: 2499 } });
});

beforeEach(() => {
  // Closing comes before the mocks are cleared, because a view such as `Broken` records a failure
  // while it closes, and that must not count in the next test. The views are destroyed here, but
  // their classes stay known, so a later opening can finish synchronously.
  manager.closeAll();
  notice.mockClear();
  failures.mockClear();
  // The answer is the same whether the files came or not.
  load.mockReset().mockImplementation(((_urls: unknown, done?: (all: boolean) => void) => done?.(false)) as never);
});

/**
 * A real zero timeout runs after the pending promise steps, so view code that is already resolved
 * has been taken in by then.
 */
const settle = (): Promise<void> => new Promise((later) => setTimeout(later));
/**
 * Stricter than `isOpened`, which is already true while a window loads.
 */
const isShown = (id: number): boolean =>
  (manager.getPanelById(id) ?? manager.getDialogById(id))?.displayedInStage ?? false;

it("refuses a window that there isn't, and goes on", async () => {
  for (const open of ["open", "openPanel", "openDialog"] as const) manager[open](777);
  const told = failures.mock.calls.map(([, error]) => `${error}`);
  expect([told, manager.isOpened(777)]).toEqual([Array(3).fill("Error: 不存在的面板：777"), false]);
  manager.open(1);
  await settle();
  expect(isShown(1)).toBe(true);
});

// The loader's answer is ignored by the manager, so window 1 shows without its atlas; the single
// failure comes from the throwing hook of window 4.
it("shows a window whose pictures failed, and one with a hook that throws", async () => {
  for (const id of [1, 4]) manager.open(id);
  await settle();
  expect([isShown(1), isShown(4), failures.mock.calls.length]).toEqual([true, true, 1]);
});

it("closes a window that can't be made, tells the player, and makes it when asked rightly", async () => {
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  for (const id of [5, 6]) manager.open(id);
  await settle();
  expect([manager.isOpened(5), manager.isOpened(6)]).toEqual([false, false]);
  expect(notice.mock.calls.map(([text]) => text)).toEqual(Array(2).fill("界面加载失败，请重试"));
  // No `settle` is needed: the class is known from the failed attempt and there are no atlases, so
  // `open` shows the view before it returns.
  manager.open(5, "good");
  expect(isShown(5)).toBe(true);
});

it("spares those who open and close a window its faults", async () => {
  manager.open(5, "good");
  await settle();
  // The window is already open, so this only hands over the parameter. The throw is recorded as
  // the first failure and the view stays; the second comes from `close` once the fade has ended.
  manager.open(5, "bad");
  const wasShown = isShown(5);
  manager.close(5);
  timer.advance(200);
  expect([wasShown, isShown(5), failures.mock.calls.length]).toEqual([true, false, 2]);
});

it("survives a hundred taps: one view, open or closed as the last tap said", async () => {
  const opened = vi.fn();
  GlobalData.dispatcher.on("PANEL_OPEN", null, opened);
  for (let i = 0; i < 100; i++) manager.open(1);
  await settle();
  expect([isShown(1), opened.mock.calls.length]).toEqual([true, 1]);
  const view = manager.getPanelById(1);
  // `close` answers true when it closed a view, so even rounds close and odd ones open. Round 99
  // is the last, which leaves the window open.
  for (let i = 0; i < 100; i++) if (!manager.close(1)) manager.open(1);
  timer.advance(1000);
  expect([manager.getPanelById(1) === view, manager.isOpened(1), view?.alpha]).toEqual([true, true, 1]);
  GlobalData.dispatcher.off("PANEL_OPEN", null, opened);
});

it("opens a panel anew that is still fading away", async () => {
  manager.open(7, "first");
  await settle();
  manager.close(7);
  timer.advance(50);
  manager.open(7, "second");
  // Long enough for the old fade to have ended, had it not been stopped; it would then have closed
  // the reopened panel.
  timer.advance(500);
  expect([isShown(7), (manager.getPanelById(7) as Greeter).greeted]).toEqual([true, ["first", "second"]]);
});

it("never shows a window that closes itself while it is told what to show", async () => {
  for (const id of [8, 9]) manager.open(id);
  await settle();
  expect([8, 9].map((id) => [isShown(id), manager.isOpened(id)])).toEqual(Array(2).fill([false, false]));
});

it("darkens what lies below the topmost dialog only when that one wants it", async () => {
  const alpha = (): number | undefined =>
    (LayerManager.instance.dialogManager.getChildByName("maskLayer") as Sprite | null)?.alpha;
  const seen: (number | undefined)[] = [];
  for (const step of [() => manager.open(2), () => manager.open(3), () => manager.close(3), () => manager.close(2)]) {
    step();
    await settle();
    seen.push(alpha());
  }
  // These three need no `settle`, since both classes are loaded by now. With 2 gone, 3 is on top
  // again and the mask goes back to 0.
  manager.open(3);
  manager.open(2);
  manager.close(2);
  seen.push(alpha());
  expect(seen).toEqual([0.8, 0, 0.8, undefined, 0]);
});

// 96 outranks 1288, which is closed and queued with "newer", its latest parameter. 2499 and 288
// then queue behind whatever shows. Closing 96 brings back 1288, and closing that brings 2499.
it("shows one of the ranked dialogs at a time; the others wait with what they were opened for", async () => {
  const shown = (): unknown[] =>
    PRIORITY.filter(isShown).flatMap((id) => [id, (manager.getDialogById(id) as Ranked).param]);
  const seen: unknown[][] = [];
  const steps = [
    () => manager.open(1288, "news"),
    () => manager.open(1288, "newer"),
    () => manager.open(96, "gift"),
    () => manager.open(2499, "event"),
    () => manager.close(96),
    () => manager.open(288, "forecast"),
    () => manager.close(1288),
    // The forecast is part of the event's dialog, which has just been read.
    () => manager.close(2499),
  ];
  for (const step of steps) {
    step();
    await settle();
    seen.push(shown());
  }
  const newer = [1288, "newer"];
  expect(seen).toEqual([[1288, "news"], newer, [96, "gift"], [96, "gift"], newer, newer, [2499, "event"], []]);
});

it("lets dialogs wait for a panel that passes by itself, and never breaks that off", async () => {
  const [first = 0, second = 0] = PRIORITY;
  // Rank 0.5 puts panel 1 between 363 and 96. So 96 waits for it, while 363 opens beside it,
  // because only dialogs are closed to make room. Closing the panel doesn't free 96 yet, as 363 is
  // still open.
  windowRules.add({ 1: { rank: 0.5 } });
  const seen: boolean[][] = [];
  for (const step of [
    () => [1, second, first].map((id) => manager.open(id)),
    () => manager.close(1),
    () => manager.close(first),
  ]) {
    step();
    await settle();
    seen.push([1, first, second].map((id) => manager.isOpened(id)));
  }
  windowRules.add({ 1: { rank: undefined } });
  expect(seen).toEqual([
    [true, true, false],
    [false, true, false],
    [false, false, true],
  ]);
});

it("shows one after the other what a dialog is opened for while it loads", async () => {
  windowRules.add({ 252: { rank: 9, isSeenEachTime: true } });
  const seen: unknown[] = [];
  // The first call starts the loading; the other two find the dialog open but not on stage, and
  // queue instead of replacing the parameter.
  for (const look of ["wings", "sword", "robe"]) manager.open(252, look);
  for (let i = 0; i < 4; i++) {
    await settle();
    // Reopening the same dialog is put off with `callLater`, so the timer must move before the
    // next look appears. The fourth round finds the queue empty.
    timer.advance(20);
    await settle();
    seen.push(isShown(252) && (manager.getDialogById(252) as Ranked).param);
    manager.close(252);
  }
  expect(seen).toEqual(["wings", "sword", "robe", false]);
});

it("keeps the window of a closed function closed, and says what opens it", async () => {
  const open = vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(false);
  vi.spyOn(FuncOpenModel.instance, "getFuncOpenTipById").mockReturnValue("30级开启");
  const seen = [];
  for (const isOpen of [false, true]) {
    // Only the one function is switched. The notice list isn't cleared between rounds, so the same
    // single entry in the second shows that an open function adds none.
    open.mockImplementation((id) => isOpen || id !== FORGING);
    manager.open(10);
    await settle();
    seen.push([manager.canOpen(10), isShown(10), notice.mock.calls.map(([text]) => text)]);
  }
  expect([manager.canOpen(777), ...seen]).toEqual([false, [false, false, ["30级开启"]], [true, true, ["30级开启"]]]);
});

it("keeps a closed window for five seconds, and makes it anew afterwards", async () => {
  // Only the date is faked, since `settle` needs the real `setTimeout`. The end of a window is
  // measured by the date, but checked by a game timer once a second.
  vi.useFakeTimers({ toFake: ["Date"] });
  manager.open(2);
  await settle();
  const first = manager.getDialogById(2);
  const kept: boolean[] = [];
  // A closed window ends 5000 ms after its latest closing: at 4900 the same view returns, at 5100
  // it has been destroyed and a new one is made.
  for (const ms of [4900, 5100]) {
    manager.close(2);
    vi.setSystemTime(Date.now() + ms);
    timer.advance(1000);
    manager.open(2);
    await settle();
    kept.push(manager.getDialogById(2) === first);
  }
  vi.useRealTimers();
  expect([kept, first?.destroyed, isShown(2)]).toEqual([[true, false], true, true]);
});

it("lets a window hear what it listens to whenever it is open, each time once", async () => {
  manager.open(13);
  await settle();
  const view = manager.getPanelById(13) as unknown as Listener;
  for (let opening = 0; opening < 3; opening++) {
    GlobalData.dispatcher.event("on_zero_time");
    // `splice` empties the list while reading it, so a listener left over from an earlier opening
    // would show up as an extra entry.
    expect(view.heard.splice(0)).toEqual(["from the start", "since it opened"]);
    manager.close(13);
    GlobalData.dispatcher.event("on_zero_time");
    expect(view.heard).toEqual([]);
    manager.open(13);
  }
  expect(manager.getPanelById(13)).toBe(view);
});

it("refuses some dialogs while the store reviews the game", async () => {
  windowRules.add({ 3: { isClosedInReview: true } });
  const review = vi.spyOn(DeviceInfoManager, "isIOSShenhe").mockReturnValue(true);
  for (const id of [2, 3]) manager.open(id);
  await settle();
  const seen = [isShown(2), isShown(3), notice.mock.lastCall?.[0]];
  review.mockRestore();
  // Shows without `settle` because the mask test has already loaded this class; the refused
  // attempt above returns before any loading.
  manager.open(3);
  expect([...seen, isShown(3)]).toEqual([true, false, "该功能未开放", true]);
});

it("opens what the rules name in a window's or a function's place, and nothing where they say so", async () => {
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  // 21 leads to the function of window 10, and 22 to nothing. A target of 0 ends the call
  // silently, which is why no notices are expected.
  const ways = { 21: () => FORGING, 22: () => 0 };
  windowRules.add({ 11: { way: () => 7 }, 12: { way: () => 0 } }, ways);
  const seen: unknown[] = [];
  const steps = [
    () => manager.open(11, "guest"),
    () => manager.open(12),
    ...[21, 22].map((id) => () => manager.openByActionId(id)),
  ];
  for (const step of steps) {
    step();
    await settle();
    seen.push([7, 10, 11, 12].filter(isShown));
    manager.closeAll();
  }
  expect([...seen, notice.mock.calls]).toEqual([[7], [], [10], [], []]);
});

it("closes dialogs that still load, too", async () => {
  // 288 gives way to 363 and waits, so this also checks that closing all dialogs empties the queue
  // and that a load finishing later shows nothing.
  for (const id of [2, 288, 363]) manager.open(id);
  manager.closeAllDialog();
  await settle();
  expect([2, 288, 363].filter((id) => isShown(id) || manager.isOpened(id))).toEqual([]);
});
