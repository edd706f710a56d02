/*
 * Lays out the page of the boss home on a 720 by 1280 stage: map tabs, a strip for layers between
 * two arrows, a boss list on the left, and the chosen boss with its power, awards, entry condition
 * and buttons on the right. It holds no behaviour. The boxes and the strip start empty, and nodes
 * with a `var` are the ones that code can reach by name.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { pageTitle } from "../../ride/ui/pageParts";
import { bossGround, pageText } from "../../zongzi/ui/bossPageParts";
import { homeTabs } from "../../zongzi/ui/homeTabs";
import { layerArrow } from "../../zongzi/ui/layerArrow";

/**
 * Shared parts are spread first so that the keys after them win. Both arrows use one picture,
 * turned round by scaleX -1.
 */
export class BossHomeViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_zhijia.jpg" },
  { ...pageTitle, text: "首领之家" },
  homeTabs,
  { ...layerArrow, var: "leftBtn", x: 78, y: 112, scaleX: -1 },
  { ...layerArrow, var: "rightBtn", x: 642, y: 112 },
  { type: "Panel", var: "layerShowPanel", x: 92, y: 112, width: 536, height: 70 },
  { type: "Box", var: "listShow", x: 14, y: 200, width: 218, height: 780 },
  { type: "Box", var: "conAvatar", x: 475, y: 500, mouseEnabled: false },
  { type: "Image", skin: "zongzi/img_zongzi_paper.png", x: 250, y: 500, width: 450, height: 390 },
  { ...pageText, text: "推荐战力", x: 296, y: 514, width: 100, color: "#4c5e8a" },
  { ...pageText, var: "powerNum", x: 400, y: 514, width: 200, fontSize: 26, bold: true, color: "#b15315" },
  { type: "Box", var: "awardBox", x: 296, y: 554, width: 380, height: 180 },
  { type: "HTMLDivElement", var: "conditionTxt", x: 248, y: 746, width: 443, height: 34, mouseEnabled: false },
  { ...goldButton, var: "goBtn", label: "前往", guideCompId: 67, x: 360, y: 801 },
  {
    type: "CheckBox",
    var: "followBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    toggle: false,
    x: 580,
    y: 820,
    width: 34,
    height: 34,
    label: "关注",
    labelSize: 22,
    labelColors: "#4c5e8a",
  },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 44, width: 56, height: 56 },
]) {}
