/*
 * Plays the level-up show as a chain: onOpened resets the picture and waits, fly finds the target,
 * grow runs the scaling steps one after another, and the last tween ends in arrived, which sends
 * ACTION_PREVIEW_ENTER and closes. Undisturbed it takes 800 + 400 + 400 + 600 = 2200 ms.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import { actionPreviewModel } from "../preview/actionPreviewModel";
import { vipFacts } from "../vip/facts";
import { VIPAndSVIPUpViewUI } from "./ui/VIPAndSVIPUpViewUI";
import { VipNewModel } from "./VipNewModel";

const VIP_ENTRY = 47;
const STAY_MS = 800;
const [DESIGN_WIDTH, DESIGN_HEIGHT] = [720, 1280];
const STEPS = [
  [1.5, 400],
  [1.1, 400],
] as const;
const [SMALL, FLY_MS] = [0.2, 600];

/** A level has risen: its badge grows and flies to where it stands on the main screen. */
export class VIPAndSVIPUpView extends VIPAndSVIPUpViewUI {
  override layer = 7;
  override closeByOthers = false;
  private flight: Tween<Box> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.cover);
  }

  override onOpened(): void {
    super.onOpened();
    this.cover();
    // An earlier run leaves these hidden and the box small and moved, so each opening puts them
    // back.
    this.maskImg.visible = this.tipTxt.visible = true;
    this.vipBox.pos(363, 650).scale(1, 1);
    const paid = vipFacts.vipLevel();
    this.badgeImg.skin = paid >= 1 ? "left_top/img_svip.png" : "left_top/img_vip.png";
    this.vipNum.sheet = "0123456789";
    this.vipNum.skin = "common/sz_tongyong_3.png";
    // A paid level takes precedence; the free level is shown only while the paid one is 0.
    this.vipNum.value = `${paid >= 1 ? paid : VipNewModel.instance.getVipLevelTrue()}`;
    this.timerOnce(STAY_MS, this, this.fly);
  }

  protected override removeListeners(): void {
    // Closing early must end both the wait and the running tween, or their callbacks would still
    // act on a closed view.
    this.flight?.stop();
    this.clearTimer(this, this.fly);
    super.removeListeners();
  }

  private cover(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    this.maskImg.size(viewWidth, viewHeight);
    // Centres the mask on the 720 by 1280 design: a view 800 wide puts x at (720 - 800) / 2 = -40.
    this.maskImg.pos((DESIGN_WIDTH - viewWidth) / 2, (DESIGN_HEIGHT - viewHeight) / 2);
  }

  private fly(): void {
    this.maskImg.visible = this.tipTxt.visible = false;
    const target = actionPreviewModel.instance.getPosSprite(VIP_ENTRY);
    // Without a place to fly to, the view closes and ACTION_PREVIEW_ENTER is not sent.
    if (!target) {
      this.close();
      return;
    }
    const { x, y } = this.globalToLocal(target);
    // Only built here; grow starts it when STEPS has run out.
    const last = new Tween<Box>(this.vipBox)
      .to({ x, y, scaleX: SMALL, scaleY: SMALL }, FLY_MS)
      .onComplete(() => this.arrived());
    this.grow(0, last);
  }

  private grow(step: number, last: Tween<Box>): void {
    const [scale, ms] = STEPS[step] ?? [];
    if (scale === undefined) {
      this.flight = last.start();
      return;
    }
    this.flight = new Tween<Box>(this.vipBox)
      .to({ scaleX: scale, scaleY: scale }, ms)
      .onComplete(() => this.grow(step + 1, last))
      .start();
  }

  private arrived(): void {
    GlobalData.dispatcher.event("ACTION_PREVIEW_ENTER", VIP_ENTRY);
    this.close();
  }
}
