import { bigNumToString } from "../common/numbers";
import { QingtongTreeCtrl } from "./QingtongTreeCtrl";
import { QingTongTreeRewardUI } from "./ui/QingTongTreeRewardUI";

const SHOWN_MS = 1400;

/** Says for a moment how much the tree has grown. */
export class QingTongTreeReward extends QingTongTreeRewardUI {
  protected override initialize(): void {
    super.initialize();
    this.isModal = false;
    this.closeOnSide = false;
  }

  /** What one portion brings. */
  protected override setOpenParam(exp: number): void {
    const { portions } = QingtongTreeCtrl.instance;
    this.txtExpValue.text = `+${bigNumToString(exp * portions)}`;
    this.txtNumTime.value = `${portions}`;
    this.timerOnce(SHOWN_MS, this, this.close);
  }
}
