/*
 * Runs a festival in two halves: tasks whose awards are claimed together, and a shooting game with
 * levels, limited tries and score targets. Requests come in through the answer calls, change what
 * is kept for the player, and a success is followed by a message with the new state. Entering the
 * game's scene notes the level, and a later report of a passed level is weighed against that note,
 * the week's scores and the tries left. Both halves are shut while function 902606 is closed to
 * the player.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { MiniGameCfg } from "../../src/modules/config/MiniGameCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SHOOTING } from "../../src/modules/miniGame/games";
import * as messages from "../../src/modules/moonday/messages";
import { INGOT } from "../../src/modules/player/currencies";
import { buyTries } from "../../src/modules/store/messages";
import { type Player, rolePart } from "../game/Player";
import { dayPart, weekPart, weeks } from "../game/periods";
import { NO_INGOTS, NO_ROOM, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { Room } from "../scene/Room";
import { give, hasRoom, spend } from "./bag";
import { EventTasks } from "./eventTasks";
import { taskInfo } from "./festivalTasks";
import { isFunctionOpen } from "./functions";
import { LISTED, TOLD } from "./gains";
import { GAME_TYPE, visitOf } from "./scene";
import { tellsWithActivities } from "./schedule";
import { sendUnclaimed } from "./unclaimed";

const [GAME, TRIES, BUYING] = [902606, 310001, 310002];

const tasks = new EventTasks(
  "moonTasks",
  () => DataCfg.rows("moon_task"),
  (player) => (isFunctionOpen(player, GAME) ? weeks().name : ""),
  (player, due) => {
    // The awards of all due rows are joined into one list, so a single call covers them however
    // many tasks were left.
    sendUnclaimed(
      player,
      "佳节任务",
      due.flatMap(({ award }) => award),
    );
  },
);

function tellTasks(player: Player): void {
  if (!isFunctionOpen(player, GAME)) return;
  const infos = tasks.records(player).map((record) => {
    // A record whose row is gone from the table is still told, with 0 as its need.
    return [record[0], taskInfo(record, DataCfg.getCfgById("moon_task", record[0])?.need ?? 0)] as const;
  });
  player.send(messages.tasks, [weeks().end, infos]);
}
tellsWithActivities(GAME, tellTasks);
tasks.onProgress(tellTasks);
answer(messages.askTasks, tellTasks);

function claim(player: Player): number {
  // Everything due is claimed together or nothing is: room is checked for the joined awards before
  // the first task is marked, so NO_ROOM leaves the tasks as they were.
  const due = DataCfg.rows("moon_task").filter(({ id }) => tasks.dueOf(player, id) !== null);
  const items = due.flatMap(({ award }) => award);
  if (due.length === 0 || !isFunctionOpen(player, GAME)) return REFUSED;
  if (!hasRoom(player, items)) return NO_ROOM;
  for (const row of due) tasks.claim(player, row);
  give(player, items, TOLD);
  tellTasks(player);
  return 0;
}
answer(messages.claimTasks, (player) => player.send(messages.tasksClaimed, [claim(player)]));

// ---- the game: who plays it tells how it went

const tries = dayPart("moonTries", () => ({ used: 0, bought: 0 }));
/** The best score of each level that was passed. */
const passed = weekPart("moonLevels", () => ({ scores: {} as Record<number, number> }));

/** Who is on the river when a new week begins may still win the level that he had reached. */
const begun = rolePart("moonBegun", () => ({ level: 0 }));

/**
 * Level 3 is open once scores[2] exists. A score of 0 is enough, as the test is for undefined.
 */
const isReached = (player: Player, level: number): boolean =>
  level === 1 || passed(player).scores[level - 1] !== undefined;

Room.guests.push({
  entered: (room, { player }) => {
    if (SceneCfg.instance.getSceneType(room.sceneId) !== GAME_TYPE) return;
    const [game, level] = visitOf(player)?.params.map(Number) ?? [];
    if (game === SHOOTING && level && isReached(player, level)) begun(player).level = level;
  },
});

const triesLeft = (player: Player): number => {
  const { used, bought } = tries(player);
  // With 3 free tries, 2 bought and 4 used, 1 is left. A missing setting gives no free tries.
  return (BlendCfg.instance.getIntParam(TRIES)?.[0] ?? 0) + bought - used;
};

function tellGame(player: Player): void {
  if (!isFunctionOpen(player, GAME)) return;
  const scores = Object.entries(passed(player).scores).map(([level, score]) => [Number(level), score] as const);
  player.send(messages.game, [0, 0, weeks().end, triesLeft(player), tries(player).bought, scores]);
}
tellsWithActivities(GAME, tellGame);
answer(messages.askGame, tellGame);

function buy(player: Player, count: number): number {
  // Without the setting the limit is 0, so a purchase ends at NOTHING_LEFT before the price
  // matters.
  const [most = 0, price = 0] = BlendCfg.instance.getIntParam(BUYING) ?? [];
  const part = tries(player);
  if (count < 1 || !isFunctionOpen(player, GAME)) return REFUSED;
  if (part.bought + count > most) return NOTHING_LEFT;
  // Paying is the last check, so a refused purchase costs nothing.
  if (!spend(player, [[INGOT, price * count]])) return NO_INGOTS;
  part.bought += count;
  tellGame(player);
  return 0;
}
answer(buyTries, (player, [count]) => player.send(messages.triesBought, [buy(player, count)]));

/** The client alone has played. The level itself brings something, and so does each target that the score reaches. */
answer(messages.levelPassed, (player, [level, score, isSweep]) => {
  const targets = DataCfg.rows("moon_target").filter((row) => row.level === level);
  const { scores } = passed(player);
  const mayWin = isReached(player, level) || begun(player).level === level;
  if (targets.length === 0 || !mayWin || triesLeft(player) <= 0 || !isFunctionOpen(player, GAME)) return;
  if (isSweep && scores[level] === undefined) return;
  // A sweep is paid by the best score already kept; a played level by the reported one, cut to a
  // whole number of at least 0, so 299.7 counts as 299 and -5 as 0.
  const counted = isSweep ? (scores[level] ?? 0) : Math.max(0, Math.trunc(score));
  const items = targets.flatMap((row) => (row.score <= counted ? row.reward : []));
  items.push(...(MiniGameCfg.instance.getRewardsShow(SHOOTING, level) ?? []));
  tries(player).used++;
  // The best score doesn't fall: 180 after 300 leaves 300. Storing even a 0 opens the next level.
  scores[level] = Math.max(scores[level] ?? 0, counted);
  give(player, items, LISTED);
  tellGame(player);
});
/** All that a level brings comes when it is passed. */
answer(messages.claimLevel, (player) => player.send(messages.levelClaimed, [REFUSED]));

veteran((player) => {
  // Two passed levels leave level 3 as the next one to win.
  passed(player).scores = { 1: 300, 2: 180 };
});
