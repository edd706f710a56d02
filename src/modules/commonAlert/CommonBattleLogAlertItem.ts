/*
 * Draws one fight: its time, its rich text, and a ground and badge that tell a win from a loss.
 */
import type { BattleLogRow } from "./openAlert";
import { CommonBattleLogAlertItemUI } from "./ui/CommonBattleLogAlertItemUI";

/** One fight of the past. */
export class CommonBattleLogAlertItem extends CommonBattleLogAlertItemUI {
  protected override initialize(): void {
    super.initialize();
    // Set once for the renderer, as setData changes only the content.
    this.contentHtml.style.fontSize = 22;
    this.contentHtml.style.leading = 4;
    this.contentHtml.color = "#ffffff";
  }

  override setData(row: BattleLogRow | null): void {
    super.setData(row);
    // The base class still receives the null; the pictures and texts just stay as they were.
    if (!row) return;
    this.bgImg.skin = row.isWon ? "common/bg_dasai_shengli.png" : "common/bg_dasai_shibai.png";
    this.iconImg.skin = row.isWon ? "common/img_qlds_sheng.png" : "common/img_qlds_bai.png";
    this.topTxt.text = row.time;
    this.contentHtml.innerHTML = row.html;
  }
}
