/*
 * Fetches one effect row by its id straight from the table and keeps no state between calls.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Buffs by their id. */
export class EffectCfg {
  static get instance(): EffectCfg {
    return accessor(EffectCfg);
  }

  getCfgById(id: number): RowOf<"effect"> | null {
    return DataCfg.getCfgById("effect", id);
  }
}
