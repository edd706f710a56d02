import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The waves of the copy that a team fights wave by wave. */
export class SceneCopyTeamCfg {
  static get instance(): SceneCopyTeamCfg {
    return accessor(SceneCopyTeamCfg);
  }

  readonly lastWave = DataCfg.rows("scene_copy_team").length;

  getCfgByWare(wave: number): RowOf<"scene_copy_team"> | null {
    return DataCfg.getCfgById("scene_copy_team", wave);
  }
}
