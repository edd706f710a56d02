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

const [PASSPORT, PRODUCT, PRICE_OF_TASK] = [902225, 2201, 902225];
const [OF_PURCHASE, CLAIMED] = [0, 2];

/** Groups whose rewards were taken this week. */
const taken = weekPart("festivalPassport", () => ({ groups: [] as number[] }));

const hasBought = (player: Player, since = weeks().begin): boolean => timesBought(player, PRODUCT, since) > 0;
const WEEK_MS = 7 * 86_400_000;

const tasks = new FestivalTasks({
  name: "festivalPassportTasks",
  funcId: PASSPORT,
  title: "探险宝典",
  rows: () => DataCfg.rows("operation_bible_task"),
  // What is due from the week before is paid in the next one.
  isFor: (player) => hasBought(player, weeks().begin - WEEK_MS),
});

const scoreOf = (player: Player): number => tasks.records(player).filter(([, state]) => state > 0).length;

function tell(player: Player): void {
  const infos = tasks.records(player).map((record) => {
    const need = DataCfg.getCfgById("operation_bible_task", record[0])?.need ?? 0;
    return [record[0], taskInfo(record, need)] as const;
  });
  player.send(messages.passport, [
    ...([editionOf(player), 0, weeks().end, hasBought(player)] as const),
    ...([infos, scoreOf(player), taken(player).groups] as const),
  ]);
}
tellsWithActivities(PASSPORT, tell);
tasks.onProgress(tell);
answer(messages.askPassport, (player) => isFunctionOpen(player, PASSPORT) && tell(player));

/** Takes what a finished task brings. Any other one is completed for ingots, and pays at once. */
function complete(player: Player, id: number): number {
  if (!isFunctionOpen(player, PASSPORT) || !hasBought(player)) return REFUSED;
  const due = tasks.dueOf(player, id);
  if (due) return tasks.pay(player, [due]);
  const row = tasks.rowsFor(player).find((task) => task.id === id);
  if (!row || tasks.recordOf(player, row)[1] === CLAIMED) return REFUSED;
  if (!hasRoom(player, row.award)) return NO_ROOM;
  if (!spend(player, [[INGOT, BlendCfg.instance.getIntParam(PRICE_OF_TASK)?.[0] ?? 0]])) return NO_INGOTS;
  return tasks.pay(player, [row]);
}
answer(messages.completeTask, (player, [id]) => {
  const code = complete(player, id);
  if (code === 0) tell(player);
  player.send(messages.taskCompleted, [code]);
});

function claimGroup(player: Player, type: number): number {
  const group = DataCfg.rows("operation_bible").find(
    (row) => row.templateId === editionOf(player) && row.type === type && type !== OF_PURCHASE,
  );
  const need = group?.nodes[0]?.[1] ?? Number.POSITIVE_INFINITY;
  const { groups } = taken(player);
  if (!group || !hasBought(player) || groups.includes(type) || scoreOf(player) < need) return REFUSED;
  if (!hasRoom(player, group.award)) return NO_ROOM;
  groups.push(type);
  give(player, group.award, TOLD);
  return 0;
}
answer(messages.claimGroup, (player, [type]) => {
  const code = isFunctionOpen(player, PASSPORT) ? claimGroup(player, type) : REFUSED;
  if (code === 0) tell(player);
  player.send(messages.groupClaimed, [code]);
});

sells((index) => index === PRODUCT, {
  refusal: (player) => (!isFunctionOpen(player, PASSPORT) ? REFUSED : hasBought(player) ? SOLD_OUT : 0),
  bought: tell,
});
