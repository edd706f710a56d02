/*
 * Sets up the inherited star window for pets, with three tabs to choose the position. The chosen
 * tab is the single source of the type: `choose` sets it, its "change" event redraws the view, and
 * `type` reads it back.
 */
import { CompanionStarUp, type StarPage } from "../companion/CompanionStarUp";
import { BtnGroup } from "../widgets/BtnGroup";
import { PetCtrl } from "./PetCtrl";

export class PetUpStar extends CompanionStarUp {
  protected readonly page: StarPage = {
    ground: "pet/bg_pet.jpg",
    place: [348, 737],
    listY: 857,
    lines: [690, 748, 1077],
    awakeDialog: 528,
    shareKind: 8,
  };
  private readonly tabs = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.headGroup.visible = false;
    this.infoTxt.text = "详情";
    this.tabs.setBtns(this.btnGroup1, this.btnGroup2, this.btnGroup3);
    this.tabs.on("change", this, this.onBtnGroupSelect);
  }

  protected override addListeners(): void {
    super.addListeners();
    const dots = [this.redDotGroup1, this.redDotGroup2, this.redDotGroup3];
    // Dots and names are paired by index, so both have to follow the order of the positions.
    for (const [i, name] of this.ctrl.model.kind.redPoints.star.entries()) {
      const dot = dots[i];
      if (dot) this.addAutoRegisteRedPoint(dot, [name]);
    }
  }

  protected override onDestroy(): void {
    // The group is no child of the window and needs its own end.
    this.tabs.destroy();
    super.onDestroy();
  }

  protected get ctrl(): PetCtrl {
    return PetCtrl.instance;
  }

  protected get type(): number {
    // Before a tab is chosen the index is -1, which gives type 1.
    return Math.max(0, this.tabs.selectedIndex) + 1;
  }

  protected choose(type: number): void {
    this.tabs.selectedIndex = type - 1;
  }

  /**
   * Left empty, as the tabs do the choosing here.
   */
  protected showPositions(): void {}

  private onBtnGroupSelect(): void {
    this.updateViewData(this.type);
  }

  /** All that there is to know of a pet stands in the tip of its item. */
  protected onInfoClick(): void {
    this.onTipClick();
  }
}
