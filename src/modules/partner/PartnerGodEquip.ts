/*
 * Adapts the shared divine equipment page to partners, with the heads of `headGroup` choosing the
 * position. The selected head is the only place where the current position is kept: `type` reads
 * it and `choose` writes it. On opening and after a successful upgrade the page moves to the first
 * position with a red point.
 */
import { CompanionGodEquip } from "../companion/CompanionGodEquip";
import { headsOf } from "../companion/heads";
import { upgradeTip } from "../growthDialogs/liveTips";
import { PartnerCtrl } from "./PartnerCtrl";

export class PartnerGodEquip extends CompanionGodEquip {
  protected readonly ground = "partner/bg_partner.jpg";

  protected override initialize(): void {
    super.initialize();
    this.tabBox.visible = false;
  }

  protected get ctrl(): PartnerCtrl {
    return PartnerCtrl.instance;
  }

  protected get type(): number {
    return this.headGroup.curSelectIndex;
  }

  protected choose(type: number): void {
    this.headGroup.curSelectIndex = type;
  }

  protected showPositions(): void {
    const { model } = this.ctrl;
    // Each head takes a list of red points, so every single name is wrapped in its own array.
    this.headGroup.setData({
      selectIndexFuc: (type) => this.showPosition(type),
      headVOList: headsOf(
        model,
        model.kind.redPoints.equip.map((name) => [name]),
      ),
    });
    if (this.firstLit) this.choose(this.firstLit);
  }

  /** Goes to the first position that has something to do, whatever is left here. */
  protected refreshEquipUpRes(code: number): void {
    const { firstLit } = this;
    if (code !== 0 || !firstLit) return;
    // The open tip belongs to a piece at the old position, so it closes before the page moves on;
    // at the same position it stays open.
    if (firstLit !== this.type) upgradeTip.close();
    this.choose(firstLit);
  }
}
