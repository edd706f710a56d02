/*
 * Lays out a hint with two lines of HTML on a stretched ground, a figure at its right and a close
 * button at its left. The figure overlaps the ground by 470 - 440 = 30 pixels and ends at the
 * view's edge, 569.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

const line = { type: "HTMLDivElement", x: 34, height: 32 } as const;

export class CompActivityAlertUI extends layout(BaseView, { width: 569, height: 129, mouseThrough: true }, [
  {
    type: "Image",
    skin: "right_top/floor_zjm_tipsbg.png",
    y: 12,
    width: 470,
    height: 100,
    sizeGrid: "30,30,30,30",
  },
  { ...line, var: "StatementHTML", y: 28, width: 412 },
  { ...line, var: "StatementHTML1", y: 64, width: 416 },
  { type: "Image", skin: "right_top/img_zjm_tipslihui.png", x: 440, width: 129, height: 129 },
  { ...dialogClose, var: "colseTiprTextBtn", x: -8, width: 44, height: 44 },
]) {}
