/*
 * Offers a button that stops the role from acting by itself. The shared flag
 * RoleComponent.canExeAI ties both halves together: HUMAN_BRAIN_AI_ENABLE makes the widget show or
 * hide itself by the flag, and a tap flips the flag, then halts walking and collecting.
 */
import { GlobalData } from "../../base/GlobalData";
import { STAND } from "../../game/avatar/AvatarConst";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { GameCenter } from "../../game/GameCenter";
import { CollectModel } from "../../game/npc/CollectModel";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { stopFight } from "../../game/scene/messages";
import { Channel } from "../../net/Channel";
import { PlayerModel } from "../player/PlayerModel";
import { ZDStopFightWidgetUI } from "./ui/ZDStopFightWidgetUI";

/** Lets the role rest, until the player sends it to a boss again. */
export class ZDStopFightWidget extends ZDStopFightWidgetUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "HUMAN_BRAIN_AI_ENABLE", this, this.refresh);
    this.addAutoListener(this.bnStop, "click", this, this.stopFight);
  }

  private refresh(): void {
    this.bnStop.visible = RoleComponent.canExeAI;
    // The caption has no var to reach it by, so the alpha of the whole widget hides it along with
    // the button.
    this.alpha = this.bnStop.visible ? 1 : 0;
  }

  private stopFight(): void {
    Channel.instance.publish(stopFight);
    RoleComponent.canExeAI = !RoleComponent.canExeAI;
    PlayerModel.instance.selectTarget(0, -1);
    // While there is no role, the two calls on it are skipped, but collecting is still stopped.
    const role = GameCenter.instance.getMyRole();
    role?.getComponent(LocomotorComponent)?.stop();
    role?.property.get("avatar")?.playAction(STAND);
    CollectModel.instance.stopCollect();
  }
}
