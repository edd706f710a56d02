/*
 * Shows the gift for time online, with its remaining time and a button to claim it. The panel
 * keeps no state of its own: GETYUWAN_UPDATE makes it redraw the button from GetYuwanModel, and a
 * timer rereads the remaining time every second. A tap goes out through GetyuwanCtrl, and the
 * answer comes back as GETYUWAN_EVENT_GET, which closes the panel.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { creatEff } from "../common/creatEff";
import { msToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { GetYuwanModel } from "./GetYuwanModel";
import { GetyuwanCtrl } from "./GetyuwanCtrl";
import { GetYuwanViewUI } from "./ui/GetYuwanViewUI";

/**
 * Id of the blend row whose numbers give the item and its count.
 */
const GIFT = 81002;
const LAST_LIGHT = 15;
const SECOND = 1000;
const IN_REVIEW = { x: 157, y: 406 };

/** A partner for who stays a while. */
export class GetYuwanPanel extends GetYuwanViewUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.light.pos(-2, -9);
    // The light lies on top of the button and must not catch its taps.
    this.light.mouseEnabled = false;
    this.btn_get.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.btn_get, "click", this, this.getAwardClickHandler);
    this.addAutoListener(dispatcher, "GETYUWAN_EVENT_GET", this, this.getYuwanResHandler);
    this.addAutoListener(dispatcher, "GETYUWAN_UPDATE", this, this.freshUI);
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Without the row this falls back to item 0, and a missing count becomes 1.
    const [itemId = 0, count = 1] = BlendCfg.instance.getIntParam(GIFT) ?? [];
    this.timeNum.text = "";
    this.item1.dataSource = [itemId, count, 0, null];
    if (DeviceInfoManager.isSn_shenhe()) this.boxSay.pos(IN_REVIEW.x, IN_REVIEW.y);
    // Draws the present state at once, since an update may have come before the panel was
    // listening.
    this.freshUI();
  }

  private freshUI(): void {
    const { isClaimable } = GetYuwanModel.instance;
    // Who taps too early hears from the server why.
    this.btn_get.gray = !isClaimable;
    this.rpImg.visible = this.light.visible = isClaimable;
    if (isClaimable) this.light.play();
    else this.light.stop();
  }

  /** The icon on the main screen counts the time. */
  private showTime(): void {
    const { time } = GetYuwanModel.instance;
    // Empty at 0, and also while the time is still NaN, as NaN > 0 is false.
    this.timeNum.text = time > 0 ? msToMMSS(time) : "";
  }

  private getAwardClickHandler(): void {
    GetyuwanCtrl.instance.getActivityOnlineReq();
  }

  private getYuwanResHandler(): void {
    // Closes after a refused claim too, because the event is raised whatever the code.
    WindowManager.instance.close(this.panelId);
  }
}
