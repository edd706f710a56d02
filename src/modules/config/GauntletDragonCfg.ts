import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { ExteriorCfg } from "./ExteriorCfg";

type Dragon = RowOf<"gauntlet_dragon">;

/** The dragon souls of the gauntlet. */
export class GauntletDragonCfg {
  static get instance(): GauntletDragonCfg {
    return accessor(GauntletDragonCfg);
  }

  readonly idList = DataCfg.rows("gauntlet_dragon").map(({ id }) => id);

  get minId(): number {
    return this.idList[0] ?? 0;
  }

  get maxId(): number {
    return this.idList.at(-1) ?? 0;
  }

  getCfg(id: number): Dragon | null {
    return DataCfg.getCfgById("gauntlet_dragon", id);
  }

  /** The dragon that the preview shows. */
  maxCfg(): Dragon | null {
    return this.getCfg(this.maxId);
  }

  /** The model of a dragon; 0 without one. */
  getModelId(id: number): number {
    const dragon = id > 0 ? this.getCfg(id) : null;
    return dragon ? (ExteriorCfg.instance.getShowID(dragon.show) ?? 0) : 0;
  }
}
