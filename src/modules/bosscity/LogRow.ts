/*
 * Renders one log entry as a time above a wrapped line of HTML, and sets its own height by that
 * line.
 */
import { layout } from "../../engine/layout/layout";
import { timeToDataString } from "../common/timeFormats";
import { ItemRender } from "../core/ItemRender";
import type { CommonLogDialogueItemInfo } from "./logs";

const PADDING = 16;

/** As high as what it tells. */
export class LogRow extends layout(ItemRender<CommonLogDialogueItemInfo>, { width: 580, height: 90 }, [
  {
    type: "Image",
    var: "ground",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 580,
    height: 90,
  },
  { type: "Text", var: "timeTxt", x: 20, y: 12, width: 540, height: 24, fontSize: 20, color: "#8795a3" },
  { type: "HTMLDivElement", var: "lineTxt", x: 20, y: 42, width: 540, mouseEnabled: false },
]) {
  override setData(data: CommonLogDialogueItemInfo | null): void {
    super.setData(data);
    if (!data) return;
    // The style has to be in place before the height is read below, because font size and wrapping
    // determine it.
    Object.assign(this.lineTxt.style, { color: "#ffffff", fontSize: 22, leading: 6, wordWrap: true });
    this.timeTxt.text = timeToDataString(data.time);
    this.lineTxt.innerHTML = data.text;
    // A text 56 high gives 42 + 56 + 16 = 114 for both row and background.
    this.height = this.ground.height = this.lineTxt.y + this.lineTxt.contextHeight + PADDING;
  }
}
