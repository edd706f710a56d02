/*
 * Shows which privileges add to the challenge and leads to the place where a tapped one is found.
 * The rows and the total are read once, as the listeners are added.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ActivityBossCityCfg } from "../config/ActivityBossCityCfg";
import { WindowManager } from "../core/WindowManager";
import { styleText } from "../itemTip/comp/TipPart";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { BuffPayItem } from "./BuffPayItem";
import { ActivityBossCityBuffPayUI } from "./ui/ActivityBossCityBuffPayUI";

/** What privileges add in the challenge. */
export class ActivityBossCityBuffPay extends ActivityBossCityBuffPayUI {
  protected override initialize(): void {
    super.initialize();
    styleText(this.txtDesc, "#ffffff", 24);
    this.txtDesc.style.align = "center";
    this.txtDesc.innerHTML = `开通相应特权可在${formatHtmlStrByColor("#2be45e", "破魔试炼")}关卡内获得加成`;
    this.list.itemRender = BuffPayItem;
    this.list.selectEnable = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.list, "select", this, this.choose);
    this.list.datas = [...ActivityBossCityCfg.instance.getBuffPayList()];
    this.txtBuffValue.text = `${Math.round(ActivityBossCityModel.instance.getBuffPayValue() * 100)}%`;
  }

  private choose(): void {
    const row = this.list.selectedData;
    if (!row) return;
    // The selection is cleared after the row has been read, so the row stays usable although the
    // dialog closes next.
    this.list.selectedIndex = -1;
    this.close();
    // The map of a row is an action id here; the model uses the same field to check whether the
    // privilege is held.
    WindowManager.instance.openByActionId(row.map);
  }
}
