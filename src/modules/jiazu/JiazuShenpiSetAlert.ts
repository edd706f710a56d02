/*
 * Lets a guild's leader say who may apply, by two boxes that shut each other out: closed to all,
 * or open from a certain power on. With neither ticked, everyone may apply. Opening fills the
 * boxes from the model, and each tap or keystroke brings `setValue1` and `setValue2` into line
 * with them. Nothing is sent before the save button is tapped.
 */
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { JiazuShenPiSetAlertUI } from "./ui/JiazuShenPiSetAlertUI";

/** Who may apply: nobody, the strong, or all. */
export class JiazuShenpiSetAlert extends JiazuShenPiSetAlertUI {
  /** 1: nobody may apply. */
  private setValue1 = 0;
  /** The power that is asked for; 0 for none. */
  private setValue2 = 0;

  protected override initialize(): void {
    super.initialize();
    this.btn_close.on("click", this, () => this.close());
    this.btn_set.on("click", this, this.save);
    this.cb_1.on("click", this, this.closedTapped);
    this.cb_2.on("click", this, this.powerTapped);
    this.ti_num.on("input", this, this.typed);
  }

  override onOpened(): void {
    super.onOpened();
    const { selfFamilyInfo: guild } = JiazuModel.instance;
    const [power, closed] = [guild?.[10] ?? 0, guild?.[13] ?? 0];
    this.cb_1.selected = closed === 1;
    this.setValue1 = closed;
    this.ti_num.text = `${power}`;
    // Runs last, as a power other than 0 unticks the closed box that was filled just above.
    this.typed();
  }

  private get typedPower(): number {
    // Text that doesn't begin with a number gives NaN and so counts as 0; "5000x" gives 5000.
    return Number.parseInt(this.ti_num.text, 10) || 0;
  }

  private typed(): void {
    this.setValue2 = this.typedPower;
    this.cb_2.selected = this.setValue2 !== 0;
    if (this.setValue2 !== 0) this.letApply();
  }

  private letApply(): void {
    this.cb_1.selected = false;
    this.setValue1 = 0;
  }

  private closedTapped(): void {
    this.setValue1 = this.cb_1.selected ? 1 : 0;
    if (!this.cb_1.selected) return;
    // The text stays in the field, so a later tap on the power box can read it again.
    this.cb_2.selected = false;
    this.setValue2 = 0;
  }

  private powerTapped(): void {
    this.setValue2 = this.cb_2.selected ? this.typedPower : 0;
    if (this.cb_2.selected) this.letApply();
  }

  private save(): void {
    const { setAutoApplyValue, sixKarma } = JiazuModel.instance;
    // The request carries four settings at once, so the two that aren't edited here go back as the
    // model holds them.
    JiazuCtrl.instance.familySetReq(this.setValue2, setAutoApplyValue, this.setValue1, sixKarma);
    this.close();
  }
}
