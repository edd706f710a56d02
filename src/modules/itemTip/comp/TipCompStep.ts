import type { Cost } from "../../widgets/CostSlot";
import { TipCompStepUI } from "../ui/TipCompStepUI";

const MIDDLE = 195;
const BESIDE_COST = 300;
const DOT = 184;

export interface Step {
  readonly label: string;
  readonly cost?: Cost | null;
  /** Nothing rises any more: a mark stands in place of cost and button. */
  readonly isFull?: boolean;
  readonly showDot?: boolean;
  readonly take?: () => void;
}

/** The next step of what a tip shows: its cost beside the button that takes it. */
export class TipCompStep extends TipCompStepUI {
  private take: (() => void) | undefined;

  protected override initialize(): void {
    super.initialize();
    this.btnActive.on("click", this, () => this.take?.());
  }

  /** Hidden without a step. */
  setStep(step: Step | null): void {
    this.visible = step !== null;
    if (!step) return;
    const { label, cost, isFull = false, showDot = false, take } = step;
    this.take = take;
    this.imgFull.visible = isFull;
    this.btnActive.visible = !isFull;
    this.btnActive.label = label;
    this.itemBottom.visible = !isFull && !!cost;
    if (cost) this.itemBottom.setCost(cost);
    this.btnActive.x = this.itemBottom.visible ? BESIDE_COST : MIDDLE;
    this.dotImg.visible = showDot && !isFull;
    this.dotImg.x = this.btnActive.x + DOT;
  }
}
