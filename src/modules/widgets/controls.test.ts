/*
 * Tries the small controls one by one with pointer strokes, taps and steps of the timer, and
 * compares their state with what is expected. They all share one stage, one timer and the
 * singletons for notices and data, so mocks and children are cleared before each test. Several
 * controls are steered by `button` images, which are hit by their x on the stage.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { TextInput } from "../../engine/text/TextInput";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { ItemRender } from "../core/ItemRender";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BtnGroup } from "./BtnGroup";
import { CDDown } from "./CDDown";
import { CommonPage } from "./CommonPage";
import { ItemRenderNoticeManager } from "./ItemRenderNoticeManager";
import { NumInputCtrl } from "./NumInputCtrl";
import { ProgressBarCtrl } from "./ProgressBarCtrl";
import { SlideCtrl } from "./SlideCtrl";

const { pointers } = Stage.instance;

/** A button of 40 pixels at a place of the stage. */
function button(x: number): Image {
  // Buttons at 0 and 50 leave a gap of 10 pixels, and a press at x 60, y 10 lands within the
  // second.
  const image = new Image();
  image.pos(x, 0).size(40, 40);
  image.mouseEnabled = true;
  return Stage.instance.addChild(image);
}

// The spies sit on shared objects, and buttons left by an earlier test would lie at the same
// places as the new ones.
beforeEach(() => {
  vi.restoreAllMocks();
  Stage.instance.removeChildren();
});

it("chooses one button of a group by a short tap in place", () => {
  const group = new BtnGroup<Image>();
  const [a, b] = [button(0), button(50)];
  group.setBtns(a, b);
  // Presses at `x`, holds for `ms` and lets go `by` pixels to the side, then tells which button is
  // chosen.
  const press = (x: number, by: number, ms: number): number => {
    pointers.down(x, 10);
    timer.advance(ms);
    pointers.up(x + by, 10);
    return group.selectedIndex;
  };
  // Five pixels aside or 310 ms are too much, so nothing is chosen and the index stays -1; 4
  // pixels and 200 ms still count as a tap.
  expect([press(60, 5, 0), press(60, 0, 310), press(60, 4, 200), press(10, 0, 0)]).toEqual([-1, -1, 1, 0]);
  expect([a.selected, b.selected, group.oldSelectedIndex]).toEqual([true, false, 1]);
  // The handler also holds back a choice made by code: setting 1 leaves the index at 0.
  group.canSelectHandler = (index) => index !== 1;
  group.selectedIndex = 1;
  expect(group.selectedIndex).toBe(0);
});

it("turns pages and stays within them", () => {
  const [prev, next] = [button(0), button(50)];
  const page = new CommonPage<number>(prev, next);
  page.setPageData([1, 2, 3, 4, 5, 6, 7], 3);
  // Pages count from 1, and seven entries by three make three of them. The button that leads
  // nowhere is gray.
  expect([page.page, page.totalPage, prev.gray, next.gray]).toEqual([1, 3, true, false]);
  // Two taps reach page 3; the other two must change nothing.
  for (let i = 0; i < 4; i++) tap(next);
  expect([page.page, page.getPageData(page.page), next.gray]).toEqual([3, [7], true]);
  page.setPageData([]);
  // An empty list still has one page, but its data is null and not an empty array.
  expect([page.page, page.totalPage, page.getPageData(1)]).toEqual([1, 1, null]);
});

it("holds a typed number within its limits and says when there is no more", () => {
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  const input = new TextInput();
  const [add, sub] = [button(0), button(50)];
  const number = new NumInputCtrl(input, add, sub);
  number.max = 5;
  number.notice = "数量";
  number.addListeners();
  // Setting the text stands for typing, and the value is read straight after it.
  const type = (text: string): number => {
    input.text = text;
    return number.value;
  };
  // 9 is cut to the limit of 5, the sign after the 3 is dropped, and both an empty field and 0
  // become 1.
  expect([type("4"), type("9"), type("3个"), type(""), type("0")]).toEqual([4, 5, 3, 1, 1]);
  // Of the five texts only one brings a notice, that of the lowest number; 9 is cut without a
  // word.
  expect(notice.mock.calls.map(([text]) => text)).toEqual(["已达最小数量"]);
  type("5");
  tap(add);
  expect([number.value, input.text, notice.mock.lastCall]).toEqual([5, "5", ["已达最大数量", true]]);
  number.max = 0;
  number.value = 3;
  // A limit of 0 goes before the lowest number of 1, so nothing at all can be chosen.
  expect(number.value).toBe(0);
});

it("lets a slide run with the distance of the pointer until it is let go", () => {
  const knob = button(100);
  const slide = new SlideCtrl(0, 10, 1, 100, 300, knob);
  slide.addListeners();
  pointers.down(100, 0);
  pointers.move(130, 0);
  pointers.move(130, 0);
  // The knob stands where its value belongs on the way from 100 to 300: 100 + 200 * 6 / 10 = 220.
  expect([slide.value, knob.x]).toEqual([6, 220]);
  // Letting go far from the knob ends the drag as well, so the next move leaves the value at 6.
  pointers.up(500, 0);
  pointers.move(130, 0);
  expect(slide.value).toBe(6);
  // A range from 0 to 0 is refused on construction.
  expect(() => new SlideCtrl(0, 0, 1, 0, 1, knob)).toThrow("max值不合法");
});

it("sends a claimed row away and back before its list refreshes", () => {
  const row = Stage.instance.addChild(ItemRender.create());
  row.pos(20, 0).size(300, 80);
  const manager = ItemRenderNoticeManager.instance;
  const refresh = vi.fn();
  GlobalData.dispatcher.on("TASK_UPDATED", null, refresh);
  const play = (): void => {
    // The index is null again after each play, so it is set anew every time.
    manager.index = 3;
    manager.addNotice(row, "TASK_UPDATED");
  };
  play();
  timer.advance(340);
  // After 340 ms the row is out beyond the left edge, and the list has not been told yet.
  expect([row.x < 0, manager.isPlaying, refresh.mock.calls.length]).toEqual([true, true, 0]);
  timer.advance(400);
  expect([row.x, row.alpha, manager.index, refresh.mock.calls.length]).toEqual([20, 1, null, 1]);
  play();
  timer.advance(340);
  manager.stop();
  timer.advance(700);
  // Stopped midway, the row is back in place and opaque, and the event is not raised even later:
  // the count stays at 1 from the first play.
  expect([row.x, row.alpha, manager.index, refresh.mock.calls.length]).toEqual([20, 1, null, 1]);
});

it("counts down on the server's clock and stops at the end", () => {
  const clock = vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(1000);
  const disc = Stage.instance.addChild(new CDDown(20));
  const rests: number[] = [];
  disc.setEndtime(1500, (rest) => rests.push(rest));
  timer.advance(16);
  clock.mockReturnValue(1500);
  timer.advance(48);
  // The rest comes from the mocked server clock: 1500 - 1000 = 500, whatever the timer has run. At
  // 0 the callback comes once, though the timer goes on for 48 ms, and the disc is left without
  // drawing.
  expect([rests, disc.graphics.cmds.length]).toEqual([[500, 0], 0]);
});

it("stretches a bar to its share and never beyond", () => {
  const bar = button(0);
  const progress = ProgressBarCtrl.createProgressBar(bar, 300);
  const widths = [0, 50, 130].map((value) => {
    progress.setProgress(value, 100);
    // A hidden bar counts as 0 wide, as its width need not be 0 then. 130 of 100 stays at the full
    // 300.
    return bar.visible ? bar.width : 0;
  });
  expect(widths).toEqual([0, 150, 300]);
});
