/*
 * Lists the buildings of the estate with the animals' house and shows the herbs, rations and feng
 * shui held. Opening fills the list; after that the amounts and the rows are redrawn together by
 * building, animal and estate events and by a one-second timer, which keeps the countdowns in the
 * rows moving. The timer is cleared with the listeners.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { FENG_SHUI, FURNACES, GARDEN, HERBS, RATIONS, STOVE } from "./buildings";
import { XianfuOverviewAlertUI } from "./ui/XianfuOverviewAlertUI";
import { XianfuModel } from "./XianfuModel";
import { KENNEL, type XianfuOverviewItem } from "./XianfuOverviewItem";

const SECOND = 1000;

/** All buildings of the estate at a glance, and what it holds. */
export class XianfuOverviewAlert extends XianfuOverviewAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["XIANFU_BUILD_UPDATE", "XIANFU_PET_UPDATE", "XIANFU_SHENGJI_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
    this.timerLoop(SECOND, this, this.refresh);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.list.datas = [STOVE, GARDEN, ...FURNACES, KENNEL];
    this.refresh();
  }

  private refresh(): void {
    // The second value is the key in the model's treasures. It goes from 1 to 3 because key 2
    // holds no item but the done count.
    for (const [item, treasure, icon, held] of [
      [HERBS, 0, this.heldImg_0, this.heldTxt_0],
      [RATIONS, 1, this.heldImg_1, this.heldTxt_1],
      [FENG_SHUI, 3, this.heldImg_2, this.heldTxt_2],
    ] as const) {
      icon.skin = getIconById(item, true);
      held.text = bigNumToString(XianfuModel.instance.treasureInfos(treasure));
    }
    for (const row of this.list.items) (row as XianfuOverviewItem).refresh();
  }
}
