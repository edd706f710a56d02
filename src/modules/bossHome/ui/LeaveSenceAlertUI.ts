/*
 * Lays out a 720 by 248 alert with a line about the kill, dial nodes placed at 353, 149, and a tip
 * beneath them that stays hidden until code shows it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { dialNodes } from "../../revive/ui/dialNodes";

export class LeaveSenceAlertUI extends layout(BaseDialog, { width: 720, height: 248 }, [
  { type: "Image", skin: "zhujiemian/img_zhandou_beijibai.png", width: 720, height: 248 },
  { type: "HTMLDivElement", var: "killInfoHtml", langCode: 614001, x: 141, y: 18, width: 437, height: 40 },
  ...dialNodes(353, 149),
  {
    type: "Text",
    var: "tipTxt",
    langCode: 614002,
    y: 214,
    width: 720,
    align: "center",
    fontSize: 22,
    color: "#b8bfc9",
    visible: false,
  },
]) {}
