/*
 * Leads each role through the task table one row at a time, with the last row repeating daily.
 * recordOf derives the current state from the stored progress, the level and the gates, and the
 * other functions decide by its result. Kills and client reports change the count, a claim moves
 * the place on, and tell sends the record if it differs from the one last sent. All of it relies
 * on the order of the table's rows.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { dayNumber } from "../../src/modules/player/dayNumber";
import {
  ADDED,
  askTasks,
  CHANGED,
  claimTask,
  clientTaskAnswered,
  clientTaskDone,
  DONE,
  REMOVED,
  type TaskRecord,
  taskClaimed,
  tasks,
  tasksChanged,
  UNDER_WAY,
} from "../../src/modules/task/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import type { Beast } from "../scene/Beast";
import { Room } from "../scene/Room";
import { give, hasRoom } from "./bag";
import { reached } from "./functions";
import { onGate, passedGates } from "./gates";
import { growth } from "./player";

const LEVEL = 1;
const GATES = 2;
const KILLS = 33;
const CLIENT = 1000;
const GAINED_BY_TASK = 4;
const NOT_DONE = 11042;
const DAY_STARTS_AT = 5;

/** For the daily task: on which day the count was made, and which day's reward has been claimed. */
const progress = rolePart("tasks", () => ({ place: 0, count: 0, countedOn: 0, claimedOn: 0 }));

// Veterans stand at the last row, which makes the daily task theirs at once.
veteran((player) => {
  progress(player).place = DataCfg.rows("task").length - 1;
});

/**
 * Numbers days from the role's creation and turns at five, so four in the morning still has
 * yesterday's number.
 */
const today = ({ role }: Player): number => dayNumber(role.createdAt, clock.now(), DAY_STARTS_AT);

const rowOf = (player: Player): RowOf<"task"> | undefined => DataCfg.rows("task")[progress(player).place];
const isLast = (player: Player): boolean => progress(player).place === DataCfg.rows("task").length - 1;

/** The task as it stands now. */
function recordOf(player: Player): TaskRecord | null {
  const row = rowOf(player);
  const [kind = 0, params = []] = row?.conditions[0] ?? [];
  if (!row) return null;
  // A client task carries no amount of its own; one report completes it.
  const goal = kind === CLIENT ? 1 : (params[0] ?? 0);
  // Level and gates are read live, so such a task may be done the moment it appears. Other kinds
  // fall through to the stored count.
  const done = { [LEVEL]: growth(player).level, [GATES]: passedGates(player) }[kind] ?? progress(player).count;
  const isOld = isLast(player) && progress(player).countedOn !== today(player);
  // Being done is tested before age, so a finished daily task keeps its state overnight. With a
  // goal of 2, a count of 1 from yesterday reads 0, while 2 stays 2. Anything above the goal is
  // cut to it.
  const count = done >= goal ? goal : isOld ? 0 : done;
  return [row.id, count >= goal ? DONE : UNDER_WAY, [[kind, count, goal]]];
}

/** The last task begins anew every morning. What is done waits for its claim; after that the task rests for the day. */
function countKill(player: Player, beast: Beast): void {
  // An optional second parameter narrows the task to bosses of one lair; without it any beast
  // counts.
  const lair = rowOf(player)?.conditions[0]?.[1][1] ?? 0;
  if (lair > 0 && !(beast.row.home === lair && beast.row.bossType > 0)) return;
  const part = progress(player);
  const [, state, [node] = []] = recordOf(player) ?? [];
  const rests = isLast(player) && part.claimedOn === today(player);
  if (!node || node[0] !== KILLS || state === DONE || rests) return;
  // Adds to the count in the record and not to part.count, since the record already reads 0 for an
  // earlier day. Yesterday's 1 thus becomes 1 today and not 2.
  part.count = node[1] + 1;
  part.countedOn = today(player);
}

/** Conditions name a main task by the number in its id. */
reached.set(3, (player, task) => {
  const place = DataCfg.rows("task").findIndex(({ id }) => id === `m${task}`);
  const now = progress(player).place;
  // Finished means passed, or current and done but not yet claimed. An unknown task gives a place
  // of -1 and never counts as finished.
  const isFinished = place >= 0 && (place < now || (place === now && recordOf(player)?.[1] === DONE));
  return isFinished ? task : 0;
});

/**
 * The record last sent to each player, as text. Every path that sends one updates it, or tell
 * would repeat the message.
 */
const told = new WeakMap<Player, string>();

/** The client hears of the task whenever something about it has changed. */
function tell(player: Player): void {
  const task = recordOf(player);
  const news = JSON.stringify(task);
  if (!task || told.get(player) === news) return;
  told.set(player, news);
  player.send(tasksChanged, [[[CHANGED, task]]]);
}

answer(askTasks, (player) => {
  const task = recordOf(player);
  told.set(player, JSON.stringify(task));
  player.send(tasks, [task ? [task] : []]);
});

answer(claimTask, (player, [id]) => {
  const task = recordOf(player);
  const rewards = rowOf(player)?.rewards ?? [];
  // The id must be that of the current task, so a repeated claim fails once the place has moved
  // on. The daily task keeps its id, but its count is back at 0 by then.
  if (!task || task[0] !== id || task[1] !== DONE) return player.send(taskClaimed, [NOT_DONE]);
  if (!hasRoom(player, rewards)) return player.send(taskClaimed, [NO_ROOM]);
  const role = progress(player);
  // The day of the count is what gets claimed, not today. A task done on day 2 and claimed on day
  // 3 leaves the kills of day 3 free to count. The place stays, so it never runs past the last
  // row.
  if (isLast(player)) role.claimedOn = role.countedOn;
  else role.place++;
  // Without this the next task would begin with the kills of this one.
  role.count = 0;
  player.send(taskClaimed, [0]);
  give(player, rewards, GAINED_BY_TASK);
  // Read after the rewards are given, so that a level or other value they change is already in the
  // new record.
  const next = recordOf(player);
  if (!next) return;
  told.set(player, JSON.stringify(next));
  player.send(tasksChanged, [
    [
      [REMOVED, task],
      [ADDED, next],
    ],
  ]);
});

answer(clientTaskDone, (player, [id]) => {
  const task = recordOf(player);
  // Only a client task that is current and still open may be reported. Otherwise a client could
  // set the count of a kill task.
  const isAsked = task?.[0] === id && task[1] === UNDER_WAY && task[2][0]?.[0] === CLIENT;
  player.send(clientTaskAnswered, [isAsked ? 0 : NOT_DONE]);
  if (!isAsked) return;
  progress(player).count = 1;
  tell(player);
});

Room.guests.push({
  killed: (_room, beast, { player }) => {
    // Kills by fighters that belong to no player change no task.
    if (!player) return;
    countKill(player, beast);
    tell(player);
  },
});
// Passing a gate stores nothing here; the record reads the gates live, so telling is enough.
onGate.push(tell);
