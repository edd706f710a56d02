/*
 * Lays out the 120 by 110 button: two circles on one spot, an icon, a caption strip and a red
 * point that starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../../modules/core/BaseView";

/**
 * The circles run from 19 to 101, so their middle is 60, that of the whole width. GatherPanel uses
 * lightCircle, descTxt and redImg by these var names and replaces the caption text.
 */
export class GatherViewUI extends layout(BaseView, { width: 120, height: 110 }, [
  { type: "Image", var: "bgIMG", skin: "left_top/img_zjm_huobakuang.png", x: 19, width: 82, height: 82 },
  { type: "Image", var: "lightCircle", skin: "left_top/img_zjm_huobakuang2.png", x: 19, width: 82, height: 82 },
  { type: "Image", var: "icon", skin: "common/icon_caiji.png", x: 36, y: 17, width: 48, height: 48 },
  {
    type: "Image",
    var: "descImg",
    skin: "common/img_tongling_heidi1.png",
    sizeGrid: "10,60,10,60",
    y: 78,
    width: 120,
    height: 32,
  },
  {
    type: "Text",
    var: "descTxt",
    text: "开棺",
    langCode: 444001,
    y: 78,
    width: 120,
    height: 32,
    fontSize: 20,
    color: "#2be45e",
    stroke: 3,
    strokeColor: "#1b1410",
    align: "center",
    valign: "middle",
  },
  {
    type: "Image",
    var: "redImg",
    skin: "common/icon_common_hongdian.png",
    x: 82,
    width: 24,
    height: 24,
    visible: false,
  },
]) {}
