/*
 * Tests the task controller, model and line together: GameLine speaks as the server, tap as the
 * player, and what is checked is the text on the stage or the requests that were sent. Windows,
 * notices and the mission challenge are replaced by spies that do nothing. Each test begins with
 * fresh tables, models, stage and connection.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { handle } from "../../boot/handle";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { isMet, unmetText } from "../funcOpen/openConditions";
import { authenticated } from "../login/messages";
import { MissionCtrl } from "../mission/MissionCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { claimTask, clientTaskDone, type TaskRecord, tasksChanged } from "./messages";
import { TaskCtrl } from "./TaskCtrl";
import { TaskLine } from "./TaskLine";
import { TaskModel } from "./TaskModel";

const [LEVEL, KILL, CLIENT] = [1, 33, 1000];
const [HUNT, GROW, STEER, DAILY] = ["m1", "m2", "m3", "m4"] as const;
const STONE = 10120001;
const SHORTAGE = 106;
const FIVE_O_CLOCK = new Date(2026, 4, 2, 5).getTime();

let line: GameLine;
let view: TaskLine;
const dialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
const challenge = vi.spyOn(MissionCtrl.instance, "challengeIfOpen").mockImplementation(() => {});

beforeEach(async () => {
  await useTables({
    item_material: [{ id: STONE, name: "强化石" }],
    blend: [10000, 10001, 10002, 10003, 10004].map((id) => ({ id, numbers: [1] })),
    task: [
      { id: HUNT, name: "清扫", desc: "击败十只", conditions: [[KILL, [10]]], funcId: 46, rewards: [[STONE, 1]] },
      { id: GROW, name: "磨砺", conditions: [[LEVEL, [6]]] },
      { id: STEER, conditions: [[CLIENT, [1]]] },
      { id: DAILY, name: "巡墓", conditions: [[KILL, [100]]] },
    ],
  });
  // Forgets the calls of the test before but keeps the empty implementations, so the spies can be
  // made once for the whole file.
  vi.clearAllMocks();
  // The models are kept as single instances, so without this a task or bag would leak into the
  // next test.
  for (const Class of [TaskModel, BagModel]) ModulesUtil.clearInstance(Class);
  Stage.instance.removeChildren();
  line = new GameLine();
  line.say(authenticated, [0, 1]);
  TaskCtrl.instance.setup();
  view = Stage.instance.addChild(TaskLine.create());
});

/**
 * Sends one record as a change of kind 3, which is CHANGED.
 */
const become = (...task: TaskRecord): void => line.say(tasksChanged, [[[3, task]]]);
/**
 * Turns hard spaces into plain ones, so the expected texts can be typed as they look.
 */
const shown = (): string => handle.texts().join("").replaceAll("\u00a0", " ");

// Within one message the added m2 follows the changed m1 and wins. Removing m1, and later m2
// itself, leaves m2's record as it was, still in state 1.
it("follows the last task that the server names, and none that it takes away", () => {
  line.say(tasksChanged, [
    [
      [3, [HUNT, 1, []]],
      [1, [GROW, 1, []]],
      [2, [HUNT, 2, []]],
    ],
  ]);
  line.say(tasksChanged, [[[2, [GROW, 2, []]]]]);
  expect(TaskModel.instance.taskInfo).toEqual([GROW, 1, []]);
});

it("says how far the task is", () => {
  become(HUNT, 1, [[KILL, -2, 10]]);
  expect([shown(), view.getEffect("task")]).toEqual(["清扫 (0/10)击败十只", null]);
  become(HUNT, 2, [[KILL, 10, 10]]);
  expect([shown(), view.getEffect("task")?.x]).toEqual(["清扫 (已完成)击败十只", 50]);
  // State 3 is neither under way nor done: the name, the progress and the light go, and only the
  // description stays.
  become(HUNT, 3, []);
  expect([shown(), view.getEffect("task")]).toEqual(["击败十只", null]);
});

it("counts down to the morning on which the last task begins anew", () => {
  // The server's time is a variable here and doesn't move with the timer, so each step advances
  // both.
  let now = FIVE_O_CLOCK - 2000;
  vi.spyOn(GlobalData, "serverTime", "get").mockImplementation(() => now);
  become(DAILY, 1, [[KILL, 0, 100]]);
  expect(shown()).toBe("巡墓 重置时间：00:00:02");
  now += 1000;
  timer.advance(1000);
  expect(shown()).toBe("巡墓 重置时间：00:00:01");
  now += 1000;
  timer.advance(1000);
  expect(shown()).toBe("巡墓 重置时间：24:00:00");
  become(HUNT, 1, [[KILL, 1, 10]]);
  // One more second passes after the change of task, which proves that the countdown no longer
  // draws over the new text.
  timer.advance(1000);
  expect(shown()).toBe("清扫 (1/10)击败十只");
});

it("opens what waits for a finished main task", () => {
  // Needs m1 to be finished. No message says so: when m2 is the current task, m1 comes before it
  // and counts as complete.
  const growthOpens = [[[3, 1]]] as const;
  become(HUNT, 1, [[KILL, 1, 10]]);
  expect([isMet(growthOpens), unmetText(growthOpens)]).toEqual([false, "完成清扫开启"]);
  become(GROW, 1, [[LEVEL, 5, 6]]);
  expect(isMet(growthOpens)).toBe(true);
});

it("leads on, or brings the reward if there is room for it", () => {
  become(HUNT, 1, [[KILL, 1, 10]]);
  tap(view);
  // m1 has no scene to walk to, hence the notice; its function 46 then brings the challenge in the
  // same tap.
  expect([notice.mock.calls, challenge.mock.calls.length]).toEqual([[["正在寻路扫荡怪物中", true]], 1]);
  become(GROW, 1, [[LEVEL, 5, 6]]);
  tap(view);
  expect(dialog.mock.calls).toEqual([[SHORTAGE, [90430001, 9999999]]]);
  become(HUNT, 2, [[KILL, 10, 10]]);
  const room = vi.spyOn(BagModel.instance, "getItemsByBagId");
  // One item of another kind leaves no room for the stone, so the first tap claims nothing.
  room.mockReturnValue([[STONE + 1, 1, 2, null]]);
  tap(view);
  expect(line.askedFor(claimTask)).toEqual([]);
  room.mockReturnValue([]);
  tap(view);
  // The second tap in a row must not claim the same reward again.
  tap(view);
  expect(line.askedFor(claimTask)).toEqual([[HUNT]]);
});

it("reports what only the client sees, once a second at most", () => {
  let now = FIVE_O_CLOCK;
  vi.spyOn(GlobalData, "serverTime", "get").mockImplementation(() => now);
  // No task asks for the joystick yet, so this must not be reported later either.
  GlobalData.dispatcher.event("JOY_STICK");
  become(STEER, 1, [[CLIENT, 0, 1]]);
  // m3 asks for kind 1, so letting go of the stick doesn't count. The two moves come at the same
  // moment and make one report.
  for (const event of ["JOY_STICKUP", "JOY_STICK", "JOY_STICK"] as const) GlobalData.dispatcher.event(event);
  expect(line.askedFor(clientTaskDone)).toEqual([[STEER]]);
  // Exactly 1000 ms is enough: the model holds back only while less than that has passed.
  now += 1000;
  GlobalData.dispatcher.event("JOY_STICK");
  expect(line.askedFor(clientTaskDone)).toHaveLength(2);
});
