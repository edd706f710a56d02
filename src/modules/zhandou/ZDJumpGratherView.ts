/*
 * Switches the skipping of treasures on and off and keeps the choice in LocalData under SKIPS.
 * Turning it on needs the privilege that zhizunFacts reports; turning it off doesn't. The view
 * also finds its place anew whenever ZD_BOSS_PANEL_OPEN is sent.
 */
import { GlobalData } from "../../base/GlobalData";
import { LocalData } from "../../base/LocalData";
import { alert } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import { zhizunFacts } from "../shangyehua/facts";
import { SKIPS, skipsCoffins } from "./skipsCoffins";
import { ZDJumpGratherViewUI } from "./ui/ZDJumpGratherViewUI";
import { ZhandouModel } from "./ZhandouModel";

const WINDOW = 126100;
const PRIVILEGE = 351;
const HEIGHT = 70;
const QUESTION = "您未激活专属秘书，不可跳过珍宝开启，是否前往激活？";

/** Whether the role leaves the treasures at home alone and goes on to the next boss. */
export class ZDJumpGratherView extends ZDJumpGratherViewUI {
  /**
   * Gives 0 while the window is closed, so it can be added to a height without a check.
   */
  static getHeight = (): number => (WindowManager.instance.isOpened(WINDOW) ? HEIGHT : 0);

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ZD_BOSS_PANEL_OPEN", this, this.place);
    this.addAutoListener(this.jumpBox, "click", this, this.tapped);
  }

  override onOpened(): void {
    super.onOpened();
    // Each opening sets the choice by the privilege, replacing what the player chose before.
    LocalData.set(SKIPS, zhizunFacts.isActive() ? "1" : "0");
    this.refresh();
    this.place();
    // Its own place method hears this as well, but sends nothing, so there is no loop.
    GlobalData.dispatcher.event("ZD_BOSS_PANEL_OPEN");
  }

  private place(): void {
    this.right = 140;
    this.bottom = ZhandouModel.instance.getBottmStartValue() - 15;
  }

  private refresh(): void {
    this.img2.visible = skipsCoffins();
    this.img1.visible = !this.img2.visible;
  }

  private tapped(): void {
    // Without the privilege the setting stays as it is, and the player is asked whether to go and
    // get it.
    if (skipsCoffins()) LocalData.set(SKIPS, "0");
    else if (zhizunFacts.isActive()) LocalData.set(SKIPS, "1");
    else alert("温馨提示", QUESTION, [() => WindowManager.instance.open(PRIVILEGE), "确定"], [null, "取消"]);
    this.refresh();
    GlobalData.dispatcher.event("ZD_VIPBOSS_OUT");
  }
}
