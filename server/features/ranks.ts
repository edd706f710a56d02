/*
 * Turns daily tasks into prestige and prestige into a rank, which gives attributes, looks, a place
 * in a ranking, a daily salary and a reward for each rank reached. Only the prestige is stored;
 * the rank is worked out from it whenever it is needed. Claims check first, then note what was
 * taken, then give it and tell the client the new standing.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { XianweiRiseCfg } from "../../src/modules/config/XianweiRiseCfg";
import * as messages from "../../src/modules/magicPosition/messages";
import { PRESTIGE } from "../../src/modules/magicPosition/prestige";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looks } from "../scene/showRecord";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { DayTasks } from "./dayTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { rankings } from "./rankedBy";
import { tellLooks } from "./scene";

const RANKS = 10;
const RANKING = 128;
const { CLAIMABLE, CLAIMED } = messages;

const tasks = new DayTasks("rankTasks", () => DataCfg.rows("position_task"));

/** Ranks whose rewards have been taken, and the one whose salary was taken last. */
const standing = rolePart("rank", () => ({ prestige: 0, rewarded: [] as number[], paidOn: "", paidAs: 0 }));

/** The first rank that the prestige doesn't complete. */
function rankOf(player: Player): RowOf<"position_rise"> | undefined {
  const ranks = DataCfg.rows("position_rise");
  // A rank's prestige is its upper end, and that number still belongs to it: with ends at 60 and
  // 120, 60 is the first rank and 61 the second. Beyond the last end the last rank stays.
  return ranks.find(({ prestige }) => standing(player).prestige <= prestige) ?? ranks.at(-1);
}
/**
 * 0 while the function is closed, which also keeps attributes away and the role out of the
 * ranking.
 */
export const rankIdOf = (player: Player): number => (isFunctionOpen(player, RANKS) ? (rankOf(player)?.id ?? 0) : 0);

strengthens((player) => (rankIdOf(player) > 0 ? (rankOf(player)?.attrs ?? []) : []), "封号");
rankings.set(RANKING, rankIdOf);
looks.push((player) => ({ rise: rankIdOf(player) }));

/** Of the tasks of a deed the first that hasn't been claimed; more come after it. */
function tasksOf(player: Player): messages.TaskRecord[] {
  const open = DataCfg.rows("position_task").filter((row) => tasks.recordOf(player, row)[1] !== CLAIMED);
  return open
    .filter(({ deed }, i) => open.findIndex((row) => row.deed === deed) === i)
    .map((row) => tasks.recordOf(player, row))
    .sort(([, a], [, b]) => b - a);
}

/**
 * Compares names of days, so a new day makes the salary due again without any reset.
 */
const isPaid = (player: Player): boolean => standing(player).paidOn === days().name;

function infoOf(player: Player): messages.Standing {
  const { prestige, rewarded, paidAs } = standing(player);
  const rankId = rankOf(player)?.id ?? 0;
  // Drops the first id, as the starting rank has no reward to claim. The comparison needs ids that
  // rise along with the ranks.
  const [, ...reached] = XianweiRiseCfg.instance.ids.filter((id) => id <= rankId);
  return [
    rankId,
    prestige,
    tasksOf(player),
    [isPaid(player) ? [paidAs, CLAIMED] : [rankId, CLAIMABLE]],
    reached.map((id) => [id, rewarded.includes(id) ? CLAIMED : CLAIMABLE]),
  ];
}

const tell = (player: Player): void => player.send(messages.standingChanged, infoOf(player));

answer(messages.askStanding, (player) => player.send(messages.standing, infoOf(player)));
keepsTold(tell);
tasks.onProgress((player, record) => {
  // Later tasks of the same deed advance too, but stay untold until they are listed.
  const isListed = tasksOf(player).some(([id]) => id === record[0]);
  if (isListed && isFunctionOpen(player, RANKS)) player.send(messages.taskChanged, [record]);
});

answer(messages.claimTask, (player, [id]) => player.send(messages.taskClaimed, [claimTask(player, id)]));

function claimTask(player: Player, id: number): number {
  const task = tasks.dueOf(player, id);
  if (!task || !isFunctionOpen(player, RANKS)) return REFUSED;
  // Must be read before the prestige grows, or the rise below would go unnoticed.
  const before = rankIdOf(player);
  tasks.claim(player, task);
  for (const [item, count] of task.rewards) {
    // Prestige goes into the standing and never into the bag.
    if (item === PRESTIGE) standing(player).prestige += count;
    else give(player, [[item, count]], TOLD);
  }
  tell(player);
  // Looks and attributes hang on the rank alone, so they are sent only when it has changed.
  if (rankIdOf(player) !== before) {
    tellLooks(player);
    tellAttributes(player);
  }
  return 0;
}

answer(messages.claimSalary, (player, [rankId]) => {
  player.send(messages.salaryClaimed, [claimSalary(player, rankId)]);
});

function claimSalary(player: Player, rankId: number): number {
  const rank = rankOf(player);
  // Only the present rank pays, and once a day: who rises after being paid waits for the next day.
  if (!rank || rank.id !== rankId || isPaid(player) || !isFunctionOpen(player, RANKS)) return REFUSED;
  // Checked before the day is noted; with a full bag the salary can still be claimed later.
  if (!hasRoom(player, rank.salaries)) return NO_ROOM;
  Object.assign(standing(player), { paidOn: days().name, paidAs: rankId });
  give(player, rank.salaries, TOLD);
  tell(player);
  return 0;
}

answer(messages.claimReward, (player, [rankId]) => {
  player.send(messages.rewardClaimed, [claimReward(player, rankId)]);
});

function claimReward(player: Player, rankId: number): number {
  // Field 4 of the standing lists the reached ranks, so a claim follows just what the client was
  // shown.
  const isDue = infoOf(player)[4].some(([id, state]) => id === rankId && state === CLAIMABLE);
  // Only the first entry of the rewards is given.
  const rewards = XianweiRiseCfg.instance.getCfgById(rankId)?.rewards.slice(0, 1) ?? [];
  if (!isDue || !isFunctionOpen(player, RANKS)) return REFUSED;
  if (!hasRoom(player, rewards)) return NO_ROOM;
  standing(player).rewarded.push(rankId);
  give(player, rewards, TOLD);
  tell(player);
  return 0;
}

/** He is on his way through the third stage, with one reward left to take. */
veteran((player) => {
  const ranks = DataCfg.rows("position_rise");
  const [before, now] = [ranks[8]?.prestige ?? 0, ranks[9]?.prestige ?? 0];
  // Halfway between the ends of the ninth and tenth ranks, so the role is in the tenth. Ranks two
  // to nine count as taken, which leaves the reward of the tenth.
  standing(player).prestige = Math.round((before + now) / 2);
  standing(player).rewarded = ranks.slice(1, 9).map(({ id }) => id);
});

eachPerson((person, place) => {
  const ranks = DataCfg.rows("position_rise");
  // Two places share a rank, and each further pair stands one lower: with 20 ranks, places 0 and 1
  // get index 16, places 2 and 3 index 15. It stops at the first rank.
  standing(person).prestige = ranks[Math.max(0, ranks.length - 4 - Math.floor(place / 2))]?.prestige ?? 0;
});
