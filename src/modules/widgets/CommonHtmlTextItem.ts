/*
 * Lays out one block of rich text at the width that comes with its data.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";

type HtmlText = readonly [html: string, width: number];

/** A row of rich text, as high as the text. */
export class CommonHtmlTextItem extends layout(ItemRender<HtmlText>, {}, [
  { type: "HTMLDivElement", var: "contentTxt" },
]) {
  override setData(data: HtmlText | null): void {
    super.setData(data);
    const [html, width] = data ?? ["", 0];
    this.contentTxt.width = width;
    this.contentTxt.innerHTML = html;
    // Read only after width and text are set, since wrapping at that width decides the height.
    const height = this.contentTxt.contextHeight;
    this.contentTxt.height = height;
    this.size(width, height);
  }
}
