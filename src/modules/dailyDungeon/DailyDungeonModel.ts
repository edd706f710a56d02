import { deviceStorage } from "../../base/deviceStorage";
import { ModulesUtil } from "../common/ModulesUtil";
import { PlayerModel } from "../player/PlayerModel";
import { sweepFees } from "./sweepFees";

/** What sweeping the daily copies costs, and which of them this device knows to have been played. */
export class DailyDungeonModel {
  static get instance(): DailyDungeonModel {
    return ModulesUtil.getInstance(DailyDungeonModel);
  }

  getNum(mapId: number, yiSaoDangNum = 0, sweepTotalTimes = 0): readonly [next: number, all: number] {
    return sweepFees(mapId, yiSaoDangNum, sweepTotalTimes);
  }

  hasDaiyDungeonPlayed(mapId: number, day = PlayerModel.instance.openDay): boolean {
    return deviceStorage.get(keyOf(mapId, day)) === "1";
  }

  /** The player has entered it today. */
  markPlayed(mapId: number): void {
    deviceStorage.set(keyOf(mapId, PlayerModel.instance.openDay), "1");
  }
}

const keyOf = (mapId: number, day: number): string =>
  `hasDailyDungeonPlay${PlayerModel.instance.actorId}_${mapId}_${day}`;
