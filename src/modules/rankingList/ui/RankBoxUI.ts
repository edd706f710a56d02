/*
 * Lays out the box of one of the best players, from the VIP badge at the top to the like button at
 * the bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { RankEraUI } from "./RankEraUI";

/**
 * compPower, eraBox and txtDesc share the band below the name, so only one may be visible. Scaled
 * by 0.52 the badge is about 68 wide, which from x 54 puts it in the middle of the 176.
 */
export class RankBoxUI extends layout(BaseView, { width: 176, height: 428, mouseEnabled: true }, [
  { type: "Image", var: "groundImg", y: 210, width: 176, height: 76, mouseEnabled: false },
  { type: "Text", var: "txtName", y: 290, width: 176, align: "center", fontSize: 22, bold: true, color: "#ffffff" },
  { type: CompPower, var: "compPower", x: 74, y: 318, scaleX: 0.62, scaleY: 0.62 },
  { type: RankEraUI, var: "eraBox", x: 34, y: 316 },
  { type: "Text", var: "txtDesc", y: 322, width: 176, align: "center", fontSize: 22, color: "#ffffff" },
  {
    type: "Box",
    var: "vipBox",
    x: 54,
    y: 4,
    width: 130,
    height: 48,
    scaleX: 0.52,
    scaleY: 0.52,
    mouseEnabled: false,
    child: [
      { type: "Image", var: "vipBtn", skin: "top/btn_zjm_vip.png", width: 130, height: 48 },
      { type: "FontClip", var: "vipNum", y: 13, scaleX: 0.62, scaleY: 0.62 },
    ],
  },
  {
    type: "Button",
    var: "btnLIke",
    skin: "ranking_list/btn_dianzan.png",
    x: 33,
    y: 356,
    width: 110,
    height: 46,
  },
]) {}
