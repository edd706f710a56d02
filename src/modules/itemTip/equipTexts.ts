import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { DataCfg } from "../config/DataCfg";
import type { EquipDetail } from "../player/messages";

/** What a piece of equipment carries beside its own attributes, as lines of HTML; "" for nothing. */

/** The best group comes first. */
export function bestAttributes(detail: EquipDetail | null): string {
  const [first, second, third] = detail ?? [[], [], []];
  return [...third, ...second, ...first]
    .map(([poolId]) => DataCfg.getCfgById("item_attr_pool", poolId))
    .map((row) => (row ? formatHtmlStrByColor(getColorByQuality(row.quality), row.text) : ""))
    .filter(Boolean)
    .join("<br>");
}

export const refinedAttributes = (detail: EquipDetail | null): string =>
  (detail?.[3] ?? [])
    .map((line) => {
      const row = line && AttrItemCfg.instance.getCfgById(line[0]);
      if (!line || !row) return "";
      const [, value, grade] = line;
      const amount = row.isShare ? `${(value * 100).toFixed(2)}%` : Math.round(value);
      return formatHtmlStrByColor(getColorByQuality(grade - 1), `${row.name}+${amount}`);
    })
    .filter(Boolean)
    .join("<br>");

export const gemsIn = (detail: EquipDetail | null): string =>
  (detail?.[4][1] ?? [])
    .filter((gemId) => gemId > 0)
    .map((gemId) => formatHtmlStrByColor(getColorById(gemId), getNameById(gemId)))
    .join("<br>");
