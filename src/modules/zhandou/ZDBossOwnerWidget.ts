/*
 * Shows head and name of the role that another role's "own" property points to. The id given on
 * opening is kept, so BOSS_OWNER_CHANGE can look the owner up afresh.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { ZDshanghaidiyiWidgetUI } from "./ui/ZDshanghaidiyiWidgetUI";

/** The head of who owns what somebody drops. */
export class ZDBossOwnerWidget extends ZDshanghaidiyiWidgetUI {
  private roleId = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BOSS_OWNER_CHANGE", this, this.updateOwner);
  }

  protected override setOpenParam(roleId: number | null): void {
    this.roleId = roleId ?? 0;
    this.updateOwner();
  }

  private updateOwner(): void {
    // Cleared first: without an owner, or with one that GameCenter doesn't find, the method ends
    // below with nothing shown.
    this.compHead.visible = false;
    this.txtName.text = "";
    // A missing role or property counts as 0, which means no owner.
    const ownerId = GameCenter.instance.getRole(this.roleId)?.property.get("own") ?? 0;
    const owner = ownerId > 0 ? GameCenter.instance.getRole(ownerId) : null;
    if (!owner) return;
    const { property } = owner;
    this.compHead.visible = true;
    this.compHead.setHeadIcon(property.get("headIcon") ?? 0, property.get("occ") ?? 0);
    this.compHead.setHeadBg(property.get("headShot") ?? 0);
    this.compHead.showVip(false);
    this.txtName.text = property.get("name") ?? "";
  }
}
