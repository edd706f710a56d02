/*
 * Fills a tab strip on the stage, then checks its width, red points, choice by tap and choice by
 * index.
 */
import { expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { Stage } from "../../engine/stage/Stage";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CompPageTabList } from "./CompPageTabList";

it("chooses tabs by their groups and lights each tab's own red point", () => {
  const tabs = Stage.instance.addChild(CompPageTabList.create());
  const changed = vi.fn();
  tabs.on("change", null, changed);
  tabs.setValue(["甲", "乙"], ["", "ride_rankRP"], [71, 72]);
  // Two tabs of 153 and one space of 6 make 312.
  expect([tabs.listTab.width, tabs.getSelectGroupId()]).toEqual([312, 71]);
  RedPointCtrl.instance.setRPProperty("ride_rankRP", true);
  RedPointCtrl.instance.checkRedPoints();
  const dots = tabs.listTab.cells.map((cell) => cell.getChildByName("redDot"));
  expect(dots.map((dot) => dot && "visible" in dot && dot.visible)).toEqual([false, true]);
  tap(tabs.listTab.getCell(1) as never);
  expect([tabs.selectedIndex, tabs.getSelectGroupId(), changed.mock.calls.length]).toEqual([1, 72, 1]);
  tabs.selectedIndex = 5;
  // Index 5 is out of range: the choice stays and no second "change" is raised.
  expect([tabs.selectedIndex, changed.mock.calls.length]).toEqual([1, 1]);
  tabs.setValue(["甲", "乙", "丙", "丁", "戊"], [], []);
  // Five tabs would need 789, so the width stops at its limit.
  expect(tabs.listTab.width).toBe(632);
});
