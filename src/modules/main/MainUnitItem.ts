/*
 * Shows one team place: setData gives the head or the add button, and follow ties the place to a
 * role. From then on the role's "died" event runs showFallen, which sets the shade and starts a
 * count each second. The seconds come from PlayerModel and the server's time.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Role } from "../../game/entity/Role";
import { setHeadIconMask } from "../common/heads";
import { PlayerModel } from "../player/PlayerModel";
import { MainUnitItemUI } from "./ui/MainUnitItemUI";

const RADIUS = 52;
const SECOND = 1000;

/** Somebody who fights beside the player, or a free place for him. Who has fallen lies in the shade until he is back. */
export class MainUnitItem extends MainUnitItemUI {
  private role: Role | null = null;

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.imgHead, RADIUS, RADIUS, RADIUS);
  }

  override setData(head: string | null): void {
    super.setData(head);
    this.imgHead.skin = head ?? "";
    this.btnAdd.visible = !head;
  }

  /** Himself, while he is in view. */
  follow(role: Role | null): void {
    if (role === this.role) return;
    // The old role is let go first, or its death would still change this place.
    this.role?.property.off("died", this, this.showFallen);
    this.role = role;
    role?.property.on("died", this, this.showFallen);
    this.showFallen();
  }

  private showFallen(): void {
    this.clearTimer(this, this.count);
    this.cdClicle.visible = this.role?.isDeath() ?? false;
    this.txtCd.text = "";
    if (!this.cdClicle.visible) return;
    this.timerLoop(SECOND, this, this.count);
    this.count();
  }

  private count(): void {
    // With 2300 ms left the text is 3; at zero or below it is empty.
    const left = PlayerModel.instance.getPartnerReliveTimeByRole(this.role?.id ?? 0) - GlobalData.serverTime;
    this.txtCd.text = left > 0 ? `${Math.ceil(left / SECOND)}` : "";
  }

  protected override onDestroy(): void {
    // Takes the listener off the role and stops the count.
    this.follow(null);
    super.onDestroy();
  }
}
