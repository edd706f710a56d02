/*
 * Turns the units' damage into heads with a coloured number below. A partner's head is looked up
 * first, then a pet's; when neither table knows the `occ`, `skin` stays undefined and the row
 * falls back to the icon and `occ`.
 */
import { formatHtmlStrByColor } from "../../common/htmlTexts";
import { bigNumToString } from "../../common/numbers";
import { PartnerCfg } from "../../config/PartnerCfg";
import { PetCfg } from "../../config/PetCfg";
import type { CompUnitStatistcsVO } from "../resultData";
import { StatisticsRow } from "./StatisticsRow";

/** What the player's own units have done: his role, his partners, his pet. */
export class CompUnitStatistcs extends StatisticsRow {
  setData({ units }: CompUnitStatistcsVO): void {
    this.show(
      "数据统计",
      units.map(([headIcon, occ, damage]) => ({
        headIcon,
        occ,
        headFrame: 0,
        skin: (PartnerCfg.instance.getCfgByOccId(occ) ?? PetCfg.instance.getCfgByOccId(occ))?.head,
        html: `${formatHtmlStrByColor("#b8bfc9", "伤害:")}${formatHtmlStrByColor("#ffffff", bigNumToString(damage))}`,
        isBest: false,
      })),
    );
  }
}
