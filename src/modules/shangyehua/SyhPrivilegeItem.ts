/*
 * Draws a mark and one line of text as a list cell. The text is set as HTML, so markup in it takes
 * effect, and a null line empties the cell.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";

/** One line of what a privilege gives. */
export class SyhPrivilegeItem extends layout(ItemRender<string>, { width: 525, height: 38, mouseEnabled: false }, [
  { type: "Image", skin: "common/icon_common_lingxing.png", x: 0, y: 8, width: 20, height: 20 },
  { type: "HTMLDivElement", var: "lineHtml", x: 30, y: 4, width: 495, height: 30 },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.lineHtml.style, { fontSize: 24, color: "#fff3d6" });
  }

  override setData(line: string | null): void {
    super.setData(line);
    this.lineHtml.innerHTML = line ?? "";
  }
}
