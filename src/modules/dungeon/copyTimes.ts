import { GlobalData } from "../../base/GlobalData";
import { DailyDungeonModel } from "../dailyDungeon/DailyDungeonModel";
import { dailyCopies } from "../dailyDungeon/dailyCopies";
import { priceOfAll } from "../dailyDungeon/sweepFees";
import { DailyTaskModel, type TimesOfDay } from "../dailyTask/DailyTaskModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { BOUND_INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CROSS_BOSSES } from "./bossPlaces";
import { DungeonModel } from "./DungeonModel";
import { checkHasTicketBySceneId } from "./DungeonUtil";
import type { TimesRow } from "./messages";

const CROSS_BOSS_FUNCTION = 41;
/** The tab of the material copies lights for one spelling, the entry of the hall for the other. */
const MATERIAL_POINTS = ["DailyDungeonRP", "dailyDungeonRP"] as const;

const lit = [...dailyCopies.values()].filter(({ redPoint }) => redPoint);
const trials = lit.filter(({ material }) => !material);
const materials = lit.filter(({ material }) => material);

/** The daily list shows how often each copy can still be entered. */
export function initTimesTable(): void {
  DungeonModel.instance.timesTable ??= new Map();
  const list = DailyTaskModel.instance;
  for (const { funcId } of lit) list.regist(funcId, list, getTimeInfo);
  list.regist(CROSS_BOSS_FUNCTION, list, getBossTimeInfo);
}

function getTimeInfo(funcId: number): TimesOfDay | null {
  const row = DungeonModel.instance.timesTable?.get(lit.find((copy) => copy.funcId === funcId)?.mapId ?? 0);
  return row ? [row[6], row[5] + row[7]] : null;
}

function getBossTimeInfo(): TimesOfDay | null {
  const times = DungeonModel.instance.bosses.getBossTimesBySceneType(CROSS_BOSSES);
  return times && [times[2], times[1]];
}

export function updateTimes(rows: readonly TimesRow[]): void {
  const table = (DungeonModel.instance.timesTable ??= new Map());
  for (const row of rows) table.set(row[0], row);
  checkCopyTimesRP();
  GlobalData.dispatcher.event("DUNGEON_TIMES_UPDATE");
}

/** Whether a copy has something to offer: a fight, with `checkSaodang` also a sweep that the player can pay. */
export function checkLilianDupRP(funcId: number, mapId: number, checkSaodang = false): boolean {
  if (checkHasTicketBySceneId(mapId)) return true;
  const row = DungeonModel.instance.timesTable?.get(mapId);
  const functions = FuncOpenModel.instance;
  if (!row || !functions.getFuncIsOpen(funcId) || !functions.getFuncNeedShow(funcId)) return false;
  const [, , , , , challenges, left, sweeps] = row;
  if (trials.some((trial) => trial.funcId === funcId)) return left > 0;
  if (left >= challenges + sweeps) return true;
  const [fee] = DailyDungeonModel.instance.getNum(mapId, Math.max(0, sweeps - 1), sweeps);
  return checkSaodang && left > 0 && PlayerModel.instance.getCurrencyById(BOUND_INGOT) >= fee;
}

/** Runs whenever the table, the player's ingots or his functions change. */
export function checkCopyTimesRP(): void {
  if (!DungeonModel.instance.timesTable) return;
  const points = RedPointCtrl.instance;
  for (const { funcId, mapId, redPoint = "" } of trials) {
    points.setRPProperty(redPoint, checkLilianDupRP(funcId, mapId));
  }
  const hasMaterial = materials.some(({ funcId, mapId }) => checkLilianDupRP(funcId, mapId, true));
  for (const name of MATERIAL_POINTS) points.setRPProperty(name, hasMaterial);
}

/** What all sweeps that are left would cost (type 1), or how many copies can still be entered, and how often in all. */
export function getSdMoneyOrCishu(
  type: number,
  mapIds: readonly number[],
): [sum: number, hasUnpassed: boolean, left: number] {
  const rows = [...(DungeonModel.instance.timesTable?.values() ?? [])].filter(([mapId]) => mapIds.includes(mapId));
  const passed = rows.filter((row) => row[9]);
  const sum = passed.reduce((total, [mapId, , , , , , left, sweeps]) => {
    if (type === 1) return total + priceOfAll(mapId, left, sweeps);
    return left > 0 ? total + 1 : total;
  }, 0);
  return [sum, passed.length < rows.length, passed.reduce((total, row) => total + row[6], 0)];
}
