import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What soul casting adds to the parts of the body. */
export class EquipmentZhuHunCfg {
  static get instance(): EquipmentZhuHunCfg {
    return accessor(EquipmentZhuHunCfg);
  }

  private readonly highest = new Map<number, number>();

  constructor() {
    for (const { part, level } of DataCfg.rows("equip_zhuhun")) {
      this.highest.set(part, Math.max(level, this.getMaxLevelByPart(part)));
    }
  }

  /** Beyond the last level the last one counts. */
  getDateByPartAndLevel(part: number, level: number): RowOf<"equip_zhuhun"> | null {
    return DataCfg.getCfgByKeys("equip_zhuhun", part, Math.min(level, this.getMaxLevelByPart(part)));
  }

  getMaxLevelByPart(part: number): number {
    return this.highest.get(part) ?? 0;
  }
}
