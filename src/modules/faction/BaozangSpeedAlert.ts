/*
 * Shows how long one of the player's boxes still takes and spends an item to shorten that. Only
 * the box id is kept, and the box is looked up in the model each time, so a new list takes effect
 * without further work. showBox runs on opening, with each list update and every second.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { timeStampToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { BoxState, type TreasureBox } from "./messages";
import { SPEEDING_UP } from "./rules";
import { BaozangSpeedAlertUI } from "./ui/BaozangSpeedAlertUI";

const SECOND = 1000;

/** Shortens the time until a box is open. */
export class BaozangSpeedAlert extends BaozangSpeedAlertUI {
  private boxId = 0;

  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, this.speedUp);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAOZANG_LIST_UPDATE", this, this.showBox);
    this.timerLoop(SECOND, this, this.showBox);
  }

  protected override removeListeners(): void {
    // Stops the loop started in addListeners, which would otherwise go on after the dialog is
    // gone.
    this.clearTimer(this, this.showBox);
    super.removeListeners();
  }

  protected override setOpenParam(boxId: number | null): void {
    // Must be set before showBox, which finds its box by this id.
    this.boxId = boxId ?? 0;
    this.showBox();
  }

  private get box(): TreasureBox | undefined {
    // Undefined when the list hasn't come or the box has left it; showBox takes both for a box
    // that is done.
    return FactionModel.instance.mineBoxList?.find(([id]) => id === this.boxId);
  }

  private get means(): readonly [itemId: number, minutes: number] {
    const [itemId = 0, minutes = 0] = BlendCfg.instance.getIntParam(SPEEDING_UP) ?? [];
    return [itemId, minutes];
  }

  /** There is nothing to shorten any more once it is open. */
  private showBox(): void {
    const { box } = this;
    const [itemId, minutes] = this.means;
    // The count is read anew on each call, so it falls soon after an item is used.
    this.card.data = [itemId, getPropCountById(itemId), 0, null];
    this.cardTxt.text = `每张减少${minutes}分钟`;
    if (box?.[3] === BoxState.helped) this.txt.text = timeStampToMMSS(box[8]);
    else if (this.isPopup) this.close();
  }

  private speedUp(): void {
    const [itemId] = this.means;
    // The dialog stays up after a use, so several items can be spent one after another.
    if (getPropCountById(itemId) > 0) FactionCtrl.instance.speedUpBox(this.boxId, itemId);
    else openLackPropAlert(itemId, 1);
  }
}
