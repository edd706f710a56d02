/*
 * Holds the numbers of the treasure event: fixed limits and ids from the parameter table, and
 * counts that the controller writes as messages arrive. Others read the tries left through
 * getTimeInfo, which the daily tasks receive as well.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DailyTaskModel, type TimesOfDay } from "../dailyTask/DailyTaskModel";

const FUNCTION = 131;
const [COFFINS, MOST, REFRESH] = [28001, 28002, 28004];

/**
 * Takes one number from a parameter's list, with 0 for a missing list or place. The coffin
 * parameter holds both ids, at places 0 and 1.
 */
const param = (id: number, place = 0): number => BlendCfg.instance.getIntParam(id)?.[place] ?? 0;

/** The treasures that fall from the sky: which coffins, and how many of them the player has opened. */
export class DayDropTreasureModel {
  static get instance(): DayDropTreasureModel {
    return ModulesUtil.getInstance(DayDropTreasureModel);
  }

  xianLingId = param(COFFINS);
  xianFaId = param(COFFINS, 1);
  maxNum = param(MOST);
  updateTime = param(REFRESH);
  gatherCount = 0;
  nextRefreshTime = 0;
  closeNum = 0;

  registTime(): void {
    DailyTaskModel.instance.regist(FUNCTION, this, this.getTimeInfo);
  }

  getTimeInfo(): TimesOfDay {
    // The first number can fall below zero when the count passes the limit, so a reader should
    // test for zero or less, as collect does.
    return [this.maxNum - this.gatherCount, this.maxNum];
  }

  getGatherCountIsMax(): boolean {
    return this.gatherCount >= this.maxNum;
  }
}
