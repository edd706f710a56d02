/*
 * Runs a weekly passport that is bought with a payment and then rewards tasks, and groups of
 * rewards by the number of tasks done. Everything hangs on `hasBought`, which is asked anew each
 * time instead of being stored. Finished tasks make up the score, the score opens groups, and
 * `taken` remembers which groups were claimed. `tell` sends the whole state after progress, claims
 * and the purchase, and what is still due goes to `sendsUnclaimed`.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/cizhouPassport/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { INGOT } from "../../src/modules/player/currencies";
import type { Player } from "../game/Player";
import { weekPart, weeks } from "../game/periods";
import { NO_INGOTS, NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom, spend } from "./bag";
import { FestivalTasks, taskInfo } from "./festivalTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { sells, timesBought } from "./recharge";
import { editionOf, tellsWithActivities } from "./schedule";
import { sendsUnclaimed } from "./unclaimed";

/**
 * The first and the last are the same number in different roles: one opens the function, the other
 * names the parameter with the price of a task.
 */
const [PASSPORT, PRODUCT, PRICE_OF_TASK] = [902225, 2201, 902225];
/**
 * Groups of type 0 are kept out of `groupsDue`, so `claimGroup` can't hand them out.
 */
const [OF_PURCHASE, CLAIMED] = [0, 2];
const TITLE = "探险宝典";

/** Groups whose rewards were taken this week. */
const taken = weekPart("festivalPassport", () => ({ groups: [] as number[] }));

/**
 * Just purchases since the begin of this week count, so the passport has to be bought again in the
 * next.
 */
const hasBought = (player: Player): boolean => timesBought(player, PRODUCT, weeks().begin) > 0;

const tasks = new FestivalTasks({
  name: "festivalPassportTasks",
  funcId: PASSPORT,
  title: TITLE,
  rows: () => DataCfg.rows("operation_bible_task"),
  isFor: hasBought,
});

/**
 * Counts tasks that are finished as well as those already claimed, so taking a reward doesn't
 * lower the score.
 */
const scoreOf = (player: Player): number => tasks.records(player).filter(([, state]) => state > 0).length;

function tell(player: Player): void {
  const infos = tasks.records(player).map((record) => {
    const need = DataCfg.getCfgById("operation_bible_task", record[0])?.need ?? 0;
    return [record[0], taskInfo(record, need)] as const;
  });
  player.send(messages.passport, [
    editionOf(player),
    0,
    weeks().end,
    hasBought(player),
    infos,
    scoreOf(player),
    taken(player).groups,
  ]);
}
tellsWithActivities(PASSPORT, tell);
tasks.onProgress(tell);
answer(messages.askPassport, (player) => isFunctionOpen(player, PASSPORT) && tell(player));

/** Takes what a finished task brings. Any other one is completed for ingots, and pays at once. */
function complete(player: Player, id: number): number {
  if (!isFunctionOpen(player, PASSPORT) || !hasBought(player)) return REFUSED;
  const due = tasks.dueOf(player, id);
  // A finished task pays without costing ingots. What follows is for unfinished ones.
  if (due) return tasks.pay(player, [due]);
  const row = tasks.rowsFor(player).find((task) => task.id === id);
  // A claimed task isn't due either, so it must be caught here, or ingots could buy its reward a
  // second time.
  if (!row || tasks.recordOf(player, row)[1] === CLAIMED) return REFUSED;
  // Asked before the ingots are spent, so that nobody pays for a reward that finds no room.
  if (!hasRoom(player, row.award)) return NO_ROOM;
  if (!spend(player, [[INGOT, BlendCfg.instance.getIntParam(PRICE_OF_TASK)?.[0] ?? 0]])) return NO_INGOTS;
  return tasks.pay(player, [row]);
}
answer(messages.completeTask, (player, [id]) => {
  const code = complete(player, id);
  if (code === 0) tell(player);
  player.send(messages.taskCompleted, [code]);
});

/** The groups whose rewards wait for the player. */
function groupsDue(player: Player): readonly RowOf<"operation_bible">[] {
  if (!hasBought(player)) return [];
  const [edition, score, { groups }] = [editionOf(player), scoreOf(player), taken(player)];
  // A group is due once the score reaches the second number of its first node. With a 5 there, a
  // score of 4 isn't enough. A row without nodes is never due.
  return DataCfg.rows("operation_bible").filter(
    ({ templateId, type, nodes }) =>
      templateId === edition &&
      type !== OF_PURCHASE &&
      !groups.includes(type) &&
      score >= (nodes[0]?.[1] ?? Number.POSITIVE_INFINITY),
  );
}

sendsUnclaimed(weeks(), TITLE, (player) => {
  const due = tasks.allDue(player);
  // The items are gathered before the tasks are claimed, while both lists still show what is open.
  const items = [...due, ...groupsDue(player)].flatMap(({ award }) => award);
  for (const task of due) tasks.claim(player, task);
  return items;
});

function claimGroup(player: Player, type: number): number {
  // A group already taken is no longer due, so a second claim ends in a refusal.
  const group = groupsDue(player).find((row) => row.type === type);
  if (!group) return REFUSED;
  if (!hasRoom(player, group.award)) return NO_ROOM;
  // Without this mark the group would stay due and could be claimed again.
  taken(player).groups.push(type);
  give(player, group.award, TOLD);
  return 0;
}
answer(messages.claimGroup, (player, [type]) => {
  const code = isFunctionOpen(player, PASSPORT) ? claimGroup(player, type) : REFUSED;
  if (code === 0) tell(player);
  player.send(messages.groupClaimed, [code]);
});

sells((index) => index === PRODUCT, {
  // 0 lets the purchase go ahead. A second one in the same week is sold out, since `hasBought` is
  // true by then.
  refusal: (player) => (!isFunctionOpen(player, PASSPORT) ? REFUSED : hasBought(player) ? SOLD_OUT : 0),
  bought: tell,
});
