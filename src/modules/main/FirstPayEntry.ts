/*
 * Shows the button of the first payment and runs the cycle of its bubble. TipShow either shows the
 * bubble at once or checks each second whether the pause is over; once shown, a timer leads back
 * to TipShow, which hides it and begins again. Flags and the time of the last bubble live in
 * SceneModel, and hideTip ends the cycle.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { SceneModel } from "../../game/scene/SceneModel";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { FirstPayCfg } from "../config/FirstPayCfg";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { FIRST_PAY, isOffered } from "./entries";
import { FirstPayEntryUI } from "./ui/FirstPayEntryUI";

const NOT_PAID = 0;
const OVER = 2;
const SECOND = 1000;

const MODEL_Y = 270;
const SMALLER = 0.7;
const FLOAT = 15;

/** The gift of the first payment. Until then a bubble shows now and then what it is. */
export class FirstPayEntry extends FirstPayEntryUI {
  private readonly model = AvatarClip.create(1024, 1024, 1024);
  private floating: Tween<AvatarClip> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.modelBox.addChild(this.model);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.firstPayBtn, "click", this, () => WindowManager.instance.openByActionId(FIRST_PAY));
    this.addAutoRegisteRedPointByFuncID(this.firstPayBtn.dotImg, FIRST_PAY);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.hideTip();
  }

  showFirstPayBtn(): void {
    this.visible = isOffered(FIRST_PAY) && firstPayFacts.giveState() !== OVER;
    // Removed first, so repeated calls do not pile up rings.
    this.firstPayBtn.removeEffect("ring");
    if (this.visible) this.firstPayBtn.addEffect("ring", "activityEnter", this.firstPayBtn).pos(-11, -8);
  }

  // ---- the bubble, whose clock outlives the panel

  TipShow(): void {
    // Ends both timers and the floating of an earlier round, so a second call does not start a
    // second cycle.
    this.hideTip();
    if (!this.visible || firstPayFacts.giveState() !== NOT_PAID) return;
    const scene = SceneModel.instance;
    if (scene._isshibai) {
      // The flag works once: it skips the pause for this bubble and is used up.
      scene._isshibai = false;
      this.showFirstPayTipImg();
    } else {
      this.checkTip();
      this.timerLoop(SECOND, this, this.checkTip);
    }
  }

  private checkTip(): void {
    // Without a row the pause is infinite and the check does not succeed.
    const pause = FirstPayCfg.instance.getCfgById(1)?.tipEveryMs ?? Number.POSITIVE_INFINITY;
    if (GlobalData.serverTime - SceneModel.instance._lastTime >= pause) this.showFirstPayTipImg();
  }

  private showFirstPayTipImg(): void {
    const row = FirstPayCfg.instance.getCfgById(1);
    const scene = SceneModel.instance;
    this.clearTimer(this, this.checkTip);
    // Noted even if the level is too low for the bubble, so the next pause counts from this
    // attempt.
    scene._lastTime = GlobalData.serverTime;
    if (!row) return;
    // The flag lets one bubble through below tipLevel.
    if (PlayerModel.instance.level >= row.tipLevel || scene._isshouci) {
      scene._isshouci = false;
      this.firstPayTipImg.visible = true;
      this.showModelClip(row.showId);
    }
    this.timerOnce(row.tipMs, this, this.TipShow);
  }

  private hideTip(): void {
    this.clearTimer(this, this.TipShow);
    this.clearTimer(this, this.checkTip);
    this.firstPayTipImg.visible = false;
    this.floating?.stop();
    this.floating = null;
  }

  private showModelClip(showId: number): void {
    const look = ExteriorCfg.instance.getCfgById(showId);
    if (!look) return;
    const { model } = this;
    model.avatarX = look.deviationX;
    model.avatarY = look.deviationY;
    model.avatarScale = look.scale * SMALLER;
    model.reset(showId);
    // A stopped tween may have left the model halfway, so it returns to 270 before floating up to
    // 255 and back.
    model.y = MODEL_Y;
    this.floating = new Tween<AvatarClip>(model)
      .to({ y: MODEL_Y - FLOAT }, SECOND)
      .repeat(Number.POSITIVE_INFINITY)
      .yoyo()
      .start();
  }
}
