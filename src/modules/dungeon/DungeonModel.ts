import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import type { ownStatistics } from "./messages";

/** What is known of the copy that the player is in. */
export class DungeonModel {
  static get instance(): DungeonModel {
    return ModulesUtil.getInstance(DungeonModel);
  }

  /** What the own units have done in the last fight; null before its end. */
  _PlayerAndMoreStatisticsRes: Replied<typeof ownStatistics> | null = null;
  private _fightEnd = 0;

  /** When the fight is lost, on the server's clock; 0 while none runs. */
  get fightEnd(): number {
    return this._fightEnd;
  }

  set fightEnd(value: number) {
    this._fightEnd = value;
    GlobalData.dispatcher.event("DUNGEON_FIGHT_END_UPDATE");
  }
}
