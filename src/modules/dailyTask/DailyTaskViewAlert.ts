import { DailyTaskViewAlertUI } from "./ui/DailyTaskViewAlertUI";

export type Gains = readonly [attack: number, life: number, defence: number];

/** What a new level of cultivation adds to the role. */
export class DailyTaskViewAlert extends DailyTaskViewAlertUI {
  protected override setOpenParam(gains: Gains | null): void {
    const lines = [this.attrTxt_0, this.attrTxt_1, this.attrTxt_2];
    for (const [i, line] of lines.entries()) line.text = `+${gains?.[i] ?? 0}`;
  }
}
