/*
 * Lays out the one panel that serves the four cities. City tabs and information boxes stand at the
 * top, the entry buttons at the right, the boss page in the middle, and rewards, costs and actions
 * at the bottom. Parts with a var are the ones the panel class can reach by name. Several of them
 * share the same area, so the panel has to choose which are visible for the city shown.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { BossCityPage } from "../BossCityPage";

const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Builds on text; a colour or width given after the spread replaces the one from here.
 */
const value = { ...text, bold: true, color: "#ffffff" } as const;
const onPicture = { ...text, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * The four entries differ in y by 112, which leaves a gap of 8 below a height of 104.
 */
const entry = { type: "Image", mouseEnabled: true, x: 612, width: 92, height: 104 } as const;
const tick = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  toggle: false,
  width: 34,
  height: 34,
  labelSize: 22,
  labelColors: "#ffffff",
} as const;
/**
 * N keeps the number as a literal type, so the var is typed as "m_btn1" and not as any string.
 * Tabs are 171 apart and 166 wide: the fourth starts at 533 and ends at 699, inside the width of
 * 720. The red dot is a child and moves with its tab.
 */
const city = <N extends 1 | 2 | 3 | 4>(n: N, label: string) =>
  ({
    ...pageTab,
    var: `m_btn${n}`,
    label,
    x: 20 + 171 * (n - 1),
    y: 106,
    width: 166,
    child: [{ ...redDot, var: `rp${n}`, x: 146, y: -8 }],
  }) as const;
/**
 * Boxes start at 0, 220 and 440; the third ends at 656, just inside goCostCon's 660. The value
 * starts at 118, so a longer label would run into it.
 */
const cost = <N extends 1 | 2 | 3>(n: N, label: string) =>
  ({
    type: "Box",
    var: `goCost${n}`,
    x: 220 * (n - 1),
    width: 216,
    height: 30,
    child: [
      { ...text, text: label },
      { ...value, var: `txtCostValue${n}`, x: 118, width: 90 },
    ],
  }) as const;

/**
 * goBigReward (y 216 to 316) lies over goOpenTime (212 to 292) and goStone (248 to 288), so they
 * can't all be shown together. timeTex likewise covers btnChallenge and starts hidden. listReward
 * is scaled: its 740 take up 592 on screen, from 100 to 692, and so stay within the well behind
 * it, which ends at 704.
 */
export class BossCityPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "bosscity/bg_bosscity.jpg" },
  { type: "Box", var: "avatarBox", x: 350, y: 566, scaleX: 0.82, scaleY: 0.82, mouseEnabled: false },
  { type: "Text", var: "titleTxt", text: "精绝古城", bold: true },
  {
    type: "Image",
    mouseEnabled: true,
    var: "btnRule",
    skin: "common/btn_common_wenhao.png",
    x: 24,
    y: 46,
    width: 48,
    height: 48,
  },
  city(1, "精绝古道"),
  city(2, "精绝外城"),
  city(3, "精绝内城"),
  city(4, "异域空间"),
  {
    type: "Box",
    var: "goTopTarget",
    x: 20,
    y: 176,
    width: 560,
    height: 40,
    child: [
      { ...onPicture, var: "txtOpenLabel", text: "积分重置：", width: 220 },
      { ...onPicture, var: "txtLblTargetValue", x: 216, width: 330, color: "#ffd592" },
    ],
  },
  {
    type: "Box",
    var: "goOpenTime",
    x: 20,
    y: 212,
    width: 560,
    height: 80,
    child: [
      { ...onPicture, var: "txtOpenTip", width: 150 },
      { ...onPicture, var: "txtOpenContentValue", x: 150, width: 200, color: "#2be45c" },
    ],
  },
  {
    type: "Box",
    var: "goStone",
    x: 20,
    y: 248,
    width: 560,
    height: 40,
    child: [
      { ...onPicture, text: "可开启", width: 80 },
      { ...onPicture, var: "txtNumStone1", x: 76, width: 50, color: "#ffffff" },
      { ...onPicture, text: "龙帝水晶", x: 130, width: 100 },
      { ...onPicture, var: "txtNumStone2", x: 228, width: 50, color: "#ffffff" },
      {
        type: "Button",
        var: "btnOpenDetail",
        skin: "common/btn_common_wenhao.png",
        x: 280,
        y: -8,
        width: 40,
        height: 40,
      },
    ],
  },
  {
    type: "Box",
    var: "goBigReward",
    x: 20,
    y: 216,
    width: 300,
    height: 100,
    child: [
      { type: BaseItem, var: "itemTip", scaleX: 0.8, scaleY: 0.8 },
      { ...onPicture, text: "城中至宝", x: 92, y: 12, width: 200 },
      { ...onPicture, var: "txtTipRewardName", x: 92, y: 42, width: 200, bold: true },
    ],
  },
  { ...entry, var: "btnLogToday", skin: "bosscity/btn_bosscity_zhanbao.png", y: 180 },
  { ...entry, var: "btnRank", skin: "bosscity/btn_bosscity_paihang.png", y: 292 },
  { ...entry, var: "btnCrossInfo", skin: "bosscity/btn_bosscity_zhanqu.png", y: 404 },
  { ...entry, var: "autoSetBtn", skin: "bosscity/btn_bosscity_shezhi.png", y: 516 },
  { ...onPicture, var: "txtUnit", y: 576, width: 720, align: "center", fontSize: 26, bold: true, color: "#ffe9b8" },
  { type: BossCityPage, var: "page", x: 25, y: 616 },
  { ...well, x: 16, y: 948, width: 688, height: 100 },
  { ...text, text: "奖励", x: 36, y: 986, bold: true, color: "#ffd592" },
  { type: "Box", var: "listReward", x: 100, y: 958, width: 740, height: 100, scaleX: 0.8, scaleY: 0.8 },
  {
    type: "Box",
    var: "goCostCon",
    x: 40,
    y: 1056,
    width: 660,
    height: 30,
    child: [cost(1, "粽子疲劳："), cost(2, "精绝水晶："), cost(3, "龙帝水晶：")],
  },
  { ...tick, var: "btnFollow", label: "关注", x: 36, y: 1092 },
  { ...tick, var: "autoKill", label: "自动挑战", x: 130, y: 1092 },
  {
    type: "Image",
    mouseEnabled: true,
    var: "aiBtn",
    skin: "qingyuan/btn_qingyuan_zhizun.png",
    x: 650,
    y: 1088,
    width: 54,
    height: 54,
  },
  { ...goldButton, var: "btnChallenge", label: "前往", x: 272, y: 1084, width: 180, height: 64 },
  { ...value, var: "timeTex", x: 262, y: 1104, width: 200, align: "center", color: "#ef432c", visible: false },
  {
    type: "Box",
    var: "rankBox",
    x: 462,
    y: 1106,
    width: 190,
    height: 30,
    child: [{ ...text, var: "txtRankName", width: 186, fontSize: 20, color: "#ffd592" }],
  },
]) {}
