/*
 * Shows a privilege in one of two looks, held or still to be bought, chosen by a single flag from
 * the model.
 */
import type { RowOf } from "../../../content/table";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { percent } from "./showFirst";
import { BuffPayItemUI } from "./ui/ActivityBossCityBuffPayUI";

/** A privilege, and what it adds. */
export class BuffPayItem extends BuffPayItemUI {
  override setData(row: RowOf<"pomo_pay"> | null): void {
    super.setData(row);
    if (!row) return;
    // The same row.map finds the flag, the icon and the name, so it has to be an id of
    // ActionOpenCfg.
    const isHeld = ActivityBossCityModel.instance.checkBuffPayChildItemActive(row.map);
    this.funcIcon.skin = `left_top/${ActionOpenCfg.instance.getUIName(row.map)}`;
    this.funcIcon.gray = !isHeld;
    this.txtFuncName.text = ActionOpenCfg.instance.getCfgById(row.map)?.name ?? "";
    // The share is the second entry of attr; 0.1 reads +10%, a missing one +0%.
    this.txtAddValue.text = percent(row.attr[1] ?? 0, 0);
    this.txtAddValue.color = isHeld ? "#2be45e" : "#b8bfc9";
    this.txtStatus.text = isHeld ? "已激活" : "点击开通";
    this.txtStatus.color = isHeld ? "#2be45e" : "#ffd592";
  }
}
