/*
 * Passes a prize's item id and count to the item box inside the cell; for null the box is left
 * untouched here.
 */
import type { Prize } from "../commonAlert/openAlert";
import { RewardCellUI } from "./ui/RewardCellUI";

/** A prize that runs by. */
export class RewardCell extends RewardCellUI {
  override setData(prize: Prize | null): void {
    super.setData(prize);
    if (prize) this.item.dataSource = [prize[0], prize[1], 0, null];
  }
}
