import { AttrUtil } from "../common/AttrUtil";
import { AttrLinesUI } from "./ui/AttrLinesUI";

/** The ground behind one, two or three rows of two lines. */
const HEIGHTS = [70, 70, 110, 150];

type Row = Parameters<typeof AttrUtil.setAttrTxts>[0];

/** Up to six attributes of a level, with what the next level adds to each. */
export class AttrLines extends AttrLinesUI {
  /** The attributes stand in the same column of both rows; at the last level there is no next one. */
  setRows(row: Row, next: Row, column: number): void {
    const lines = [this.line1, this.line2, this.line3, this.line4, this.line5, this.line6];
    const shown = AttrUtil.setAttrTxts(
      row,
      next,
      lines.map(({ nameTxt }) => nameTxt),
      null,
      lines.map(({ upArrImg }) => upArrImg),
      lines.map(({ liftTxt }) => liftTxt),
      column,
    );
    this.textBackImg.height = this.height = HEIGHTS[Math.ceil(shown / 2)] ?? 150;
  }
}
