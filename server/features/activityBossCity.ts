/*
 * Runs a weekly trial of waves: its record for each player, tasks, attack bonus, daily ranking,
 * runs and requests. A run writes the waves passed into its leader's record, and from there come
 * the goals, the sweeps and the start in a later week. Everything reads the record through
 * recordOf, which first turns the day and the week, so going to record directly could show stale
 * numbers. Handlers work out a code, change state only when it is 0, and answer through settle.
 */
import * as messages from "../../src/modules/activityBossCity/messages";
import {
  HALO,
  MONTH_CARD,
  P,
  SUPREME,
  skinFuncIdList,
  WAVES,
  WAVES_MAP,
  WAVES_RANK,
  WAVES_SCENE,
} from "../../src/modules/activityBossCity/places";
import { ActivityBossCityCfg } from "../../src/modules/config/ActivityBossCityCfg";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ExteriorCfg } from "../../src/modules/config/ExteriorCfg";
import { systems } from "../../src/modules/ride/systems";
import { cityWavesFight } from "../fights/cityWavesFight";
import type { FloorFight } from "../fights/FloorFight";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days, renew, weeks } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { boosts } from "../scene/boosts";
import { skinStar, skinsOf } from "./appearances";
import { give, hasRoom } from "./bag";
import { copy, type Run } from "./copies";
import { deed } from "./deeds";
import { EventTasks } from "./eventTasks";
import { taskInfo } from "./festivalTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { haloRights } from "./mergedFights";
import { hasMonthCard } from "./monthCard";
import { paysPlaces } from "./paysPlaces";
import { rankings, seconds } from "./rankedBy";
import { visitOf } from "./scene";
import { tellsWithActivities } from "./schedule";
import { isSupreme } from "./supreme";
import { sendUnclaimed } from "./unclaimed";

/**
 * Handed to days and weeks alike, so that the day's count, the goals, the tasks and the ranking
 * turn at the same hour.
 */
const FRESH_AT = 5;
const RUN_MS = 30 * 60_000;
/** Of last week's best wave. */
const START_SHARE = 0.7;
const WEEK = 7 * 86_400_000;

/**
 * day and week name the period to which the numbers belong; empty at first, they match none, so
 * the first look renews them. onDuty has one skin id for each entry of skinFuncIdList, in the same
 * order, and 0 for an empty slot.
 */
const record = rolePart("activityBossCity", () => ({
  day: "",
  today: 0,
  swept: 0,
  week: "",
  best: 0,
  lastBest: 0,
  claimed: [] as number[],
  onDuty: skinFuncIdList.map(() => 0),
}));

const goals = () => DataCfg.rows("pomo_goal");

/** Goals that nobody has claimed by the end of their week come by letter. */
function recordOf(player: Player): ReturnType<typeof record> {
  const own = record(player);
  renew(own, "day", days(FRESH_AT), { today: 0, swept: 0 });
  if (own.week === weeks(FRESH_AT).name) return own;
  // Must come before the renewal, which clears best and claimed. With a best of 12 and goal 5
  // claimed, a goal at 10 is still due and one at 15 is not.
  const due = goals().filter(({ wave }) => wave <= own.best && !own.claimed.includes(wave));
  // After a longer absence, lastBest is the best of the week in which the record was last renewed,
  // not of the calendar week before.
  renew(own, "week", weeks(FRESH_AT), { lastBest: own.best, best: 0, claimed: [] });
  const rewards = due.flatMap(({ reward }) => reward);
  sendUnclaimed(player, "破魔试炼", rewards);
  return own;
}

/**
 * A last best of 6 gives 4.2 and so wave 4; 0 or 1 would give 0, which is raised to wave 1.
 */
const startOf = (player: Player): number => Math.max(1, Math.floor(START_SHARE * recordOf(player).lastBest));
const param = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];

// ---- tasks in the ancient cities, of two types that take turns

