/*
 * Fills six fixed pairs of name and value when the dialog opens, matching them by position with
 * the configured area list. The values come from the model, and showCheersLeft fills the remaining
 * count.
 */
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { showCheersLeft } from "./showCheersLeft";
import { SixKarmaGloveMyBuffUI } from "./ui/SixKarmaGloveMyBuffUI";

/** How much might each sect has been given. */
export class SixKarmaGloveMyBufflg extends SixKarmaGloveMyBuffUI {
  override onOpened(): void {
    super.onOpened();
    const model = SixKarmaCopyModel.instance;
    const areas = SceneCopySixKarmaCfg.instance.getNpcAreaIdList();
    for (const [i, [name, value]] of (
      [
        [this.txtGlove1, this.txtValue1],
        [this.txtGlove2, this.txtValue2],
        [this.txtGlove3, this.txtValue3],
        [this.txtGlove4, this.txtValue4],
        [this.txtGlove5, this.txtValue5],
        [this.txtGlove6, this.txtValue6],
      ] as const
    ).entries()) {
      // With fewer than six areas the spare pairs find undefined here and are blanked; an existing
      // sect without might still shows 0, in the plain colour.
      const areaId = areas[i];
      const might = areaId ? model.getGloveValue(areaId) : 0;
      name.text = areaId ? `${model.getGloveName(areaId)}：` : "";
      value.text = areaId ? `${might}` : "";
      value.color = might > 0 ? "#ffd592" : "#FFffff";
    }
    showCheersLeft(this.txtremainedNum);
  }
}
