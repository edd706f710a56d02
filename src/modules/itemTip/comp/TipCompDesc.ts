/*
 * Shows one block of text, filled in either of two ways. setData takes a whole description object
 * with colour, size, alignment and gap, while the single setters change one thing at a time. The
 * height is the title's, the text's and the gap together, and is computed anew by showTitle and
 * setDesc.
 */
import type { Align } from "../../../engine/text/Text";
import { TipCompDescUI } from "../ui/TipCompDescUI";
import type { TipCompDescVO } from "./TipCompDescVO";
import { GAP, setTitleWidth, styleText, styleTitle, titleHeight } from "./TipPart";

const WHOLE_SCREEN = 720;

/** A text with or without a title. */
export class TipCompDesc extends TipCompDescUI {
  private gap = GAP;

  protected override initialize(): void {
    super.initialize();
    styleTitle(this);
    styleText(this.txtDesc);
  }

  override setData(value: TipCompDescVO | null): void {
    super.setData(value);
    if (!value) return;
    this.txtDesc.color = value.color;
    this.txtDesc.style.align = value.align;
    this.txtDesc.style.fontSize = value.size;
    // Blocks from a description object span the full 720 from the left edge, whatever setWidth
    // said before.
    this.width = this.txtDesc.width = WHOLE_SCREEN;
    this.txtDesc.x = 0;
    // Must be set before showTitle below, which ends in updatHeight and so reads the gap. The text
    // is set before it for the same reason.
    this.gap = value.gap;
    this.txtDesc.innerHTML = value.text;
    this.showTitle(value.showTitle);
  }

  showTitle(flag: boolean): void {
    this.goTitle.visible = flag;
    this.txtDesc.y = titleHeight(this);
    this.updatHeight();
  }

  setTitleLbl(html: string): void {
    this.txtTitle.innerHTML = html;
  }

  setDesc(text: string | number): void {
    this.txtDesc.innerHTML = `${text}`;
    this.updatHeight();
  }

  setWidth(width: number): void {
    this.width = width;
    setTitleWidth(this, width);
    // At a width of 600 the text gets 555.
    this.txtDesc.width = width - 45;
  }

  setDescFontSize(size: number): void {
    this.txtDesc.style.fontSize = size;
  }

  setDescAlign(align: Align): void {
    this.txtDesc.style.align = align;
  }

  updatHeight(): void {
    this.height = titleHeight(this) + this.txtDesc.contextHeight + this.gap;
  }
}