const taskType = (): number => 1 + (Math.round(weeks(FRESH_AT).begin / WEEK) % 2);

/**
 * An edition is named by its week and task type, so each week starts a new one; the name is empty
 * while the function is closed. All rows of both types are handed in, so whoever reads the records
 * has to pick the type.
 */
const tasks = new EventTasks(
  "activityBossCityTasks",
  () => DataCfg.rows("pomo_task").map((row) => ({ ...row, id: row.taskId })),
  (player) => (isFunctionOpen(player, WAVES) ? `${weeks(FRESH_AT).name}/${taskType()}` : ""),
  (player, due, edition) => {
    // The type is read from the name of the edition that has ended, since taskType() may already
    // speak of the new week.
    const rewards = due.filter(({ type }) => edition.endsWith(`/${type}`)).flatMap(({ reward }) => reward);
    sendUnclaimed(player, "破魔试炼", rewards);
  },
);

const tasksOf = (player: Player): messages.Task[] =>
  tasks.records(player).flatMap((task) => {
    const row = DataCfg.getCfgById("pomo_task", task[0]);
    // Drops the other type's tasks, and also a record whose row is gone, as its type is then
    // undefined.
    if (row?.type !== taskType()) return [];
    const [[, state, progress], gotFlag] = taskInfo(task, row.need);
    return [[[row.taskId, state, progress], gotFlag] as const];
  });

// ---- what makes one stronger inside

const systemOf = (funcId: number) => Object.values(systems).find(({ skinFuncID }) => skinFuncID === funcId);
/**
 * The halo's arrow function looks up isActive at each call, so a replacement put on haloRights, as
 * in the tests, takes effect.
 */
const privileges: readonly (readonly [funcId: number, isHeld: (player: Player) => boolean])[] = [
  [MONTH_CARD, hasMonthCard],
  [SUPREME, isSupreme],
  [HALO, (player) => haloRights.isActive(player)],
];

/**
 * Adds up four sources: skins on duty, skins owned, privileges held and tasks claimed. Only the
 * first depends on this week's task type through getFightRatio; the tasks do so because tasksOf
 * has already picked them.
 */
function bonusOf(player: Player): number {
  const table = ActivityBossCityCfg.instance;
  const quality = (skinId: number): number => ExteriorCfg.instance.getQualityById(skinId);
  const onDuty = recordOf(player).onDuty.map((id) => (id > 0 ? table.getFightRatio(id, quality(id), taskType()) : 0));
  const owned = skinFuncIdList.flatMap(({ funcId }) => {
    const system = systemOf(funcId);
    const skins = system ? skinsOf(player, system) : [];
    // Each star counts: a skin with 3 stars and a value of 2 for its quality adds 6, whether it is
    // on duty or not.
    return skins.map(([id, star]) => star * table.getBuffSkinAddValueByQuality(quality(id)));
  });
  const held = privileges.flatMap(([funcId, isHeld]) => {
    const row = table.getBuffPayList().find(({ map }) => map === funcId);
    return row && isHeld(player) ? [row.attr[1] ?? 0] : [];
  });
  // A task strengthens only once its reward has been claimed; being finished is not enough.
  const done = tasksOf(player).flatMap(([[taskId], gotFlag]) =>
    gotFlag === 1 ? [DataCfg.getCfgById("pomo_task", taskId)?.attr[1] ?? 0] : [],
  );
  return [...onDuty, ...owned, ...held, ...done].reduce((sum, share) => sum + share, 0);
}

/** It is worked out once for each run, as every blow asks for it. */
const bonuses = new WeakMap<Player, number>();
// The stored value outlives the run, so it is the check of the map that ends the bonus outside.
// What is gained during a run counts from the next one on.
boosts.push((person) => (visitOf(person)?.room.sceneId === WAVES_MAP ? (bonuses.get(person) ?? 0) : 0));

// ---- what a player is told

