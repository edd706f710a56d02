import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { LimitPackModel } from "../limit_pack/LimitPackModel";
import { ONE_YUAN } from "../limit_pack/messages";
import { OneYuanAlertUI } from "./ui/OneYuanAlertUI";

const SECOND = 1000;

/** A gift for one yuan, for who has paid something today. */
export class OneYuanAlert extends OneYuanAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.buyBtn.on("click", this, () => PlatParams.pay(ONE_YUAN));
    this.closeBtn.on("click", this, this.close);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LIMIT_ONEYUAN_UPDATE", this, this.show);
    this.timerLoop(SECOND, this, this.show);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.show);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const value = LimitPackModel.instance.oneYuanGitfInfo ?? -1;
    const isOffered = value > GlobalData.serverTime;
    this.imgGot.visible = value === 0;
    this.buyBtn.visible = value !== 0 && !DeviceInfoManager.isIOSShenhe();
    this.buyBtn.disabled = !isOffered;
    this.m_endTime.text = isOffered ? `剩余时间：${timeStampToHHMMSS(value)}` : "";
  }
}
