/*
 * Opens the inherited spacing fields to callers after construction; neither the setter nor reset
 * places anything by itself.
 */
import { Layout } from "./Layout";

export class SimpleLayout extends Layout {
  get rowGap(): number {
    return this.m_RowGap;
  }

  set rowGap(value: number) {
    this.m_RowGap = value;
  }

  reset(lineGap = 0, rowGap = 0, lineNum = 0, rowNum = 0): void {
    this.m_LineGap = lineGap;
    this.m_RowGap = rowGap;
    this.m_LineNum = lineNum;
    this.m_RowNum = rowNum;
  }
}
