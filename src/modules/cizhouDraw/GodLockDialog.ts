/*
 * Lets the player set four digits with buttons above and below them, and sends them as one try.
 * The digits live in the dialog, while the clue and the tries left come from the model. Opening it
 * asks for the trials and shows what is known at once; the model's events then redraw it.
 */
import { GlobalData } from "../../base/GlobalData";
import { ActivityCizhouGodBlessingGameCtrl } from "./ActivityCizhouGodBlessingGameCtrl";
import { ActivityCizhouGodBlessingGameModel } from "./ActivityCizhouGodBlessingGameModel";
import { GodLockUI } from "./ui/GodDialogsUI";

const BASE = 10;

/** Everybody knows one of the four digits; the others are heard in the chat. */
export class GodLockDialog extends GodLockUI {
  /**
   * Within this class only turn() changes them, so they stay as set when a new state redraws the
   * dialog.
   */
  private readonly digits: [number, number, number, number] = [0, 0, 0, 0];

  protected override initialize(): void {
    super.initialize();
    const { up0, up1, up2, up3, down0, down1, down2, down3 } = this;
    for (const [i, button] of [up0, up1, up2, up3].entries()) button.on("click", this, () => this.turn(i, 1));
    for (const [i, button] of [down0, down1, down2, down3].entries()) button.on("click", this, () => this.turn(i, -1));
    this.tryBtn.on("click", this, () => ActivityCizhouGodBlessingGameCtrl.instance.tryLock(this.digits));
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["ActivityCizhouGodTaskInfoUpdata", "ActivityCizhouGodBlessingInfoUpdata"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    ActivityCizhouGodBlessingGameCtrl.instance.askTrials();
    this.show();
  }

  private turn(place: number, by: number): void {
    // BASE is added so that the remainder can't be negative: down from 0 gives (0 - 1 + 10) % 10 =
    // 9, and up from 9 gives 20 % 10 = 0.
    this.digits[place] = ((this.digits[place] ?? 0) + by + BASE) % BASE;
    this.show();
  }

  private show(): void {
    const model = ActivityCizhouGodBlessingGameModel.instance;
    for (const [i, shown] of [this.digit0, this.digit1, this.digit2, this.digit3].entries()) {
      shown.text = `${this.digits[i]}`;
    }
    // Positions count from 1. A position of 0 means that no digit is known, and the clue stays
    // empty.
    const [position, digit] = model.decryptionSecret;
    this.clueTxt.text = position > 0 ? `你知晓的密码：第${position}位是${digit}` : "";
    this.leftTxt.text = `今日剩余次数：${model.triesLeft}`;
    this.tryBtn.disabled = model.triesLeft <= 0;
  }
}
