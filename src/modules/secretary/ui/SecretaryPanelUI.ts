/*
 * Lays out the panel from top to bottom: title, power, the portrait with a button for showing her
 * and one for bonds at its side, name and level, the row of cards, attributes, and the cost with
 * its button. SecretaryPanel fills the named parts and puts its list and model among them.
 * Children that come later lie over earlier ones, so their order matters as much as their
 * position.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CompAttrList } from "../../widgets/CompAttrList";
import { CompPower } from "../../widgets/CompPower";
import { SecretaryMosaic } from "../SecretaryMosaic";

/**
 * Shared by both side buttons; each adds its own name, skin and height on the panel.
 */
const side = { type: "Button", stateNum: 1, x: 600, width: 84, height: 84, labelSize: 22 } as const;
/**
 * Centred under the buttons: 588 plus half of 108 is 642, as is 600 plus half of 84.
 */
const sideText = {
  type: "Text",
  x: 588,
  width: 108,
  align: "center",
  fontSize: 22,
  bold: true,
  color: "#fff3d6",
  stroke: 3,
  strokeColor: "#14100c",
} as const;
/** The portrait is a little smaller here than it is drawn. */
const SCALE = 0.82;

/**
 * The scaled portrait of 500 by 560 comes to 410 by about 459, which is the size of cardContainer.
 * listBox has the same 634 by 220 as the list that SecretaryPanel creates, so a change to one
 * needs the other. The level font has an extra sign under "a", which the panel appends to the
 * number. conUpGrade and goFull share one place, and the panel shows one of them at a time.
 */
export class SecretaryPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "secretary/bg_mishu.jpg" },
  { type: "Text", var: "titleTxt", text: "女神", bold: true },
  { type: CompPower, var: "compPower", centerX: 0, y: 112 },
  {
    type: "Box",
    var: "cardContainer",
    x: 155,
    y: 182,
    width: 410,
    height: 460,
    mouseEnabled: false,
    child: [{ type: SecretaryMosaic, var: "card", scaleX: SCALE, scaleY: SCALE }],
  },
  { ...side, var: "btnShow", skin: "secretary/btn_mishu_zhanshi.png", y: 200 },
  { ...sideText, text: "展示", y: 284 },
  {
    ...side,
    var: "btnRelation",
    skin: "secretary/btn_mishu_jiban.png",
    y: 330,
    child: [{ ...redDot, var: "rpRelation", x: 62, y: -6 }],
  },
  { ...sideText, text: "羁绊", y: 414 },
  {
    type: "Image",
    skin: "common/img_common_heidi.png",
    x: 150,
    y: 640,
    width: 420,
    height: 48,
    mouseEnabled: false,
    child: [
      {
        type: "Text",
        var: "txtRideName",
        x: 30,
        width: 220,
        height: 48,
        align: "right",
        valign: "middle",
        fontSize: 28,
        bold: true,
        color: "#fbe6b4",
      },
      { type: "FontClip", var: "lvSignle", skin: "secretary/num_mishu_dengji.png", sheet: "0123456789a", x: 262, y: 6 },
    ],
  },
  { type: "Box", var: "listBox", x: 43, y: 694, width: 634, height: 220 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 43,
    y: 918,
    width: 634,
    height: 92,
  },
  { type: CompAttrList, var: "compAtt", x: 76, y: 922, width: 590, height: 84, repeatX: 2, spaceX: 20 },
  {
    type: "Box",
    var: "conUpGrade",
    y: 1022,
    width: 720,
    height: 120,
    child: [
      { type: BaseItem, var: "itemCost", x: 190 },
      { ...goldButton, var: "btnLvUp", label: "升 阶", x: 340, y: 14 },
      { ...redDot, var: "imgRp", x: 520, y: 4 },
    ],
  },
  { type: "Image", var: "goFull", skin: "common/img_common_yimanji.png", x: 260, y: 1030, width: 200, height: 76 },
]) {}
