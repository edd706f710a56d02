/*
 * Pays for the day's estate tasks and for the activity that they add up to. Progress is not kept
 * here but read from the day's deed counts; the role keeps which tasks were paid and which grades
 * were claimed. Claiming a task puts it into `paid`, the activity is the sum of the points of
 * `paid`, and a grade opens once that sum reaches its need. A deed makes the client hear of the
 * tasks again when it has changed the state of one.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/xianfu/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { doneToday, onDeed } from "./deeds";
import { counted, levelOf, onEstate, tellLevel, tellProduce } from "./estate";

/** What there is to do on the estate every day, and what being busy pays. */

const { TO_DO, DONE, PAID } = messages;
const BY_TASK = 4;
const GRADES = 27011;

const work = rolePart("estateTasks", () => ({
  day: "",
  paid: [] as number[],
  claimed: [] as number[],
  /** Of all days. */
  done: 0,
}));

/**
 * Goes before each use of `paid` and `claimed`, or yesterday's lists would still count. `done` is
 * not among the values to reset, so it runs on over the days.
 */
function today(player: Player): ReturnType<typeof work> {
  return renew(work(player), "day", days(), { paid: [], claimed: [] });
}

const rowOf = (id: number) => DataCfg.getCfgById("xianfu_task", id);

counted.tasksDone = (player) => work(player).done;
counted.activity = (player) => today(player).paid.reduce((sum, id) => sum + (rowOf(id)?.points ?? 0), 0);
counted.claimedGrades = (player) => today(player).claimed;

function tasksOf(player: Player): messages.EstateTask[] {
  if (levelOf(player) === 0) return [];
  return DataCfg.rows("xianfu_task").map(({ id, aim, count }): messages.EstateTask => {
    if (today(player).paid.includes(id)) return [id, count, PAID];
    // Deeds beyond the aim don't show: 7 where 5 are asked is sent as 5, and the task is DONE.
    const progress = Math.min(count, doneToday(player, aim));
    return [id, progress, progress >= count ? DONE : TO_DO];
  });
}

answer(messages.askTasks, (player) => {
  const tasks = tasksOf(player);
  known.set(player, newsOf(tasks));
  player.send(messages.tasks, [tasks]);
});

/** How tasks stood when the client last heard of them: how far one has come is no news before it is done. */
const known = new WeakMap<Player, string>();
const newsOf = (tasks: readonly messages.EstateTask[]): string => tasks.map(([, , state]) => state).join();

function tellAll(player: Player): void {
  const tasks = tasksOf(player);
  known.set(player, newsOf(tasks));
  player.send(messages.tasksChanged, [tasks]);
}
onEstate.push(tellAll);
keepsTold((player) => {
  if (levelOf(player) === 0) return;
  tellAll(player);
  tellLevel(player);
  tellProduce(player);
});

onDeed.push((player, name) => {
  const isAsked = DataCfg.rows("xianfu_task").some(({ aim }) => aim === name);
  // A client that hasn't been sent the tasks yet has no entry in `known` and is left alone. The
  // joined states differ when a task becomes DONE, not when it goes from 1 to 2 of 5.
  if (isAsked && known.has(player) && known.get(player) !== newsOf(tasksOf(player))) tellAll(player);
});

answer(messages.claimTask, (player, [id]) => player.send(messages.taskClaimed, [claimTask(player, id)]));

function claimTask(player: Player, id: number): number {
  const row = rowOf(id);
  const isDone = tasksOf(player).some(([task, , state]) => task === id && state === DONE);
  if (!row || !isDone) return REFUSED;
  // Room is tested before anything is noted, so a full bag leaves the task claimable.
  if (!hasRoom(player, row.award)) return NO_ROOM;
  today(player).paid.push(id);
  work(player).done++;
  give(player, row.award, BY_TASK);
  tellAll(player);
  tellLevel(player);
  tellProduce(player);
  return 0;
}

/** "[20#90330001#5000]": the activity that it takes, then items and their counts. */
function gradeOf(index: number): readonly [need: number, award: (readonly [number, number])[]] | null {
  const text = BlendCfg.instance.getStringParam(GRADES)?.[index];
  if (!text) return null;
  // For the example above the brackets go first, then `need` is 20 and the rest, [90330001, 5000],
  // is taken in pairs; an id without a count gets 0.
  const [need = 0, ...rest] = text.slice(1, -1).split("#").map(Number);
  return [need, rest.flatMap((id, i) => (i % 2 === 0 ? [[id, rest[i + 1] ?? 0] as const] : []))];
}

answer(messages.claimGrade, (player, [index]) => player.send(messages.gradeClaimed, [claimGrade(player, index)]));

function claimGrade(player: Player, index: number): number {
  // An index without a grade needs infinite activity, and so the test for too little activity
  // refuses it as well.
  const [need, award] = gradeOf(index) ?? [Number.POSITIVE_INFINITY, []];
  if (counted.activity(player) < need || today(player).claimed.includes(index)) return REFUSED;
  if (!hasRoom(player, award)) return NO_ROOM;
  today(player).claimed.push(index);
  give(player, award, BY_TASK);
  tellLevel(player);
  return 0;
}

veteran((player) => {
  Object.assign(today(player), { paid: [1, 2, 3], claimed: [0], done: 57 });
});
