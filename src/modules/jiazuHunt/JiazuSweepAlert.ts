/*
 * Lets the player pick how many sweeps to make and sends them in one request. Opening the dialog
 * draws the boss of the current hunt level and sets the bounds and value of the number input; the
 * input's change event works out the damage text again, and the sweep button sends the number and
 * closes the dialog. The input is built in initialize, and the other methods get by without it.
 */
import { bigNumToString } from "../common/numbers";
import { JiazuCtrl } from "../jiazu/JiazuCtrl";
import { JiazuModel } from "../jiazu/JiazuModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { huntBoss } from "./huntBoss";
import { JiazuSweepAlertUI } from "./ui/JiazuSweepAlertUI";

/** Deals the best damage again, as often as the player wants and may. */
export class JiazuSweepAlert extends JiazuSweepAlertUI {
  private count: NumInputCtrl | null = null;

  protected override initialize(): void {
    super.initialize();
    this.count = new NumInputCtrl(this.inputTex, this.add1, this.lose1, this.add10, this.lose10);
    this.count.on("change", this, this.showDamage);
    this.mopBtn.on("click", this, this.sweep);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.count?.addListeners();
  }

  protected override removeListeners(): void {
    this.count?.removeListeners();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { huntLevel, familyUser } = JiazuModel.instance;
    const boss = huntBoss(huntLevel);
    this.bossImg.skin = boss ? `resources/icon/monster/${boss.icon}.png` : "";
    this.bossName.text = boss?.name ?? "";
    const { count } = this;
    if (!count) return;
    // familyUser[10] is the upper bound, and the lower bound falls to 0 along with it. With 3 the
    // range is 1 to 3 and starts at 3; with 0 it is 0 to 0, which sweep refuses with a notice.
    count.max = familyUser?.[10] ?? 0;
    count.min = Math.min(1, count.max);
    count.value = count.max;
  }

  private showDamage(): void {
    const best = JiazuModel.instance.familyUser?.[3] ?? 0;
    this.highTex.text = `最高伤害${bigNumToString(best)}`;
    this.hurtTex.text = `立即对粽子造成${bigNumToString(best * (this.count?.value ?? 0))}伤害`;
  }

  private sweep(): void {
    const times = this.count?.value ?? 0;
    if (times <= 0) {
      SystemNoticeManager.instance.addNotice("狩猎次数不足", true);
      return;
    }
    JiazuCtrl.instance.FamilySweepHuntReq(times);
    this.close();
  }
}
