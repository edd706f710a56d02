/*
 * Shows a power value and fits background, button and its own width to the number.
 */
import { pownerNumToString } from "../common/numbers";
import { CompPowerUI } from "./ui/CompPowerUI";

/** A fight value, with a button that shows what it comes from. */
export class CompPower extends CompPowerUI {
  private attCallBack: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    this.num.on("resize", this, this.fit);
    // The handler is looked up at the tap, so it may be set or replaced later.
    this.btnAtt.on("click", this, () => this.attCallBack?.());
  }

  setValue(power: number): void {
    this.num.value = pownerNumToString(power);
  }

  setAttCallBack(handler: () => void): void {
    this.attCallBack = handler;
  }

  setShowBtnAtt(shown: boolean): void {
    this.btnAtt.visible = shown;
  }

  updateFightLabel(skin: string): void {
    this.imgScore.skin = skin;
  }

  private fit(): void {
    const { width } = this.num;
    // The background grows only once the number is wider than 50: at 90 it is 280 wide, with the
    // button at 200.
    this.bg.width = 240 + Math.max(width - 50, 0);
    this.btnAtt.x = this.bg.width - 80;
    this.width = width + 30;
  }
}
