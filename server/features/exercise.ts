/*
 * Turns the points of daily exercise tasks into cultivation levels and into steps of a daily
 * reward. A claimed task adds its points twice: to `today`, which opens the day's steps, and to
 * `points`, which `gain` spends on levels. The level then feeds the attributes and softens blows
 * from those of a lower level. `exerciseOf` has to come before any use of `today` or `claimed`,
 * because it resets them on a new day, while level and points stay.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ExerciseCfg } from "../../src/modules/config/ExerciseCfg";
import { FIRST_LEVEL } from "../../src/modules/exercise/ExerciseModel";
import * as messages from "../../src/modules/exercise/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { softenings } from "../scene/softenings";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { DayTasks } from "./dayTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { growth } from "./player";

const EXERCISE = 901305;
/** Its own dialog shows what a level brings. */
const SILENT = 0;
const DAMAGE_CUT = 42002;
const { State } = messages;
const [ATTACK, LIFE, DEFENCE] = [1, 2, 3];

const tasks = new DayTasks("exerciseTasks", () => DataCfg.rows("lilian_task"));

const part = rolePart("exercise", () => ({
  level: FIRST_LEVEL,
  points: 0,
  /** The points of the latest day, and how many of its rewards have been taken. */
  day: "",
  today: 0,
  claimed: 0,
}));

function exerciseOf(player: Player) {
  return renew(part(player), "day", days(), { today: 0, claimed: 0 });
}

export const cultivationOf = (player: Player): number => part(player).level;

strengthens((player) => {
  const row = ExerciseCfg.instance.getZLLCfgByLev(part(player).level);
  if (!row || !isFunctionOpen(player, EXERCISE)) return [];
  return [
    [ATTACK, row.attack],
    [LIFE, row.hp],
    [DEFENCE, row.defence],
  ];
});

softenings.push((struck, by) => {
  // Equal levels give nothing, and the function has to be open for the one who is struck; whether
  // it is open for the other doesn't matter.
  const isHigher = isFunctionOpen(struck, EXERCISE) && cultivationOf(struck) > cultivationOf(by);
  return isHigher ? (BlendCfg.instance.getIntParam(DAMAGE_CUT)?.[0] ?? 0) : 0;
});

/** The day's reward that is next, or the last one when all have been taken. */
function dayOf(player: Player) {
  // The hundreds of the rebirth choose the list of steps: 305 gives era 3, for example.
  const era = Math.floor(growth(player).rebirth / 100);
  const { today, claimed } = exerciseOf(player);
  // `claimed` doubles as the position: with 2 taken, step 3 is looked up, and it is done once
  // `today` reaches its need.
  const next = ExerciseCfg.instance.getLLDayCfgByEraLevAndLev(era, claimed + 1);
  if (next) return { row: next, step: claimed + 1, state: today >= next.need ? State.done : State.underWay };
  return { row: null, step: claimed, state: State.claimed };
}

/** What can be claimed comes first, what has been claimed last. */
function infoOf(player: Player): messages.Exercise {
  if (!isFunctionOpen(player, EXERCISE)) return [[], 0, 1, State.underWay, FIRST_LEVEL, 0, 0];
  const order = [State.done, State.underWay, State.claimed] as readonly number[];
  const records = tasks.records(player).sort(([, a], [, b]) => order.indexOf(a) - order.indexOf(b));
  const { level, points, today } = exerciseOf(player);
  const { step, state } = dayOf(player);
  return [records, today, step, state, level, points, 0];
}

const tell = (player: Player): void => player.send(messages.exerciseChanged, infoOf(player));

answer(messages.askExercise, (player) => player.send(messages.exercise, infoOf(player)));
keepsTold(tell);
tasks.onProgress((player, record) => {
  if (isFunctionOpen(player, EXERCISE)) player.send(messages.exerciseTaskChanged, [record]);
});

answer(messages.claimExerciseTask, (player, [id]) => {
  const task = tasks.dueOf(player, id);
  const isDue = task !== null && isFunctionOpen(player, EXERCISE);
  if (isDue) {
    // Claimed first, so that the messages sent by `gain` already show the task as claimed.
    tasks.claim(player, task);
    exerciseOf(player).today += task.points;
    gain(player, task.points);
  }
  player.send(messages.exerciseTaskClaimed, [isDue ? 0 : REFUSED]);
});

/** Every level that is passed brings its own rewards, and the client hears of each. */
function gain(player: Player, points: number): void {
  const mine = exerciseOf(player);
  const before = mine.level;
  mine.points += points;
  // Surplus points carry over, so one task can pass several levels. At the last level `next` is
  // missing, and the points pile up unspent.
  for (;;) {
    const row = ExerciseCfg.instance.getZLLCfgByLev(mine.level);
    const next = ExerciseCfg.instance.getNextCfgByCurrLev(mine.level);
    if (!row || !next || mine.points < row.points) break;
    mine.points -= row.points;
    mine.level = next.id;
    give(player, row.rewards, SILENT);
    tell(player);
  }
  // Without a new level the loop has told nothing yet. With one it has, and what remains are the
  // attributes, which depend on the level.
  if (mine.level === before) tell(player);
  else tellAttributes(player);
}

answer(messages.claimExerciseDay, (player) => player.send(messages.exerciseDayClaimed, [claimDay(player)]));

function claimDay(player: Player): number {
  const { row, state } = dayOf(player);
  if (!row || state !== State.done || !isFunctionOpen(player, EXERCISE)) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  // Raised before `tell`, which then shows the step that follows. A player without room was turned
  // away above and keeps his claim.
  exerciseOf(player).claimed++;
  give(player, row.rewards, TOLD);
  tell(player);
  return 0;
}

/** He is on his way to the fourth grade of the second stage, and today's third reward waits. */
veteran((player) => {
  const mine = exerciseOf(player);
  const era = Math.floor(growth(player).rebirth / 100);
  const need = ExerciseCfg.instance.getLLDayCfgByEraLevAndLev(era, 3)?.need ?? 0;
  // Ten points above the need of the third step, with two taken, make that step claimable. The
  // level's own points are set to 60 percent of what 203 takes.
  Object.assign(mine, { level: 203, today: need + 10, claimed: 2 });
  mine.points = Math.round((ExerciseCfg.instance.getZLLCfgByLev(203)?.points ?? 0) * 0.6);
});
