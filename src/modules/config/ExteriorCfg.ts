import type { RowOf } from "../../../content/table";
import { PlayerModel } from "../player/PlayerModel";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { ExteriorType } from "./exteriorTypes";

const FEMALE = 2;

/** Everything that a role can wear, ride or lead. */
export class ExteriorCfg {
  static get instance(): ExteriorCfg {
    return accessor(ExteriorCfg);
  }

  static isWenshen(type: number): boolean {
    return type === ExteriorType.Wenshen;
  }

  static isPsychic(type: number): boolean {
    return type === ExteriorType.Psychic;
  }

  getCfgById(id: number): RowOf<"exterior"> | null {
    return DataCfg.getCfgById("exterior", id);
  }

  getCfgClsById(id: number): RowOf<"exterior"> | null {
    return this.getCfgById(id);
  }

  getQualityById(id: number): number {
    return this.getCfgById(id)?.quality ?? 0;
  }

  /** The appearance that is really shown: women may have their own, and one may stand for another. */
  getShowID(id: number, occ = 0): number | null {
    let row = this.getCfgById(id);
    if (!row) {
      console.error("exterior 未配置 ", id);
      return null;
    }
    const female = occ > 0 ? occ === FEMALE : PlayerModel.instance.isFemale();
    if (female && row.femaleRes > 0) row = this.getCfgById(row.femaleRes) ?? row;
    if (row.showID > 0) row = this.getCfgById(row.showID) ?? row;
    return row.id;
  }
}
