/*
 * Lays out the page of a ladder: title, the tabs between ladders, the record holder on the left,
 * the stairs beside him, and below them a frame with the recommended power next to the player's
 * own. Parts with a var are there for code to fill or switch, while captions without one stay
 * fixed. The reward box starts empty and miaoshaBtn hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { CompHead } from "../../widgets/CompHead";
import { Climb } from "../Climb";
import { challengeTabs } from "./challengeTabs";

const line = { type: "Text", height: 32, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * The stairs have little room to grow: rankBox ends at x 184, they run from x 195 to 525 and from
 * y 262 to 712, and the action frame begins at 752. A new size for Climb has to be checked against
 * these numbers.
 */
export class ChallengeUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { ...pageTitle, var: "titleTxt" },
  challengeTabs,
  { type: Climb, var: "climb", x: 195, y: 262 },
  {
    type: "Box",
    var: "rankBox",
    x: 20,
    y: 214,
    width: 164,
    height: 236,
    child: [
      {
        type: "Image",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        width: 164,
        height: 236,
      },
      { ...line, text: "登高第一人", y: 8, width: 164, align: "center", fontSize: 20, color: "#ffd592" },
      { type: CompHead, var: "compHead", x: 26, y: 42 },
      { ...line, var: "recordTxt", y: 198, width: 164, align: "center", fontSize: 20, color: "#2be45c" },
    ],
  },
  { ...actionFrame, y: 752, height: 374 },
  { ...line, text: "推荐战力", x: 60, y: 826 },
  { ...line, var: "recomFightingtxt", x: 162, y: 826, width: 180, bold: true },
  { ...line, text: "我的战力", x: 400, y: 826 },
  { ...line, var: "myFightText", x: 502, y: 826, width: 180, bold: true, color: "#ffffff" },
  { type: "Box", var: "m_spAward", x: 60, y: 868, width: 600, height: 99 },
  {
    type: "CheckBox",
    var: "btnJumpLevel",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 580,
    y: 770,
    width: 32,
    height: 32,
    label: "跳关",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...jadeButton, var: "miaoshaBtn", label: "碾压", y: 1012, visible: false },
  { type: "Button", var: "imgZhenlong", skin: "lilian/btn_shilian_guanghuan.png", y: 1006, width: 88, height: 88 },
]) {}
