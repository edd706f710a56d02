/*
 * Draws one battle place as a round head with a lock, a plus sign or a child's picture, and opens
 * a window on a tap. Setting slotIndex paints it at once, and each MARRIAGE_UPDATE paints it again
 * from the model.
 */
import { GlobalData } from "../../../base/GlobalData";
import { setHeadIconMask } from "../../common/heads";
import { WindowManager } from "../../core/WindowManager";
import { MarriageModel } from "../MarriageModel";
import { MarriageChildHeadItemUI } from "../ui/MarriageChildHeadItemUI";

const [GO_TO_WAR, DRAW] = [2484, 2485];
const [MIDDLE, RADIUS] = [50, 48];

/** One of the four places where children help in battle. */
export class MarriageChildHeadItem extends MarriageChildHeadItemUI {
  private index = 0;

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.iconImg, MIDDLE, MIDDLE, RADIUS);
    this.on("click", this, this.open);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_UPDATE", this, this.show);
  }

  /** Counts from 0. */
  set slotIndex(index: number) {
    this.index = index;
    this.show();
  }

  private get slot(): number {
    // The model counts places from 1, so index 0 reads slot 1.
    return this.index + 1;
  }

  private show(): void {
    // A place without a record falls back to locked and empty.
    const [, unlocked = 0, child = 0] = MarriageModel.instance.Child_Gotowar_get(this.slot) ?? [];
    this.lockBox.visible = unlocked !== 1;
    this.addBtn.visible = unlocked === 1 && child <= 0;
    const look = child > 0 ? MarriageModel.instance.Child_getExterior(child) : null;
    this.iconImg.skin = look ? `resources/icon/item/${look[3]}.png` : "";
    this.condition.show(this.slot);
  }

  private open(): void {
    // With no child at home there is nobody to choose, so the tap leads to the draw instead.
    if (MarriageModel.instance.getPartnerTotalNum() === 0) WindowManager.instance.open(DRAW);
    else WindowManager.instance.open(GO_TO_WAR, this.slot);
  }
}
