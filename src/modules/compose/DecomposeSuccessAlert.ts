/*
 * Shows what a dissolved row gave, using the inherited name text and gains row.
 */
import type { ResolveRow } from "../config/ComposeCfg";
import { ComposeSuccessAlertUI } from "./ui/ComposeSuccessAlertUI";

const MOST = 4;

/** What one kind of thing has been dissolved into. */
export class DecomposeSuccessAlert extends ComposeSuccessAlertUI {
  protected override setOpenParam(param: readonly [row: ResolveRow, count: number] | null): void {
    if (!param) return;
    const [row, count] = param;
    this.dialogName.text = "分解成功";
    this.gains.gap = 24;
    // A reward of 3 with a count of 5 shows as 15.
    this.gains.show(row.rewards.slice(0, MOST).map(([id, each]) => [id, each * count, 0, null]));
  }
}
