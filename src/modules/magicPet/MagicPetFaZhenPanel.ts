/*
 * Shows the pet's circles on a stage and hands the choosing, raising and wearing to the box in the
 * layout. initialize gives the box the circles of the model and callbacks that lead to the
 * controller or the stage; afterwards the panel just tells it when to refresh and which item to
 * begin with. The frame looks after listeners, opening and destruction.
 */
import { PetFazhenCfg } from "../config/IllusionCfg";
import { showTotals } from "../growthDialogs/totals";
import { CIRCLES } from "./functions";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { CIRCLE_DOTS, MagicPetModel } from "./MagicPetModel";
import { PetFrame } from "./PetFrame";
import { PetStage } from "./PetStage";
import { MagicPetFaZhenViewUI } from "./ui/MagicPetFaZhenViewUI";

const GROUND = 470;

/** Activates the circles below the feet of the spirit pet, raises them and chooses the one that shows. */
export class MagicPetFaZhenPanel extends MagicPetFaZhenViewUI {
  private frame!: PetFrame;
  private readonly _modelClip = PetStage.create().stand(GROUND);
  /** The item whose circle the next opening shows. */
  private _tiaoZhuanItemId = 0;

  protected override initialize(): void {
    super.initialize();
    this.frame = new PetFrame(this, CIRCLES);
    const { circles } = MagicPetModel.instance;
    const ctrl = MagicPetCtrl.instance;
    this.huanhuaPanel.addChild(this._modelClip);
    this.regGuideSpr(29, this.box.step.goBtn);
    // The box knows nothing of pets: whatever is particular to circles reaches it through these
    // entries, so a callback left out would cut off its button.
    this.box.serve({
      looks: circles,
      redPoints: CIRCLE_DOTS,
      show: (skinId) => this._modelClip.showLook(skinId),
      raise: (skinId) => ctrl.riseFaZhen(skinId),
      wear: (skinId) => ctrl.changeFaZhen(skinId),
      showTotals: () =>
        showTotals("灵宠法阵总属性", circles.lookPower, circles.attrs, PetFazhenCfg.instance.huanhuaAttrIndices),
    });
  }

  /**
   * May come before the panel is on the stage; then the item waits for onOpened. If the panel
   * already shows, the choice is made at once.
   */
  protected override setOpenParam(itemId: number | null): void {
    this._tiaoZhuanItemId = itemId ?? 0;
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.frame.addListeners(this.refresh, "FZCHANGE_HUANHUA", "BAG_UPDATE");
  }

  override onOpened(): void {
    super.onOpened();
    this.frame.open();
    this.choose();
  }

  protected override onDestroy(): void {
    this.frame.destroy();
    super.onDestroy();
  }

  private choose(): void {
    const itemId = this._tiaoZhuanItemId;
    // Cleared before use, so that a later opening without an item does not jump to this one again.
    this._tiaoZhuanItemId = 0;
    this.box.choose(itemId);
  }

  private refresh(): void {
    this.box.refresh();
  }
}
