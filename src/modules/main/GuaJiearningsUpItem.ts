/*
 * Shows a short notice with the idle income per hour and its gain over the level before, then
 * shrinks it into the place registered for offline earnings and destroys it. showRise creates the
 * notice once things are quiet; opening it fills the texts from the mission level and starts the
 * flight, and the end of the flight may open one more window.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import { OnhookIncomeCfg } from "../config/OnhookIncomeCfg";
import { isCovered } from "../core/isCovered";
import { WindowManager } from "../core/WindowManager";
import { whenQuiet } from "../core/whenQuiet";
import { LayerManager } from "../layer/LayerManager";
import { MissionModel } from "../mission/MissionModel";
import { actionPreviewModel, specialAniPoin } from "../preview/actionPreviewModel";
import { vipNewFacts } from "../vip_new/facts";
import { GuaJiearningsUpItemUI } from "./ui/GuaJiearningsUpItemUI";

const Y = 372;
const STAY_MS = 1500;
const FLY_MS = 600;
const SMALL = 0.1;
const VIP_RISE = 392;

/** Tells after a new gate how much more the role earns without its player, and flies to where that is kept. */
export class GuaJiearningsUpItem extends GuaJiearningsUpItemUI {
  private flight: Tween<GuaJiearningsUpItem> | null = null;

  /** Where the player doesn't see the place of these earnings there is nothing to tell. */
  static showRise(): void {
    whenQuiet(() => {
      // Checked inside the callback, because the view may have changed during the wait.
      if (isCovered() || !actionPreviewModel.instance.getPosSprite(specialAniPoin.offLine)) return;
      LayerManager.instance.addToEffectLayer(GuaJiearningsUpItem.create());
    });
  }

  override onOpened(): void {
    super.onOpened();
    this.fill();
    this.pos(CommonConfig.viewWidth / 2, Y);
    this.fly();
  }

  protected override onDestroy(): void {
    // A running flight would go on writing to a destroyed item and then call arrived.
    this.flight?.stop();
    super.onDestroy();
  }

  private fill(): void {
    const cfg = OnhookIncomeCfg.instance;
    const { curLv } = MissionModel.instance;
    // Without a row for curLv, the one for the level below serves; if both are missing, the notice
    // stays invisible.
    const row = cfg.getIncomeCfgByLv(curLv) ?? cfg.getIncomeCfgByLv(curLv - 1);
    this.visible = row !== null;
    if (!row) return;
    const before = cfg.getIncomeCfgByLv(row.level - 1);
    this.coinTxt.text = `${row.copper}/小时`;
    this.expTxt.text = `${row.exp}/小时`;
    // An income of 1200 after 1000 shows 200; with no earlier row the whole 1200 counts as gain.
    this.coinNextTxt.text = `${row.copper - (before?.copper ?? 0)}`;
    this.expNextTxt.text = `${row.exp - (before?.exp ?? 0)}`;
  }

  private fly(): void {
    const target = actionPreviewModel.instance.getPosSprite(specialAniPoin.offLine);
    const { parent } = this;
    if (!target || !(parent instanceof Sprite)) {
      this.destroy();
      return;
    }
    // The tween moves x and y within the parent, so the target has to be expressed in the parent's
    // coordinates.
    const { x, y } = parent.globalToLocal(target);
    this.flight = new Tween<GuaJiearningsUpItem>(this)
      .to({ x, y, scaleX: SMALL, scaleY: SMALL }, FLY_MS)
      .delay(STAY_MS)
      .onComplete(() => this.arrived())
      .start();
  }

  private arrived(): void {
    whenQuiet(() => vipNewFacts.takeRise() && WindowManager.instance.open(VIP_RISE));
    this.destroy();
  }
}
