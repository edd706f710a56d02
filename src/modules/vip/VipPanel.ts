/*
 * Fits the shared level page to the paid series: VipModel supplies levels and claim states, and
 * claims go out through VipCtrl. It adds two things of its own, the box that opens the daily gift
 * and the checkbox that stores a setting.
 */
import { WindowManager } from "../core/WindowManager";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { ClaimState } from "../widgets/Claimable";
import { VipCtrl } from "./VipCtrl";
import { VipLevelPage, type VipSeries } from "./VipLevelPage";
import { VipModel } from "./VipModel";

const [POWERS, DAY_GIFT] = [902120, 902121];
const HIDES_SVIP = 921;

/** The levels that are paid for. */
export class VipPanel extends VipLevelPage {
  protected readonly badge = ["top/btn_zjm_svip.png", ["VIP_UPDATE", "VIP_GET_REWARD", "SETTING_RES"], POWERS] as const;

  protected readonly prefix = "SVIP";
  protected readonly offset = 0;

  protected get series(): VipSeries {
    return VipModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.meiRiBox.on("click", null, () => WindowManager.instance.openDialog(DAY_GIFT));
    this.checkHideVip.on("click", this, () =>
      RenameCtrl.instance.getSettingSetReq(HIDES_SVIP, this.checkHideVip.selected ? 1 : 0),
    );
  }

  protected override refresh(): void {
    super.refresh();
    const { vipLevel, dayRewardState } = VipModel.instance;
    this.checkHideVip.visible = vipLevel > 0;
    // Read back from the stored setting, so a refresh undoes a tick that the setting does not
    // hold.
    this.checkHideVip.selected = RenameModel.instance.getSettingInfoByID(HIDES_SVIP) === 1;
    // The same condition as the daily part of VipModel.checkHasRP, so change both together.
    this.dayDotImg.visible = vipLevel > 0 && !dayRewardState;
  }

  /** What can be claimed, else the next level. */
  protected get firstShown(): number {
    const { vipLevel, maxVipLevel } = VipModel.instance;
    // The lowest ready level wins: at level 3 with only 1 claimed this gives 2. With all three
    // claimed it falls through to 4, or to the maximum if that is lower.
    for (let level = 1; level <= vipLevel; level++) {
      if (VipModel.instance.checkCanReceive(level) === ClaimState.ready) return level;
    }
    return Math.min(maxVipLevel, vipLevel + 1);
  }

  protected get lastShown(): number {
    return VipModel.instance.getPrivilegeRange();
  }

  protected hintOf(): string {
    return "";
  }

  protected claim(level: number): void {
    VipCtrl.instance.getVipReward(level);
  }
}
