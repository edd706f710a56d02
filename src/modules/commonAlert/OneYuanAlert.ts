/*
 * Offers the one-yuan gift and keeps its button and remaining time up to date. The rewards are
 * laid out once in initialize, while show redraws the state on opening, on each
 * LIMIT_ONEYUAN_UPDATE and every second, so that the offer also ends on screen when its time runs
 * out.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { formatItemData } from "../common/items";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { RechargeCfg } from "../config/RechargeCfg";
import { BaseItem } from "../item/BaseItem";
import { LimitPackModel } from "../limit_pack/LimitPackModel";
import { ONE_YUAN } from "../limit_pack/messages";
import { OneYuanAlertUI } from "./ui/OneYuanAlertUI";

const SECOND = 1000;
const SLOT = 100;
const STEP = 130;

/** A gift for one yuan, for who has paid something today. */
export class OneYuanAlert extends OneYuanAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.buyBtn.on("click", this, () => PlatParams.pay(ONE_YUAN));
    this.closeBtn.on("click", this, this.close);
    this.showGoods();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LIMIT_ONEYUAN_UPDATE", this, this.show);
    this.timerLoop(SECOND, this, this.show);
  }

  protected override removeListeners(): void {
    // The loop is found by the same caller and method that timerLoop was given, so both calls have
    // to name this.show.
    this.clearTimer(this, this.show);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  /** What the yuan buys, side by side above the time that is left. */
  private showGoods(): void {
    const goods = RechargeCfg.instance.getRecharCfgByIndex(ONE_YUAN)?.rewards ?? [];
    for (const [i, reward] of formatItemData(goods).entries()) {
      const slot = BaseItem.create();
      slot.dataSource = reward;
      // Centres the row on x = 0: three goods start at -180, -50 and 80, each 100 wide.
      slot.pos((i - (goods.length - 1) / 2) * STEP - SLOT / 2, -SLOT - 40);
      this.modelShowBox.addChild(slot);
    }
  }

  private show(): void {
    // The value has three meanings: 0 is a gift already got, a time after serverTime is a running
    // offer, and -1 or a past time leaves the button disabled.
    const value = LimitPackModel.instance.oneYuanGitfInfo ?? -1;
    const isOffered = value > GlobalData.serverTime;
    this.imgGot.visible = value === 0;
    this.buyBtn.visible = value !== 0 && !DeviceInfoManager.isIOSShenhe();
    this.buyBtn.disabled = !isOffered;
    this.m_endTime.text = isOffered ? `剩余时间：${timeStampToHHMMSS(value)}` : "";
  }
}
