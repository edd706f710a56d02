import type { HonorRow } from "./openAlert";
import { HonorAwardItemUI } from "./ui/HonorAwardItemUI";

/** What one grade of the ladder brings each day. */
export class HonorAwardItem extends HonorAwardItemUI {
  override setData(row: HonorRow | null): void {
    super.setData(row);
    if (!row) return;
    this.icon.skin = row.icon;
    this.gradeTxt.text = row.grade;
    this.scoreVBox.visible = true;
    this.scoreTxt.text = `${row.score}`;
    this.honorTxt.text = `${row.honor}`;
  }
}
