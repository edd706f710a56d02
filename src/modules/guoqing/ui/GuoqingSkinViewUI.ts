/*
 * Lays out a page with two tabs, one for refining a companion and one for feeding it pills. Title,
 * name, power and the strip of companions serve both, while `attrBox` with the level parts and
 * `yaoBox` with the pills overlap below y 756, so a subclass has to show one group and hide the
 * other. `yaoBox` starts hidden. It spans the upper 900 pixels, tabs included, and is
 * `mouseThrough` so that its empty area doesn't swallow their taps. The strip shows four cells
 * exactly: 4 * 156 + 3 * 4 is 636.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, pageTitle, plateText } from "../../ride/ui/pageParts";
import { CompPower } from "../../widgets/CompPower";
import { PillSlot, RefineAttr, SkinCell } from "./refineParts";

/**
 * The two columns of attributes. A `RefineAttr` is 314 wide, so they cover 40 to 354 and 366 to
 * 680, which leaves a gap of 12 and the same margin of 40 on both sides of the page.
 */
const [LEFT, RIGHT] = [40, 366];
/**
 * Places the slots at x 40, 152, 264 and 376. Each is 104 wide, so 8 pixels stay between them, and
 * the last ends at 480, 20 before `eatBtn`. A fifth slot would run into that button.
 */
const pill = (i: number) => ({ type: PillSlot, x: 40 + i * 112, y: 760 }) as const;

/** Raises what a companion carries inside, with a strip of all who can. */
export class GuoqingSkinViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { ...pageTitle, var: "titleTex" },
  {
    type: "Button",
    var: "helpBtn",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 30,
    y: 112,
    width: 48,
    height: 48,
  },
  {
    type: "Box",
    var: "lvBox",
    width: 720,
    height: 900,
    child: [
      { type: "Box", var: "modelBox", x: 360, y: 640, mouseEnabled: false },
      {
        type: "FontClip",
        var: "lvSignle",
        skin: "ride/font_zuoqi_jie.png",
        sheet: "0123456789ab",
        x: 40,
        y: 190,
      },
      { type: "Image", skin: "partner_star/img_neihe_di.png", x: 556, y: 300, width: 140, height: 140 },
      { type: "Image", var: "skillIcon", x: 582, y: 326, width: 88, height: 88 },
      {
        type: "Image",
        var: "lockImg",
        skin: "partner_star/img_juexing_suo.png",
        x: 606,
        y: 346,
        width: 40,
        height: 46,
      },
      { type: "Image", var: "lvImg", skin: "partner/img_partner_dengji.png", x: 588, y: 414, width: 76, height: 32 },
      { ...plateText, var: "lvTex", x: 588, y: 414, width: 76, height: 31, fontSize: 20 },
      { ...plateText, var: "skillName", x: 526, y: 448, width: 200, height: 30, fontSize: 22 },
    ],
  },
  // Some are so tall that they would cover them.
  { ...pageTab, var: "btn1", x: 200, y: 108, label: "炼化", child: [{ ...redDot, var: "rp1", x: 132, y: -6 }] },
  { ...pageTab, var: "btn2", x: 366, y: 108, label: "丹药", child: [{ ...redDot, var: "rp2", x: 132, y: -6 }] },
  { ...namePlate, x: 195, y: 620 },
  { ...plateText, var: "txtRideName", x: 195, y: 620, width: 330 },
  { type: CompPower, var: "compSHenjia", centerX: 0, y: 678 },
  { ...actionFrame, y: 744, height: 394 },
  {
    type: "Box",
    var: "attrBox",
    y: 756,
    width: 720,
    height: 70,
    child: [
      { type: RefineAttr, var: "attr1", x: LEFT },
      { type: RefineAttr, var: "attr2", x: RIGHT },
      { type: RefineAttr, var: "attr3", x: LEFT, y: 34 },
      { type: RefineAttr, var: "attr4", x: RIGHT, y: 34 },
    ],
  },
  {
    type: "Box",
    var: "yaoBox",
    width: 720,
    height: 900,
    visible: false,
    mouseThrough: true,
    child: [
      { type: "Image", skin: "partner_star/img_neihe_di.png", x: 34, y: 300, width: 140, height: 140 },
      { type: "Image", var: "skillImg", x: 60, y: 326, width: 88, height: 88, mouseEnabled: true },
      { ...redDot, var: "skillRp", x: 142, y: 300 },
      { ...plateText, var: "skillTex", x: 4, y: 448, width: 200, height: 30, fontSize: 22 },
      { ...pill(0), var: "pill0" },
      { ...pill(1), var: "pill1" },
      { ...pill(2), var: "pill2" },
      { ...pill(3), var: "pill3" },
      { ...goldButton, var: "eatBtn", label: "吞噬", x: 500, y: 790, width: 170, height: 68 },
    ],
  },
  { type: BaseItem, var: "lvItem", x: 200, y: 828, scaleX: 0.76, scaleY: 0.76 },
  { ...plateText, var: "maxTex", text: "内核已炼至圆满", x: 40, y: 840, width: 400, color: "#ffd592" },
  { ...goldButton, var: "lvBtn", x: 400, y: 832, height: 68, label: "炼化" },
  { ...redDot, var: "upRp", x: 586, y: 824 },
  {
    type: "List",
    var: "list",
    x: 42,
    y: 914,
    width: 636,
    height: 220,
    repeatY: 1,
    spaceX: 4,
    hScrollBarSkin: "",
    selectEnable: true,
    cell: SkinCell,
  },
]) {}
