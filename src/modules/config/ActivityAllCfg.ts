import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The activities of the day, by their functions and by the scenes that they are held in. */
export class ActivityAllCfg {
  static get instance(): ActivityAllCfg {
    return accessor(ActivityAllCfg);
  }

  readonly cfgs = DataCfg.rows("activity_all");

  getCfgById(funcId: number): RowOf<"activity_all"> | null {
    return DataCfg.getCfgById("activity_all", funcId);
  }

  /** 0 when nothing is held there. */
  getFuncIdBySceneType(sceneType: number): number {
    return this.cfgs.find((row) => row.sceneType === sceneType)?.id ?? 0;
  }
}
