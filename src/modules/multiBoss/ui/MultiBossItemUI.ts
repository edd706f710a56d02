/*
 * Lays out a square cell for a boss row, with frame, icon, selection ring, lock, level and red dot
 * as parts that its subclass fills.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import type { FieldBoss } from "../../config/bossTables";
import { ItemRender } from "../../core/ItemRender";

/**
 * The pictures are centred by hand: the icon of 100 sits at (126 - 100) / 2 = 13, the lock of 36
 * at 45. A new cell width means new x values.
 */
export class MultiBossItemUI extends layout(ItemRender<FieldBoss>, { width: 126, height: 126 }, [
  { type: "Image", skin: "zongzi/frame_zongzi_touxiang.png", x: 7, width: 112, height: 112 },
  { type: "Image", var: "iconImg", x: 13, y: 6, width: 100, height: 100 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "zongzi/frame_zongzi_xuanzhong.png",
    x: 1,
    y: -6,
    width: 124,
    height: 124,
    visible: false,
  },
  { type: "Image", var: "lockImg", skin: "common/icon_common_zjmsuo.png", x: 45, y: 34, width: 36, height: 44 },
  {
    type: "Text",
    var: "lvTxt",
    y: 98,
    width: 126,
    height: 28,
    align: "center",
    valign: "middle",
    fontSize: 22,
    bold: true,
    color: "#FFFFFF",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...redDot, var: "rpImg", x: 100, y: -6 },
]) {}
