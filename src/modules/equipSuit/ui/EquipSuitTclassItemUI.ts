/*
 * Lays out the 124 by 150 cell whose named images and text EquipSuitTclassItem fills in and
 * switches.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * The frame sticks out 2 pixels past bgImg on each side: it starts at -2, 2 with 128 by 116,
 * against 0, 4 with 124 by 112. It starts hidden, and setSelected in the subclass shows it.
 */
export class EquipSuitTclassItemUI extends layout(ItemRender<number>, { width: 124, height: 150, mouseEnabled: true }, [
  { type: "Image", var: "bgImg", skin: "equip_suit/dt_syc_taozhuang.png", y: 4, width: 124, height: 112 },
  { type: "Image", var: "icon", x: 20, y: 14, width: 84, height: 84 },
  { type: "Image", var: "bgName", skin: "equip_suit/img_syc_mingzi.png", y: 112, width: 124, height: 32 },
  { type: "Text", var: "nameTxt", y: 117, width: 124, align: "center", fontSize: 20, bold: true, color: "#ffffff" },
  { type: "Image", var: "stateImg", skin: "common/img_common_yiwancheng.png", x: 20, y: 36, width: 84, height: 58 },
  { type: "Image", var: "lockImg", skin: "common/icon_common_suo.png", x: 44, y: 38, width: 36, height: 40 },
  {
    type: "Image",
    var: "frameImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    x: -2,
    y: 2,
    width: 128,
    height: 116,
    visible: false,
  },
  { ...redDot, var: "rpImg", x: 104, y: 0 },
]) {}
