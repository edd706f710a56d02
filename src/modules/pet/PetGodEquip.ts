/*
 * Puts three tabs on the shared equipment dialog, one for each position. Positions count from 1
 * and tabs from 0, and type and choose convert between them. After news or a successful upgrade it
 * moves to the first position with a red point if the present one has none.
 */
import { CompanionGodEquip } from "../companion/CompanionGodEquip";
import { upgradeTip } from "../growthDialogs/liveTips";
import { BtnGroup } from "../widgets/BtnGroup";
import { PetCtrl } from "./PetCtrl";

export class PetGodEquip extends CompanionGodEquip {
  protected readonly ground = "pet/bg_pet.jpg";
  private readonly tabs = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.headGroup.visible = false;
    this.tabs.setBtns(this.btnGroup1, this.btnGroup2, this.btnGroup3);
    this.tabs.on("change", this, () => this.showPosition(this.type));
  }

  protected override addListeners(): void {
    super.addListeners();
    const dots = [this.redDotGroup1, this.redDotGroup2, this.redDotGroup3];
    for (const [i, dot] of dots.entries()) {
      // The slice hands over a list with the one red point of this tab, or an empty list if there
      // is none.
      this.addAutoRegisteRedPoint(dot, this.ctrl.model.kind.redPoints.equip.slice(i, i + 1));
    }
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  protected get ctrl(): PetCtrl {
    return PetCtrl.instance;
  }

  protected get type(): number {
    // With no tab chosen the index is -1 and gives position 1; index 2 gives 3.
    return Math.max(0, this.tabs.selectedIndex) + 1;
  }

  protected choose(type: number): void {
    this.tabs.selectedIndex = type - 1;
  }

  protected showPositions(): void {
    // Only the first showing chooses a tab; later ones redraw and leave the player's choice alone.
    if (this.tabs.selectedIndex < 0) this.choose(this.firstLit ?? 1);
    else this.redraw();
  }

  protected override refreshEquipData(): void {
    super.refreshEquipData();
    this.followNews();
  }

  protected refreshEquipUpRes(code: number): void {
    if (code === 0) this.followNews();
  }

  /** Stays as long as there is something to do here. */
  private followNews(): void {
    const { firstLit } = this;
    if (!firstLit || this.isLit(this.type)) return;
    // The tip belongs to the position being left.
    upgradeTip.close();
    this.choose(firstLit);
  }
}
