/*
 * Shows two text columns under an optional title. Switching the title or changing the texts
 * computes the height anew.
 */
import { TipCompAttriUI } from "../ui/TipCompAttriUI";
import { GAP, setTitleWidth, styleText, styleTitle, titleHeight } from "./TipPart";

const WIDE = 585;

/** A list of attributes: names on the left, values on the right. */
export class TipCompAttri extends TipCompAttriUI {
  protected override initialize(): void {
    super.initialize();
    styleTitle(this);
    styleText(this.txtNames);
    styleText(this.txtValues);
  }

  showTitle(flag: boolean): void {
    this.goTitle.visible = flag;
    this.txtNames.y = this.txtValues.y = titleHeight(this);
    this.updatHeight();
  }

  setTitleLbl(html: string): void {
    this.txtTitle.innerHTML = html;
  }

  setDesc(names: string, values: string): void {
    this.txtNames.innerHTML = names;
    this.txtValues.innerHTML = values;
    // Decided from the title's width at this moment, so a later change of width doesn't move the
    // values until setDesc runs again.
    this.txtValues.x = this.imgTitleBg.width < WIDE ? 140 : 220;
    this.updatHeight();
  }

  setWidth(width: number): void {
    this.width = width;
    setTitleWidth(this, width);
  }

  /**
   * Call it before setDesc, which measures the text.
   */
  setDescFontSize(size: number): void {
    this.txtNames.style.fontSize = this.txtValues.style.fontSize = size;
  }

  updatHeight(): void {
    // Only the names are measured, so the values must not take more lines than they do.
    this.height = titleHeight(this) + this.txtNames.contextHeight + GAP;
  }
}
