import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Who and what stands on the maps. */
export class NpcCfg {
  static get instance(): NpcCfg {
    return accessor(NpcCfg);
  }

  getCfgById(id: number): RowOf<"npc"> | null {
    return DataCfg.getCfgById("npc", id);
  }
}