function tell(player: Player): void {
  const { best, today, swept, claimed, onDuty } = recordOf(player);
  // 2 is claimed, 1 can be claimed, 0 is not reached. Claimed is asked first, because a claimed
  // goal is also a reached one.
  const states = goals().map(({ wave }) => [wave, claimed.includes(wave) ? 2 : best >= wave ? 1 : 0] as const);
  const [sweeps = 0] = param(P.sweeps);
  player.send(messages.PomoGetInfoRes, [
    best,
    startOf(player),
    today,
    sweeps - swept,
    onDuty,
    taskType(),
    tasksOf(player),
    states,
    weeks(FRESH_AT).end,
  ]);
}
answer(messages.PomoGetInfo, (player) => isFunctionOpen(player, WAVES) && tell(player));
tellsWithActivities(WAVES, tell);
tasks.onProgress((player) => isFunctionOpen(player, WAVES) && tell(player));

/** Sample people come as far each day. */
const usual = new WeakMap<Player, number>();

// Sample people keep their fixed number, even if it is 0; everybody else stands by the best wave
// of the day.
rankings.set(WAVES_RANK, (player) => usual.get(player) ?? recordOf(player).today);
// Works the bonus out afresh, since bonuses only knows those who have led a run.
seconds.set(WAVES_RANK, bonusOf);
// The period has to be the one by which recordOf clears today.
paysPlaces({ rankType: WAVES_RANK, period: days(FRESH_AT) });

// ---- a run

const fights = new WeakMap<Run, FloorFight>();

copy([WAVES_SCENE], {
  ms: RUN_MS,
  mayEnter: (player, { level }) => (isFunctionOpen(player, WAVES) && level === 1 ? 0 : NOT_OPEN),
  course(run) {
    // The one place where the bonus is stored; a run that skipped it would fight with an old value
    // or with none.
    bonuses.set(run.leader, bonusOf(run.leader));
    const fight = cityWavesFight(run, startOf(run.leader), recordOf(run.leader).best, (wave) => {
      // Fetched anew for each wave, as the day or week may turn during the run; the wave then
      // counts for the new period.
      const own = recordOf(run.leader);
      // A worse run takes nothing away: with 12 today and a best of 32, wave 21 makes today 21 and
      // leaves the best at 32.
      Object.assign(own, { today: Math.max(own.today, wave), best: Math.max(own.best, wave) });
      tell(run.leader);
    });
    // Kept so that won can ask the fight how far it came.
    fights.set(run, fight);
    return fight;
  },
  counts: () => true,
  won(player, run) {
    const passed = fights.get(run)?.passed ?? 0;
    // Who falls on the wave where he has begun has passed none.
    const waves = passed >= startOf(player) ? passed : 0;
    tell(player);
    // Who is no longer in the run gets the new numbers, but not the result.
    if (run.has(player)) player.send(messages.PomoCopyResolution, [run.passedMs, waves, 0]);
    // The end of a run pays nothing itself; rewards come through goals, sweeps and places.
    return { rewards: [] };
  },
});

// ---- what a player does

/** The code, and what has changed goes out behind it. */
function settle(player: Player, code: number, send: () => void): void {
  send();
  if (code === 0) tell(player);
}

answer(messages.PomoSetSkin, (player, [wanted]) => {
  const own = recordOf(player);
  // A skin must belong to the system of its own slot and have at least one star; 0 empties the
  // slot.
  const isOwned = skinFuncIdList.every(({ funcId }, slot) => {
    const [skinId = 0, system] = [wanted[slot], systemOf(funcId)];
    return skinId === 0 || (system !== undefined && skinStar(player, system, skinId) > 0);
  });
  // A list that is too short passes the check above, because missing entries count as 0, so the
  // length is compared here.
  const code = isOwned && wanted.length === skinFuncIdList.length && isFunctionOpen(player, WAVES) ? 0 : REFUSED;
  if (code === 0) own.onDuty = [...wanted];
  // Reads onDuty after the change, so a refusal sends back the old slots.
  settle(player, code, () => player.send(messages.PomoSetSkinRes, [code, own.onDuty]));
});

