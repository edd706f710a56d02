import { creatEff } from "../common/creatEff";
import type { Cost } from "./CostSlot";
import { GrowthStepUI } from "./ui/GrowthStepUI";

const LAST_LIGHT = 15;

/**
 * The step that a growth screen offers: what it costs and the button that takes it, which glows while it can be paid.
 * At the last level a mark stands in their place.
 */
export class GrowthStep extends GrowthStepUI {
  /** Runs on the button once the step can be paid. */
  take: (() => void) | null = null;
  /** The player lets the server buy what is missing. */
  isMissingBought = false;
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.glow.pos(-2, -9);
    this.glow.mouseEnabled = false;
    this.goBtn.addChild(this.glow);
    this.goBtn.on("click", this, this.tapped);
    this.costSlot.on("change", this, this.light);
    this.light();
  }

  /** Nothing at the last level. */
  setStep(cost: Cost | null | undefined, label = this.goBtn.label): void {
    this.costSlot.visible = this.goBtn.visible = !!cost;
    this.fullLevelImg.visible = !cost;
    this.goBtn.label = label;
    if (cost) this.costSlot.setCost(cost);
    this.light();
  }

  private tapped(): void {
    if (this.isMissingBought) this.take?.();
    else this.costSlot.pay(() => this.take?.());
  }

  private light(): void {
    const isLit = this.goBtn.visible && this.costSlot.itemData !== null && this.costSlot.numDiff >= 0;
    this.glow.visible = isLit;
    if (isLit) this.glow.play();
    else this.glow.stop();
  }
}
