/*
 * Shows, places and lights the buttons that depend on the host: an add button on Douyin and
 * Huawei, a side bar button on Douyin and a portal button on the web. The constructor wires the
 * clicks and asks the SDK about the side bar; after that the owner calls place and updateRp with
 * each layout. Every show method tests its own host first, so place can call them all.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import type { Sprite } from "../../engine/display/Sprite";
import { Platform } from "../../engine/platform/Platform";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { MainCtrl } from "./MainCtrl";
import type { LeftTopViewUI } from "./ui/LeftTopViewUI";

export const SIDE_BAR_REWARD = 900911;
const SIDE_BAR_DIALOG = 900912;
const DESKTOP_REWARD = 5100;
/** The kind of Douyin's SDK that knows its side bar, and that of the web page with a portal. */
const [WITH_SIDE_BAR, WITH_PORTAL] = [0, 4];
const HOST_STEP = 80;

/** The buttons that only some hosts have, below the left column. */
export class HostEntries {
  private hasSideBar = false;

  constructor(private readonly view: LeftTopViewUI) {
    view.addBtn.on("click", this, this.addHandler);
    view.openBtn.on("click", this, () => WindowManager.instance.open(SIDE_BAR_DIALOG));
    view.aiweiyouBtn.on("click", this, () => PlatParams.sdk?.getSdk()?.showSVIP());
    if (!this.isDouyin) return;
    PlatParams.sdk?.leftBtnShow((isShown) => {
      // The answer arrives through a callback; place leaves the side bar button alone until it has
      // been positive.
      this.hasSideBar = view.openBtn.visible = isShown;
    });
  }

  /** On the field only; elsewhere they shrink to nothing. */
  place(y: number, isField: boolean): void {
    const scale = isField ? 1 : 0;
    this.showTT(y, scale);
    this.showHW(y, scale);
    this.showServer(y, scale);
  }

  updateRp(): void {
    const points = RedPointCtrl.instance;
    points.setRPProperty("ttAdd", MainCtrl.instance.checkHasLoginReward(DESKTOP_REWARD));
    points.setRPProperty("ttOpen", this.isDouyin && MainCtrl.instance.checkHasLoginReward(SIDE_BAR_REWARD));
  }

  private get isDouyin(): boolean {
    return Platform.isDouyin && Number(PlatParams.sdk?._type) === WITH_SIDE_BAR;
  }

  private showTT(y: number, scale: number): void {
    if (!this.isDouyin) return;
    put(this.view.addBtn, y, scale);
    // One step under the add button: with y at 300 it stands at 380.
    if (this.hasSideBar) put(this.view.openBtn, y + HOST_STEP, scale);
  }

  private showHW(y: number, scale: number): void {
    if (!Platform.isHuawei) return;
    // Huawei shares the add button with Douyin, but here it also depends on the function being
    // open.
    if (FuncOpenModel.instance.getFuncIsOpen(DESKTOP_REWARD)) put(this.view.addBtn, y, scale);
    else this.view.addBtn.visible = false;
  }

  private showServer(y: number, scale: number): void {
    const isWeb = !Platform.isWeChat && !Platform.isApp;
    if (!isWeb || PlatParams.webKind !== WITH_PORTAL || !PlatParams.sdk?.getAiweiyou()) return;
    PlatParams.sdk.getSdk()?.checkSVIP(({ isCPS }) => {
      // Placed inside the callback, since isCPS is known only there.
      if (!isCPS) put(this.view.aiweiyouBtn, y, scale);
    });
  }

  private addHandler(): void {
    PlatParams.addWindow(() => {
      const main = MainCtrl.instance;
      // Claims only while the reward is still there, so adding again asks for nothing.
      if (main.checkHasLoginReward(DESKTOP_REWARD)) main.getActionLoginReward(DESKTOP_REWARD);
    });
  }
}

function put(button: Sprite, y: number, scale: number): void {
  // Visible even at scale 0: away from the field it is the scale alone that hides the button.
  button.visible = true;
  button.y = y;
  button.scale(scale);
}
