/*
 * Holds the server's last word on the great tower and derives from it the red point, the outcome
 * of a fight and the next floor with a reward. A reply enters through getCopyDahuangReply, which
 * stores it before it raises GET_COPY_DAHUANG, because listeners read the model and not the event.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { SceneCopyDahuangCfg, type TowerFloor } from "../config/SceneCopyDahuangCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type FloorResult, floorResult, isBeatable } from "./floors";
import type { TowerState } from "./messages";

const STRONG_ENOUGH = 33002;
const BIG_REWARD = 5;

/** How far the player has climbed the great tower. */
export class BigTowerModel {
  static get instance(): BigTowerModel {
    return ModulesUtil.getInstance(BigTowerModel);
  }

  copyData: TowerState | null = null;
  finishLevel = 0;

  getCopyDahuangReply(copyData: TowerState): void {
    this.copyData = copyData;
    [this.finishLevel] = copyData;
    GlobalData.dispatcher.event("GET_COPY_DAHUANG");
    this.checkRP();
  }

  checkRP(): void {
    // Before the first reply both lists count as empty and finishLevel is 0, so only the strength
    // for floor 1 can light the point.
    const [, floorRewards = [], bigRewards = []] = this.copyData ?? [];
    const next = SceneCopyDahuangCfg.instance.getCfgByLv(this.finishLevel + 1);
    const isOn = isBeatable(next, STRONG_ENOUGH) || floorRewards.length > 0 || bigRewards.length > 0;
    RedPointCtrl.instance.setRPProperty("bigTowerRP", isOn);
  }

  getResultInfo(): FloorResult {
    const { length } = SceneCopyDahuangCfg.instance.cfgs;
    return floorResult(this.finishLevel, length, this.getNextRewardCfg(BIG_REWARD)?.level);
  }

  /** The next floor that has something in the column of floor rewards (4) or of big ones (5). */
  getNextRewardCfg(column: 4 | 5): TowerFloor | null {
    const { cfgs } = SceneCopyDahuangCfg.instance;
    // Relies on rows sorted by level from 1: with 7 floors finished, the slice drops indexes 0 to
    // 6 and the search starts at floor 8. Null means nothing is left to earn in that column.
    return cfgs.slice(this.finishLevel).find((row) => row[column].length > 0) ?? null;
  }
}
