/*
 * Drives the controller with faked server messages and checks what it asks, which red points it
 * lights and which notice it gives. Each test starts from fresh models and small tables, then run
 * says which activities are open and a message tells how one stands.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { ModulesUtil } from "../common/ModulesUtil";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { activities } from "../funcOpen/messages";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ActivityCommonCtl } from "./ActivityCommonCtl";
import { ActivityCommonModel } from "./ActivityCommonModel";
import * as messages from "./messages";

const MAIN = 10;
const [STRATEGY, TASK, REBATE, PACK, PAY, SINGLE, OTHER_TASK, RANKING] = [12, 13, 14, 15, 18, 17, 23, 19];
/**
 * The clientType of each activity. RANKING has 0, so it is asked about but sorted under no kind
 * and has no check.
 */
const kinds: Readonly<Record<number, number>> = {
  [STRATEGY]: 2,
  [TASK]: 3,
  [REBATE]: 4,
  [PACK]: 5,
  [PAY]: 8,
  [SINGLE]: 7,
  [OTHER_TASK]: 3,
  [RANKING]: 0,
};
/**
 * Integer keys come out in ascending order, so TASK (13) stands before OTHER_TASK (23) in the
 * tables below.
 */
const subs = Object.keys(kinds).map(Number);
let line: GameLine;

/**
 * Each call sends the whole list, with 1 for the ids given and 0 for the rest, so leaving an id
 * out closes it.
 */
const run = (...ids: number[]): void =>
  line.say(activities, [[MAIN, ...subs].map((id) => [id, 0, 0, ids.includes(id) ? 1 : 0, 0, []] as const)]);
const isLit = (id: number): boolean => RedPointCtrl.instance.getRPProperty(`activityCommon${id}RP`);

// Models and points are singletons and would carry state from one test into the next.
beforeEach(async () => {
  for (const Model of [FuncOpenModel, ActivityOpenModel, ActivityCommonModel]) ModulesUtil.clearInstance(Model);
  RedPointCtrl.instance.dispose();
  await useTables({
    action_open: [
      { id: MAIN, isActivity: 1, clientType: 1, group: [MAIN, ...subs] },
      ...subs.map((id) => ({
        id,
        isActivity: 1,
        clientType: kinds[id] ?? 0,
        templateId: id === OTHER_TASK ? TASK : id,
      })),
    ],
    activity_common_base: subs.map((id) => ({ templateId: id, panelId: id, rp: `activityCommon${id}RP` })),
    activity_common_strategy: [{ funcId: STRATEGY, mainFuncId: MAIN }],
    activity_common_task: [TASK, OTHER_TASK].map((funcId) => ({ funcId, id: 1, type: 1 })),
    activity_common_rebate: [{ funcId: REBATE, id: 1, num: 5 }],
    activity_common_pack: [
      { funcId: PACK, id: 1, buyLimit: [1, 1] },
      { funcId: PACK, id: 2, buyLimit: [1, 9], rechargeId: 3 },
    ],
    activity_common_pay: [{ funcId: PAY, id: 1, money: 6 }],
    activity_common_single_pay: [{ funcId: SINGLE, id: 1, money: 6 }],
  });
  line = new GameLine();
  line.logIn();
  FuncOpenCtrl.instance.setup();
  ActivityCommonCtl.instance.setup();
});

// The second list names TASK and RANKING again, but only PACK is new, so it adds a single request.
it("asks how activities stand when they open, each once", () => {
  run(MAIN, TASK, RANKING);
  run(MAIN, TASK, RANKING, PACK);
  expect(line.askedFor(messages.askBase)).toEqual([TASK, RANKING, PACK].map((id) => [MAIN, id]));
});

/**
 * One entry for row 1: the task, whose second value is its state, and then the claimed flag.
 */
const task = (state: 1 | 2, claimed: 0 | 1) => [[1, [[0, state, [[0, 1, 1]]], claimed]]] as const;
// The numbers meet the tables exactly: a total of 5 reaches the rebate's num of 5, and one
// purchase uses up the free pack's limit of 1. Pack 2 has a rechargeId, so it cannot light the
// point once pack 1 is taken.
it.each([
  ["a finished task", TASK, () => line.say(messages.tasks, [TASK, task(2, 0)]), true],
  ["a claimed task", TASK, () => line.say(messages.tasks, [TASK, task(2, 1)]), false],
  ["a task that runs", TASK, () => line.say(messages.tasks, [TASK, task(1, 0)]), false],
  ["a rebate that is just reached", REBATE, () => line.say(messages.rebate, [REBATE, 5, [], 9]), true],
  ["a rebate that is claimed", REBATE, () => line.say(messages.rebate, [REBATE, 5, [1], 9]), false],
  ["a free pack", PACK, () => line.say(messages.packs, [PACK, [0, 9], []]), true],
  ["a free pack that was taken", PACK, () => line.say(messages.packs, [PACK, [0, 9], [[1, 1]]]), false],
  ["a tier of payments", PAY, () => line.say(messages.cumulatePay, [PAY, 6, [[1, 1]], 9]), true],
  ["a single payment", SINGLE, () => line.say(messages.singlePay, [SINGLE, [[1, 0, 1]], 9]), true],
  ["a coming activity", STRATEGY, () => {}, true],
] as const)("%s", (_, id, say, expected) => {
  // The activity has to run before its message comes, because a check skips closed ones.
  run(MAIN, id);
  say();
  expect(isLit(id)).toBe(expected);
  run(MAIN);
  expect(isLit(id)).toBe(false);
});

// Both use template 13 and so one point. The check visits 13 first and 23 after it, so 23 without
// tasks puts out what 13 has just lit.
it("has the later activity decide over a point that two share", () => {
  run(MAIN, TASK, OTHER_TASK);
  line.say(messages.tasks, [TASK, task(2, 0)]);
  expect(isLit(TASK)).toBe(false);
  line.say(messages.tasks, [OTHER_TASK, task(2, 0)]);
  expect(isLit(TASK)).toBe(true);
});

it("tells who has left the board what his draw has brought", () => {
  // The mock records the call and keeps the real notice from running.
  const told = vi.spyOn(DropNoticeManager.instance, "addItems").mockReturnValue();
  line.say(messages.drawShown, [PACK, 3, [[7, 2]]]);
  expect(told).toHaveBeenCalledExactlyOnceWith([[7, 2, 0, null]]);
});