answer(messages.PomoGetReward, (player, [wave]) => {
  const own = recordOf(player);
  // Finds a goal only if it is reached and unclaimed, so claiming twice ends as REFUSED.
  const goal = goals().find((row) => row.wave === wave && own.best >= wave && !own.claimed.includes(wave));
  // A full bag leaves the goal unclaimed, and he can ask again once there is room.
  const code = !goal || !isFunctionOpen(player, WAVES) ? REFUSED : hasRoom(player, goal.reward) ? 0 : NO_ROOM;
  if (goal && code === 0) {
    own.claimed.push(wave);
    give(player, goal.reward, TOLD);
  }
  settle(player, code, () => player.send(messages.PomoGetRewardRes, [code, wave]));
});

answer(messages.PomoTaskReward, (player, [taskId]) => {
  const task = tasks.dueOf(player, taskId);
  // Without a task the type is undefined and equals neither 1 nor 2, so this is false too.
  const isDue = task?.type === taskType() && isFunctionOpen(player, WAVES);
  const code = !task || !isDue ? REFUSED : hasRoom(player, task.reward) ? 0 : NO_ROOM;
  if (task && code === 0) {
    tasks.claim(player, task);
    give(player, task.reward, TOLD);
  }
  settle(player, code, () => player.send(messages.PomoTaskRewardRes, [code, taskId]));
});

answer(messages.PomoSweepCopy, (player) => {
  const own = recordOf(player);
  const [sweeps = 0] = param(P.sweeps);
  const list = param(P.sweepRewards);
  // The list alternates between an item and its amount per wave, and amounts are rounded up: [7,
  // 0.5, 8, 2] with a best of 5 gives 3 of item 7 and 10 of item 8.
  const rewards = list.flatMap((id, i) =>
    i % 2 === 0 ? [[id, Math.ceil((list[i + 1] ?? 0) * own.best)] as const] : [],
  );
  const isPossible = isFunctionOpen(player, WAVES) && own.best > 0;
  // Without a wave passed this week there is nothing to sweep by, whatever last week brought.
  const code = !isPossible ? REFUSED : own.swept >= sweeps ? NOTHING_LEFT : hasRoom(player, rewards) ? 0 : NO_ROOM;
  if (code === 0) {
    own.swept++;
    give(player, rewards, TOLD);
  }
  settle(player, code, () => player.send(messages.PomoSweepCopyRes, [code]));
});

/** He has skins on duty, but not the best; of the first city's tasks one is done, one waits, one is under way. */
veteran((player) => {
  if (player.role.account === BACHELOR) return;
  const own = recordOf(player);
  // This makes him start at wave 21, and goals from 11 to 32 wait to be claimed.
  Object.assign(own, { best: 32, lastBest: 30, today: 12, claimed: [5, 10] });
  own.onDuty = skinFuncIdList.map(({ funcId }, slot) => {
    const system = systemOf(funcId);
    // The first three slots take the first skin owned in their system, or 0 without one; the
    // others stay empty.
    return slot < 3 && system ? (skinsOf(player, system)[0]?.[0] ?? 0) : 0;
  });
  const ofWeek = tasksOf(player).map(([[taskId]]) => DataCfg.getCfgById("pomo_task", taskId));
  const [first, second] = ofWeek;
  if (!first || !second) return;
  // Where both tasks count the same deed and the first needs no more than the second, this
  // finishes both.
  deed(first.deed)(player, second.need);
  // Marks the first as claimed without paying it. The table's row has no id, which the rows given
  // to EventTasks do have, so it is added.
  tasks.claim(player, { ...first, id: first.taskId });
});

// Two waves fewer for each place: place 0 has 38, place 5 has 28, and from place 19 on it is 0.
eachPerson((person, place) => usual.set(person, Math.max(0, 38 - 2 * place)));
