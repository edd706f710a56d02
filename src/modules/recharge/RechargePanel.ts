import { GlobalData } from "../../base/GlobalData";
import { gotoVip, vipWindow } from "../common/vip";
import { WindowManager } from "../core/WindowManager";
import { VipModel } from "../vip/VipModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { getPrizeStr } from "./prices";
import { ELSEWHERE } from "./RechargeItem";
import { RechargeModel } from "./RechargeModel";
import { RechargeViewUI, TRACK } from "./ui/RechargeViewUI";

const TICKETS = 902102;
const OFFERS = [1, 2, 201, 202, 203, 204, 205, 206];
const value = (text: string): string => `<span style="color:#ffd592">${text}</span>`;

/** The store, where every way to more ingots leads. */
export class RechargePanel extends RechargeViewUI {
  private bar!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.bar = new ProgressBarCtrl(this.proImg, TRACK, this.vipExpTxt);
    this.vipBtn.on("click", null, gotoVip);
    this.ticketTxt.on("click", null, () => WindowManager.instance.open(TICKETS));
    Object.assign(this.needMoneyTxt.style, { fontSize: 22, color: "#b8bfc9" });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_RECHARGE_INFO", this, this.showOffers);
    this.addAutoListener(GlobalData.dispatcher, "VIP_UPDATE", this, this.showLevel);
  }

  override onOpened(): void {
    super.onOpened();
    this.showLevel();
    this.showOffers();
    this.list.scrollTo(0);
  }

  private showOffers(): void {
    const windows = WindowManager.instance;
    const offered = OFFERS.filter((index) => !ELSEWHERE[index] || windows.canOpen(ELSEWHERE[index]));
    this.list.array = offered.map((index) => [index, RechargeModel.instance.doubleFun(index) ? 0 : 1] as const);
  }

  private showLevel(): void {
    const { vipLevel, maxVipLevel, haveNum, needNum } = VipModel.instance;
    this.vipLevel.text = `SVIP${vipLevel}`;
    const isAtTop = vipLevel >= maxVipLevel;
    this.bar.setProgress(isAtTop ? 1 : haveNum, isAtTop ? 1 : needNum);
    this.vipExpTxt.text = isAtTop ? "已达最高等级" : `${haveNum}/${needNum}`;
    const missing = value(getPrizeStr(Math.max(0, needNum - haveNum)));
    this.tipBox.visible = !isAtTop;
    this.needMoneyTxt.innerHTML = `再充值${missing}成为${value(`SVIP${vipLevel + 1}`)}`;
    this.vipBtn.visible = WindowManager.instance.canOpen(vipWindow());
  }
}
