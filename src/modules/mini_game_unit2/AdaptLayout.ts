/*
 * Scales each item evenly before its size counts for the places, so gaps keep their full width
 * while items shrink or grow.
 */
import { Layout, type LayoutItem } from "../mini_game/Layout";

/** Gives all that it places the same scale. */
export class AdaptLayout extends Layout {
  constructor(
    lineGap: number,
    lineNum: number,
    rowGap: number,
    rowNum: number,
    private m_Scale: number,
  ) {
    // The base class takes both gaps first, whereas here each number follows its gap.
    super(lineGap, rowGap, lineNum, rowNum);
  }

  reset(lineGap: number, lineNum: number, rowGap: number, rowNum: number, scale: number): void {
    this.m_LineGap = lineGap;
    this.m_LineNum = lineNum;
    this.m_RowGap = rowGap;
    this.m_RowNum = rowNum;
    this.m_Scale = scale;
  }

  protected override prepare(item: LayoutItem): void {
    item.scale(this.m_Scale, this.m_Scale);
  }
}
