/*
 * Shows the jade held, today's gain and the daily cap, and leads on to payment and to the rules.
 * Opening draws what the model already has and then asks the server; the reply comes back as
 * ZXIANYU_UPDATE and draws again.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert, ruleHelp } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { ZXianYuViewUI } from "./ui/ZXianYuViewUI";
import { ZXianYuCtrl } from "./ZXianYuCtrl";
import { ZXianYuModel } from "./ZXianYuModel";

const RULES = 20063;
const [FIRST_PAY, RECHARGE] = [118, 111];
const [GREEN, WHITE] = ["#50ff28", "#FFFFFF"];

/** How much jade payments have brought today. */
export class ZXianYuPanel extends ZXianYuViewUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.capTxt.style, { fontSize: 23, align: "center" });
    this.goBottomBtn.on("click", this, () => {
      const windows = WindowManager.instance;
      // Window 118 comes first; 111 opens when canOpen refuses it.
      windows.open(windows.canOpen(FIRST_PAY) ? FIRST_PAY : RECHARGE);
    });
    this.tipsBtn.on("click", this, () => {
      // The rules open just when the configuration has a value other than 0 under their id;
      // otherwise a notice says that they cannot be had.
      if (BlendCfg.instance.getIntParam(RULES)) ruleHelp(RULES);
      else alert("说明", "无法获取说明配置");
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ZXIANYU_UPDATE", this, this.refresh);
    // The jade held is an item count and not part of jadeState, so it needs this event of its own.
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_ITEM_SCORE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    // Until the first reply, today's gain and the cap read 0.
    this.refresh();
    ZXianYuCtrl.instance.GetXianYuInfo();
  }

  private refresh(): void {
    const { xianyu, xianyuLimit, _everydayMaxLimit } = ZXianYuModel.instance;
    this.heldTxt.text = `持有仙玉：${xianyu}`;
    this.TodayTipsText.text = `${xianyuLimit}`;
    this.capTxt.innerHTML =
      formatHtmlStrByColor(GREEN, "元宝充值") +
      formatHtmlStrByColor(WHITE, "可得仙玉每日最大获取上限为") +
      formatHtmlStrByColor(GREEN, `${_everydayMaxLimit}`);
  }
}
