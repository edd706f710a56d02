import type { RowOf } from "../../../../content/table";
import { BornModel } from "../../born/BornModel";

/** What opens a place in battle: a rebirth that the player hasn't come to yet, or else an SVIP level. */
export function conditionOf(row: RowOf<"marriage_child_pos"> | null): string {
  if (!row) return "";
  const { eraLevel, vipLevel } = row;
  const isBefore = eraLevel > 0 && BornModel.instance.lv < eraLevel;
  return isBefore ? `${Math.floor(eraLevel / 100)}转${eraLevel % 100}阶` : `SVIP${vipLevel}`;
}
