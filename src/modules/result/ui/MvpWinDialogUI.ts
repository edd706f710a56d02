/*
 * Lays out the MVP dialog: a fixed title, a line of HTML, the list of players and a text at the
 * foot.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { MvpRow } from "../MvpRow";

/**
 * A row and its gap take 122 + 8 = 130, so 400 units show three whole rows and the rest is reached
 * by scrolling.
 */
export class MvpWinDialogUI extends layout(BaseDialog, { width: 720, height: 860 }, [
  {
    type: "Image",
    skin: "common/bg_jiesuan_dikuang.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 860,
    mouseEnabled: true,
  },
  { type: "Text", text: "MVP", font: "font_title", fontSize: 56, centerX: 0, y: 158 },
  { type: "HTMLDivElement", var: "desTex", y: 268, width: 720, height: 36, mouseEnabled: false },
  { type: "List", var: "list", x: 60, y: 326, width: 600, height: 400, spaceY: 8, vScrollBarSkin: "", cell: MvpRow },
  { type: "Text", var: "timeTex", font: "font_title", fontSize: 36, centerX: 0, y: 742 },
]) {}
