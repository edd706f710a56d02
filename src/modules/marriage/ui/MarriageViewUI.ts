/*
 * Lays out the main page of marriage: two figures with name plates, the state between the couple,
 * the shop for children, four slots for children who help in battle, and three ways to further
 * pages. It only places the parts; single and married players use the same layout, so parts for
 * either state overlap and must be switched by whoever extends it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CommonAdWidget } from "../../ride/CommonAdWidget";
import { CompPower } from "../../widgets/CompPower";
import { MarriageChildHeadItem } from "../child/MarriageChildHeadItem";

/**
 * Being constant, the numbers give each slot a name the compiler knows, childheadItem_1 to
 * childheadItem_4. They stand 154 apart: slot 3 lies at 80 + 2 * 154 = 388.
 */
const WAR_SLOTS = [1, 2, 3, 4] as const;
/**
 * For pictures that are tapped; mere decoration is written out without it, so that it doesn't ask
 * for the mouse.
 */
const image = { type: "Image", mouseEnabled: true } as const;
const label = {
  type: "Text",
  align: "center",
  fontSize: 22,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#1c1310",
} as const;
/**
 * As wide as the plate, so that centring the text also centres it on the plate. Both boxes place
 * the two at their own origin.
 */
const name = { ...label, fontSize: 26, bold: true, width: 220, y: 13 } as const;
const plate = { type: "Image", skin: "qingyuan/img_qingyuan_mingzi.png", width: 220, height: 56 } as const;
/**
 * Three of these fit a row with gaps of 14: they begin at 40, 258 and 476, and the last ends at
 * 680.
 */
const way = { ...image, y: 988, width: 204, height: 128 } as const;

/**
 * The search button covers the state text, and the plus sign lies on the partner's figure, so
 * neither pair is meant to be seen together. In the children's shop the filling is tied to the
 * bottom of a box 100 high and starts at height 1; raising its height to 40 fills the lowest 40,
 * between the ground and the front picture.
 */
export class MarriageViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "qingyuan/bg_qingyuan.jpg" },
  { type: "Box", var: "bg2", width: 720, height: 760, mouseThrough: true },
  { type: "Text", var: "titleTxt", text: "情缘", bold: true },
  { ...image, var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 30, y: 48, width: 48, height: 48 },
  // Who is alone sees somebody's shade in the moonlight.
  { type: "Image", var: "mybgImg", x: 115, y: 372, width: 200, height: 280 },
  { type: "Image", var: "rolebgImg", x: 405, y: 372, width: 200, height: 280 },
  { type: CompPower, var: "compPower", x: 340, y: 96 },
  {
    type: "Box",
    x: 110,
    y: 668,
    child: [plate, { ...name, var: "mynameTxt" }],
  },
  {
    type: "Box",
    x: 390,
    y: 668,
    child: [plate, { ...name, var: "rolenameTxt" }],
  },
  { type: "Image", var: "stateImg", y: 728, height: 34, sizeGrid: "0,16,0,16" },
  { ...label, var: "stateTxt", x: 390, y: 733, width: 220, fontSize: 20 },
  {
    ...image,
    var: "addBtn",
    skin: "qingyuan/btn_qingyuan_jia.png",
    x: 457,
    y: 470,
    width: 88,
    height: 88,
  },
  { ...goldButton, var: "logBtn", label: "寻觅良缘", x: 412, y: 730, width: 176, height: 58, labelSize: 24 },
  { ...redDot, var: "marriageRP", x: 574, y: 718 },
  { ...image, var: "divorceBtn", skin: "qingyuan/btn_qingyuan_xiangwang.png", x: 616, y: 660, width: 80, height: 80 },
  { type: CommonAdWidget, var: "commonAd", x: 20, y: 130 },
  { ...image, var: "arardBtn", skin: "qingyuan/btn_qingyuan_lihe.png", x: 596, y: 250, width: 104, height: 116 },
  {
    type: "Box",
    var: "childshopBox",
    x: 596,
    y: 120,
    width: 104,
    height: 124,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "qingyuan/img_qingyuan_zhu1.png", width: 104, height: 104 },
      {
        type: "Box",
        var: "proBox",
        x: 2,
        y: 2,
        width: 100,
        height: 100,
        child: [
          {
            type: "Image",
            var: "proValClip",
            skin: "qingyuan/img_qingyuan_zhu2.png",
            width: 100,
            height: 1,
            bottom: 0,
          },
        ],
      },
      { type: "Image", skin: "qingyuan/img_qingyuan_zhu3.png", width: 104, height: 104 },
      { ...label, var: "proValTxt", y: 66, width: 104, fontSize: 20, bold: true },
      { ...label, text: "求子", y: 96, width: 104, fontSize: 20 },
      { ...redDot, var: "childShopRP", x: 80, y: -4 },
    ],
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 806,
    width: 640,
    height: 168,
  },
  { ...label, text: "福娃助阵", x: 40, y: 818, width: 640, color: "#ffd592" },
  ...WAR_SLOTS.map(
    (slot) =>
      ({ type: MarriageChildHeadItem, var: `childheadItem_${slot}`, x: 80 + (slot - 1) * 154, y: 854 }) as const,
  ),
  { ...way, var: "childBtn", skin: "qingyuan/btn_qingyuan_fuwa.png", x: 40 },
  { ...redDot, var: "childRP", x: 226, y: 980 },
  { ...way, var: "ringBtn", skin: "qingyuan/btn_qingyuan_yuanjie.png", x: 258 },
  { ...redDot, var: "ringRP", x: 444, y: 980 },
  { ...way, var: "chatBtn", skin: "qingyuan/btn_qingyuan_miyu.png", x: 476 },
]) {}
