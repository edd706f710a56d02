import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What is told to many at once. */
export class BroadcastCfg {
  static get instance(): BroadcastCfg {
    return accessor(BroadcastCfg);
  }

  getCfgById(id: number): RowOf<"broadcast"> | null {
    return DataCfg.getCfgById("broadcast", id);
  }
}
