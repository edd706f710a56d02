import { bigNumToString } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { QingtongTreeModel } from "./QingtongTreeModel";
import { QingTongTreeRewardUI } from "./ui/QingTongTreeRewardUI";

const SHOWN_MS = 1400;

/** Says for a moment how much the tree has grown. */
export class QingTongTreeReward extends QingTongTreeRewardUI {
  protected override initialize(): void {
    super.initialize();
    this.isModal = false;
    this.closeOnSide = false;
  }

  protected override setOpenParam(exp: number): void {
    this.txtExpValue.text = `+${bigNumToString(exp)}`;
    this.txtNumTime.value = `${DataCfg.getCfgById("tree", QingtongTreeModel.instance.level)?.pow ?? 1}`;
    this.timerOnce(SHOWN_MS, this, this.close);
  }
}
