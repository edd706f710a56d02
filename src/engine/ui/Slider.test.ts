/*
 * Drives the slider and the tab group through the stage's pointers, as a player would, and checks
 * the events they raise. The slider lies in a panel whose content is taller than the panel, so the
 * same drag could also scroll it. Importing Tab for its effect registers the control that the
 * layout names.
 */
import { expect, it, vi } from "vitest";
import { layout } from "../layout/layout";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { Box, View } from "./Box";
import { Panel } from "./Panel";
import "./Tab";
import { Slider } from "./Slider";

const { pointers } = Stage.instance;

it("follows the finger wherever it goes, while the panel around it stands still", () => {
  const panel = Panel.create();
  panel.size(300, 200);
  const slider = Slider.create();
  slider.size(200, 20);
  const tall = new Box();
  tall.size(100, 900);
  panel.addChildren(tall, slider);
  Stage.instance.addChild(panel);
  timer.advance(16);
  const [moved, released] = [vi.fn(), vi.fn()];
  slider.on("change", null, moved).on("changed", null, released);
  slider.value = 140;
  // 140 is cut to the upper limit of 100, and the write by code raises no event.
  expect([slider.value, moved.mock.calls.length]).toEqual([100, 0]);
  pointers.down(150, 10);
  pointers.move(74, 90);
  pointers.up(74, 190);
  pointers.move(10, 10);
  // The knob has no skin and takes no width, so x 150 of 200 gives 75 and x 74 gives 37. The move
  // after the finger has lifted counts for nothing.
  expect([slider.value, moved.mock.calls, released.mock.calls, panel.vScrollBar.value]).toEqual([
    37,
    [[75], [37]],
    [[37]],
    0,
  ]);
});

it("selects the tab that was tapped", () => {
  class SampleUI extends layout(View, {}, [
    {
      type: "Tab",
      var: "tab",
      selectedIndex: 0,
      child: [
        { type: "Box", name: "item0", width: 50, height: 50 },
        { type: "Box", name: "item1", x: 60, width: 50, height: 50 },
      ],
    },
  ]) {}
  const { tab } = Stage.instance.addChild(SampleUI.create());
  const changed = vi.fn();
  tab.on("change", null, changed);
  // x 80 lies on item1, which spans 60 to 110. The second tap there selects what is selected
  // already and raises nothing.
  for (const x of [80, 80, 10]) {
    pointers.down(x, 10);
    pointers.up(x, 10);
  }
  expect([changed.mock.calls, tab.selectedIndex]).toEqual([[[1], [0]], 0]);
});
