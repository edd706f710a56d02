/*
 * Shows one row for each system that can send a skin on duty, with the summed bonus above. A tap
 * on a row opens that entry's own window to pick a skin, while the one-tap button sends the
 * model's best choice through the controller. The view changes nothing itself: it is drawn again
 * when the next info arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { ActivityBossCityCtl } from "./ActivityBossCityCtl";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { BuffFightItem } from "./BuffFightItem";
import { skinFuncIdList } from "./places";
import { ActivityBossCityBuffFightDlgUI } from "./ui/ActivityBossCityBuffFightDlgUI";

const GAP = 10;

/** The six skins on duty, and the best ones with a single tap. */
export class ActivityBossCityBuffFightDlg extends ActivityBossCityBuffFightDlgUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = BuffFightItem;
    this.list.hCount = 2;
    this.list.spaceX = this.list.spaceY = GAP;
    this.list.selectEnable = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PomoGetInfoRes", this, this.update);
    this.addAutoListener(this.list, "select", this, this.choose);
    this.addAutoListener(this.btnOneyKey, "click", this, () =>
      ActivityBossCityCtl.instance.PomoSetSkinOneKey(ActivityBossCityModel.instance.getBestFightSkinArr()),
    );
    this.addAutoRegisteRedPoint(this.rp, ["rpActivityBCFight"]);
    this.update();
  }

  private choose(): void {
    const entry = this.list.selectedData;
    if (!entry) return;
    // Clearing the selection lets the same row be tapped again; the entry is already held in a
    // local, and the check above stops a select event without data.
    this.list.selectedIndex = -1;
    WindowManager.instance.openDialog(entry.jumpWindowId, entry);
  }

  private update(): void {
    this.list.datas = [...skinFuncIdList];
    // A share becomes a whole percentage: 0.125 shows as 13%.
    this.txtBuffValue.text = `${Math.round(ActivityBossCityModel.instance.getBuffFightValue() * 100)}%`;
  }
}
