/*
 * Checks how the model turns messages into lights and a next grade, and how the panel opens, sorts
 * and reacts to taps. Both tests feed `updateInfo` directly, without a server.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { RedPoint } from "../../base/GameEvents";
import { Stage } from "../../engine/stage/Stage";
import { ModulesUtil } from "../common/ModulesUtil";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { GuShenModel } from "./GuShenModel";
import { GuShenPanel } from "./GuShenPanel";
import { GushenCtrl } from "./GushenCtrl";
import type { GodNode } from "./messages";

/**
 * Numbers the tasks from 1 in the order of their states. Progress 5 is above target 3 on purpose
 * of the tests below, where it has to read (3/3).
 */
const node = (grade: number, state: number, ...tasks: readonly number[]): GodNode => [
  grade,
  null,
  state,
  tasks.map((taskState, i) => [i + 1, taskState, 0] as const),
  5,
  3,
];
const lit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

beforeEach(async () => {
  // Only grade 2 has tasks in the table, which is the god that the panel test opens.
  await useTables({
    gushen: [1, 2, 3, 4, 5].map((grade) => ({ grade, title: `神${grade}`, closed: `未开${grade}` })),
    gushen_task: [1, 2, 3].map((id) => ({ grade: 2, id, count: 1, reward: [[90240001, 1] as const] })),
  });
  // A fresh model for each test, so no list or index is carried over.
  ModulesUtil.reInstance(GuShenModel);
});

// The expected values are the common light, the light of grade 1 and `_index`. In the second case
// the finished task lights both, while the one under way makes the index 1.
it.each([
  ["nothing is left", [node(1, 2, 2)], [false, false, 0]],
  ["a reward waits", [node(1, 2, 1, 0)], [true, true, 1]],
  ["a god without tasks is ready", [node(1, 1)], [true, false, 0]],
  ["two have work", [node(3, 0, 0), node(2, 2, 0)], [false, false, 2]],
])("lights for what can be had: %s", (_, nodes, told) => {
  GuShenModel.instance.updateInfo([1, nodes]);
  expect([lit("guShenRP"), lit("gushengrade1RP"), GuShenModel.instance._index]).toEqual(told);
});

it("opens with the god who has something, rewards first, and keeps those away who aren't there yet", () => {
  const say = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  const activate = vi.spyOn(GushenCtrl.instance, "getGushenActiveReward").mockReturnValue();
  // Grade 1 is done and grade 2 is ready with finished task 3, so grade 2 is lit and opens first.
  // Grades 3 to 5 are missing and stay closed.
  GuShenModel.instance.updateInfo([1, [node(1, 2, 2), node(2, 1, 2, 0, 1)]]);
  const panel = Stage.instance.addChild(GuShenPanel.create());
  // The list is private in the panel, so the test reaches it as the first child of `itemPanel`.
  const list = panel.itemPanel.getChildAt(0) as unknown as { readonly datas: readonly { readonly id: number }[] };
  expect([list.datas.map(({ id }) => id), panel.scheduleText.text]).toEqual([[3, 2, 1], "(3/3)"]);
  tap(panel.gushenBtn4);
  expect(say).toHaveBeenCalledWith("未开4", true);
  tap(panel.sureBtn);
  // Still grade 2: the tap on the closed god 4 must not have moved the choice.
  expect(activate).toHaveBeenCalledWith([2]);
  panel.destroy();
  for (const spy of [say, activate]) spy.mockRestore();
});
