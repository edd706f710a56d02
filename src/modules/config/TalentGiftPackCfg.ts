import type { RowOf } from "../../../content/table";
import { DataCfg } from "./DataCfg";

type Pack = RowOf<"talent_gift_pack">;

/** The packs that the pages of companions offer. */
export const talentGiftPackCfg = {
  getCfg: (id: number): Pack | null => DataCfg.getCfgById("talent_gift_pack", id),
  getIds: (kind: number): readonly Pack[] => DataCfg.rows("talent_gift_pack").filter((row) => row.kind === kind),
};
