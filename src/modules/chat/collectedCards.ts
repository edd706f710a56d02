/*
 * Turns pairs of appearance id and grade into the data that card items draw.
 */
import { ExteriorCfg } from "../config/ExteriorCfg";
import { CardItem, type CardVO } from "../widgets/CardItem";
import type { Owned } from "./messages";

/** Cards of appearances; women may have other ones. */
export function collectedCards(owned: Owned, isFemale: boolean): CardVO[] {
  const exteriors = ExteriorCfg.instance;
  return owned.flatMap(([showId, grade]) => {
    const own = exteriors.getCfgById(showId);
    // Falls back to the appearance itself if there is no female row.
    const row = (isFemale && own && exteriors.getCfgById(own.femaleRes)) || own;
    // Unknown ids are dropped, so the result may be shorter.
    if (!row) return [];
    return [
      CardItem.GetItemVO(row.quality, grade, `assets/icon/skin/${row.icon}.png`, false, false, row, false, row.name),
    ];
  });
}
