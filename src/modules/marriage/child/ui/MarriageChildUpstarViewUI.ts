/*
 * Adds to the common card page a skill icon, two picture buttons below it on the left, and an
 * underlined text that takes the mouse and so can serve as a link. The empty properties leave the
 * page's own settings to CardPage.
 */
import { layout } from "../../../../engine/layout/layout";
import { CardPage } from "../../../ride/skin/CardPage";
import { SkillIcon } from "../../../skill/SkillIcon";

export class MarriageChildUpstarViewUI extends layout(CardPage, {}, [
  { type: SkillIcon, var: "skill1", x: 20, y: 252 },
  {
    type: "Button",
    var: "btnAtt",
    skin: "marriageChild/btn_shuxing.png",
    stateNum: 1,
    x: 26,
    y: 392,
    width: 96,
    height: 96,
  },
  {
    type: "Button",
    var: "btnDraw",
    skin: "marriageChild/btn_songzi.png",
    stateNum: 1,
    x: 26,
    y: 506,
    width: 96,
    height: 96,
  },
  {
    type: "Text",
    var: "goTip",
    text: "前往获取 >",
    x: 220,
    y: 1084,
    width: 140,
    height: 36,
    valign: "middle",
    fontSize: 24,
    underline: true,
    color: "#2be45c",
    mouseEnabled: true,
  },
]) {}
