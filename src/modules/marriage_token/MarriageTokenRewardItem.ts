/*
 * Draws one level column of a pass, both in the scrolling list and as the single milestone column.
 * The owner hands over the pass first and the row second, because drawing happens when the row is
 * set.
 */
import type { RowOf } from "../../../content/table";
import { fillColumn } from "../pass_token/column";
import { claimLevels } from "../pass_token/faces";
import type { PassLevel } from "../pass_token/messages";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { MarriageTokenRewardItemUI } from "./ui/MarriageTokenRewardItemUI";

/** A level of a month pass. */
export class MarriageTokenRewardItem extends MarriageTokenRewardItemUI {
  private pass: PassLevel | null = null;

  protected override initialize(): void {
    super.initialize();
    // The tap passes on the pass id alone, not the level of this column.
    this.btnAlpha.on("click", this, () => {
      if (this.data) claimLevels(this.data.passId);
    });
  }

  override setExternalData(pass: PassLevel | null): void {
    this.pass = pass;
  }

  override setData(row: RowOf<"pass_level"> | null): void {
    super.setData(row);
    if (!row) return;
    this.txtTitle.text = `${row.level}级可领`;
    // A column that was given no pass looks it up in the model by the row's own pass id.
    fillColumn(this, row, this.pass ?? PassTokenModel.instance.levelDataOf(row.passId));
  }
}
