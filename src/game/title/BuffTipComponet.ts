/*
 * Answers the "bufftip" event of a role with a line over its head that climbs 100 pixels within a
 * second and is then destroyed. Buffs without a tips text in the table show nothing.
 */
import { Tween } from "../../engine/time/Tween";
import { EffectCfg } from "../../modules/config/EffectCfg";
import { RoleComponent } from "../entity/RoleComponent";
import { GameCenter } from "../GameCenter";
import { headOf } from "./headOf";
import { HUD } from "./TitleBlock";
import { BuffTipUI } from "./ui/BuffTipUI";

const RISE = 100;
const RISE_MS = 1000;
const RAISE = 1;

/** Tells over a role what a new buff raises or lowers. */
export class BuffTipComponet extends RoleComponent {
  override setup(): void {
    // Checked at setup only: a role whose avatar has no title by then doesn't listen.
    if (this.getProp("avatar")?.title) this.addAutoListener(this.owner, "bufftip", this, this.onTips);
  }

  private onTips(buffId: number): void {
    const row = EffectCfg.instance.getCfgById(buffId);
    const avatar = this.getProp("avatar");
    if (!row?.tips || !avatar) return;
    // Any other effect type is shown as a lowering.
    const isRaise = row.effectType === RAISE;
    const tip = BuffTipUI.create();
    tip.imgDi.skin = isRaise ? "zhujiemian/img_buff_jiji.png" : "zhujiemian/img_buff_xiaoji.png";
    tip.attrText.color = tip.addText.color = isRaise ? "#99ff8e" : "#c769ff";
    tip.attrText.text = row.tips;
    tip.addText.text = isRaise ? "提升" : "下降";
    const { x, y } = headOf(avatar);
    // Half the width is taken off so that the tip is centred over the head.
    tip.pos(x - tip.width / 2, y);
    GameCenter.instance.world.publish("addToHUD", tip, HUD.top);
    new Tween(tip)
      .to({ y: y - RISE }, RISE_MS)
      .onComplete(() => tip.destroy())
      .start();
  }
}
