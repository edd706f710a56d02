/*
 * Lists the purchase tasks of the channel and shows what lies in the store. Opening the panel and
 * both update events run the same show, which rebuilds the whole list, so each row works out its
 * state again. The store button opens the deposit dialog.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { VIRUZTaskPanelUI } from "./ui/VIRUZTaskPanelUI";
import { VIRUZActivityModel } from "./VIRUZActivityModel";

const STORE = 902329;
const PRINCIPAL = 902329;

/** What players of the channel can buy, and its store. */
export class VIRUZTaskPanel extends VIRUZTaskPanelUI {
  protected override initialize(): void {
    super.initialize();
    this.storeBtn.on("click", this, () => {
      // The first number of the setting is no item id here: [1, 50, 51] passes on 50 and 51.
      const items = BlendCfg.instance.getIntParam(PRINCIPAL)?.slice(1) ?? [];
      // The limit is read at the click, so the dialog starts from the latest reply.
      WindowManager.instance.openDialog(STORE, [items, VIRUZActivityModel.instance.free]);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    // A payment changes the recharge counts, not the store, so both events are needed to keep rows
    // and text right.
    for (const event of ["VIRUZ_ACTIVITY_UPDATE", "UPDATE_RECHARGE_INFO"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    this.taskList.array = DataCfg.rows("channel_task").map(({ id, name, jump }) => ({
      taskID: id,
      taskName: name,
      jump,
    }));
    this.storeTxt.text = `已存本金${VIRUZActivityModel.instance.held}，次日连本带利返还`;
  }
}
