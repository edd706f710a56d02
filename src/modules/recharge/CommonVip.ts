/*
 * Shows how far the player is from the next level and offers a button to the matching VIP window.
 * Opening and both VIP events run freshUI, which picks the model to read and fills every part from
 * it. The choice stays in isPaidSeries, which the button's click reads later.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { VipModel } from "../vip/VipModel";
import { VipNewModel } from "../vip_new/VipNewModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { getPrizeStr } from "./prices";
import { CommonVIPUI, FULL } from "./ui/CommonVIPUI";

const [FREE_VIP, SVIP] = [367, 104];

/** The way to the next level: of the free series until its top is reached, then of the paid one. */
export class CommonVip extends CommonVIPUI {
  private bar!: ProgressBarCtrl;
  private isPaidSeries = false;

  protected override initialize(): void {
    super.initialize();
    this.bar = new ProgressBarCtrl(this.progressUp, FULL);
    Object.assign(this.decBox.style, { fontSize: 22, color: "#b8bfc9" });
    // The window is chosen at the click and not when the listener is added, so it fits the series
    // shown last.
    this.goBtn.on("click", this, () => WindowManager.instance.open(this.isPaidSeries ? SVIP : FREE_VIP));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "VIP_UPDATE", this, this.freshUI);
    this.addAutoListener(GlobalData.dispatcher, "VIPF_UPDATE", this, this.freshUI);
  }

  override onOpened(): void {
    super.onOpened();
    this.freshUI();
  }

  freshUI(): void {
    const free = VipNewModel.instance;
    // Must be set before the lines below, which take numbers, name and picture from the chosen
    // series.
    this.isPaidSeries = free.vipLevel >= free.maxVipLevel;
    const { vipLevel, maxVipLevel, haveNum, needNum } = this.isPaidSeries ? VipModel.instance : free;
    // The free series shows getVipLevelTrue, while vipLevel is what is compared with the maximum.
    const level = this.isPaidSeries ? vipLevel : free.getVipLevelTrue();
    const name = this.isPaidSeries ? "SVIP" : "VIP";
    // True for the paid series alone, because a free series at its top has already been replaced
    // by the paid one above.
    const isAtTop = vipLevel >= maxVipLevel;
    this.vipImg.skin = this.isPaidSeries ? "top/btn_zjm_svip.png" : "top/btn_zjm_vip.png";
    this.currTex.sheet = "0123456789";
    this.currTex.skin = "common/sz_tongyong_3.png";
    this.currTex.value = `${level}`;
    this.goBtn.label = `查看${name}`;
    this.bar.setProgress(haveNum, needNum);
    this.proTex.text = `${haveNum}/${needNum}`;
    // With 40 of 100 the text asks for 60 more; a surplus is shown as 0 and not as a negative
    // amount.
    const missing = `<span style="color:#ffffff">${getPrizeStr(Math.max(0, needNum - haveNum))}</span>`;
    this.decBox.innerHTML = `再充值${missing}成为<span style="color:#ffd592">${name}${level + 1}</span>`;
    for (const part of [this.decBox, this.progressUp, this.progressBg, this.proTex]) part.visible = !isAtTop;
    this.maxTex.visible = isAtTop;
  }
}
