import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { UnitTable } from "./UnitTable";

export type CityUnit = RowOf<"scene_copy_jingjue">;
const LOCAL_MAP = 3000;

/** Who and what is worth a visit in the ancient cities. */
export class SceneCopyJingJueCfg extends UnitTable<CityUnit> {
  static get instance(): SceneCopyJingJueCfg {
    return accessor(SceneCopyJingJueCfg);
  }

  constructor() {
    super(DataCfg.rows("scene_copy_jingjue"), LOCAL_MAP);
  }
}
