/*
 * Draws the grand prize column, which has no level title of its own. As with the ordinary columns,
 * the pass must be set before the row: setting the pass draws nothing, setting the row fills the
 * column.
 */
import type { RowOf } from "../../../content/table";
import { fillColumn } from "../pass_token/column";
import { claimLevels } from "../pass_token/faces";
import type { PassLevel } from "../pass_token/messages";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { MarriageTokenStepRewardItemUI } from "./ui/MarriageTokenStepRewardItemUI";

/** The grand prize of a month pass. */
export class MarriageTokenStepRewardItem extends MarriageTokenStepRewardItemUI {
  private pass: PassLevel | null = null;

  protected override initialize(): void {
    super.initialize();
    // Tapping the prize starts the same claim as tapping a level column, with the pass id only.
    this.btnAlpha.on("click", this, () => {
      if (this.data) claimLevels(this.data.passId);
    });
  }

  override setExternalData(pass: PassLevel | null): void {
    this.pass = pass;
  }

  override setData(row: RowOf<"pass_level"> | null): void {
    super.setData(row);
    if (row) fillColumn(this, row, this.pass ?? PassTokenModel.instance.levelDataOf(row.passId));
  }
}
