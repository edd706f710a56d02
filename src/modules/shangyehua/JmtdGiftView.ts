/*
 * Shows the first governor's rewards, the item for the whole server and the time of the event. The
 * governor's slots are built once in initialize, while the shared item and the times are read
 * again at each opening. The button leads to the contest's tab.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { childrenCenterH } from "../common/arrange";
import { timestampToDateMillSec } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { BaseItem } from "../item/BaseItem";
import { JiuMenTiduModel } from "../jiumentidu/JiuMenTiduModel";
import { JmtiduGiftViewUI } from "./ui/JmtiduGiftViewUI";

const CONTEST = 384;
const FOR_ALL = 83001;
const FIRST_GOVERNOR = 0;

/** Tells what the first governor brings to himself and to the whole server. */
export class JmtdGiftView extends JmtiduGiftViewUI {
  protected override initialize(): void {
    super.initialize();
    this.goBtn.on("click", this, () => BottomTabCtrl.instance.openTabByFunc(CONTEST));
    for (const item of DataCfg.getCfgById("ninedoor_captain_reward", FIRST_GOVERNOR)?.reward ?? []) {
      const slot = BaseItem.create();
      slot.dataSource = [...item, 0, null];
      this.firstBox.addChild(slot);
    }
    // Comes after the loop, since the slots can be centred only once all are in the box.
    childrenCenterH(this.firstBox);
  }

  override onOpened(): void {
    super.onOpened();
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(FOR_ALL) ?? [];
    this.allItem.dataSource = [itemId, count, 0, null];
    const [start, end] = JiuMenTiduModel.instance.getTimeInfo(true);
    // A start of 0 leaves the text untouched. The end is given as a time of day alone.
    if (start > 0) {
      this.timeTxt.text = `活动时间：${timestampToDateMillSec(start)} - ${timestampToDateMillSec(end, "hh:mm:ss")}`;
    }
  }
}
