/*
 * Builds a 44 by 44 list cell whose data is a string: a head, its frame, a plus sign, and a
 * cooldown picture with text on top.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Shrinks the full-size art to the cell: 104 * 0.4 = 41.6, which leaves 1.2 on each side of 44.
 */
const SCALE = 0.4;
/**
 * Centres the scaled parts; the cooldown parts are unscaled and fill the cell.
 */
const inside = { centerX: 0, centerY: 0 } as const;

export class MainUnitItemUI extends layout(ItemRender<string>, { width: 44, height: 44, mouseEnabled: true }, [
  { type: "Image", var: "imgHead", ...inside, width: 104, height: 104, scaleX: SCALE, scaleY: SCALE },
  {
    type: "Image",
    var: "imgBg",
    name: "bg",
    skin: "common/frame_common_gongji.png",
    ...inside,
    width: 104,
    height: 105,
    scaleX: SCALE,
    scaleY: SCALE,
  },
  {
    type: "Image",
    var: "cdClicle",
    skin: "common/img_common_weijihuo01.png",
    width: 44,
    height: 44,
    visible: false,
  },
  { type: "Image", var: "btnAdd", skin: "common/icon_lyy_jiahao.png", ...inside, scaleX: SCALE, scaleY: SCALE },
  {
    type: "Text",
    var: "txtCd",
    width: 44,
    height: 44,
    align: "center",
    valign: "middle",
    fontSize: 24,
    color: "#fffffe",
    stroke: 2,
    strokeColor: "#353535",
  },
]) {}
