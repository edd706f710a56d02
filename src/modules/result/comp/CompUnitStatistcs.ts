import { formatHtmlStrByColor } from "../../common/htmlTexts";
import { bigNumToString } from "../../common/numbers";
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
        html: `${formatHtmlStrByColor("#b8bfc9", "伤害:")}${formatHtmlStrByColor("#ffffff", bigNumToString(damage))}`,
        isBest: false,
      })),
    );
  }
}
