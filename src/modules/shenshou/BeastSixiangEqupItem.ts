/*
 * Shows one needed piece as an item icon, with the lock button visible when the piece is marked
 * locked.
 */
import { BeastSixiangEqupItemUI, type NeededPiece } from "./ui/BeastSixiangEqupItemUI";

export class BeastSixiangEqupItem extends BeastSixiangEqupItemUI {
  override setData(piece: NeededPiece | null): void {
    super.setData(piece);
    if (!piece) return;
    const [record, isLocked] = piece;
    this.item.dataSource = record;
    this.item.lockBtn.visible = isLocked;
  }
}
