/*
 * Shows the rank rewards of the highest level in the table in five fixed rows.
 */
import { SceneCopyNineCfg } from "../config/SceneCopyNineCfg";
import { NineTopAwardAlertUI } from "./ui/NineTopAwardAlertUI";

/** What it brings to have come to the top, by how soon. */
export class NineTopAwardAlert extends NineTopAwardAlertUI {
  override onOpened(): void {
    super.onOpened();
    const table = SceneCopyNineCfg.instance;
    const tiers = table.getCfgByLevel(table.maxLv)?.rankRewards ?? [];
    const rows = [this.rankItem0, this.rankItem1, this.rankItem2, this.rankItem3, this.rankItem4];
    for (const [i, row] of rows.entries()) {
      const tier = tiers[i];
      // A row without a tier is hidden, so a table with three tiers leaves rows 3 and 4 out; the
      // key handed on counts from 1.
      row.visible = tier !== undefined;
      if (tier) row.show(i + 1, tier);
    }
  }
}
