/*
 * Lays out the hall of fame as one fixed page of 720 by 1280. Four tabs stand at the top, the
 * winner's figure with two counters in the middle, and a scrolling message area above the buttons
 * for writing, liking and disliking. The constants hold what several entries share; each entry
 * spreads one of them and then sets its own values. Children named by var become the fields that
 * the view's logic fills.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";

/**
 * These numbers both name the fields btn1 to btn4 and place them, so they have to run on from 1
 * without a gap.
 */
const BUTTONS = [1, 2, 3, 4] as const;
/**
 * Stands in the order of BUTTONS and is read at i - 1, so a new button needs a word here as well.
 */
const WORDS = ["龙晶之主", "屠粽之王", "千金散尽", "登顶之先"];
/**
 * An entry has to spread this first, since later keys win: txtPeace, for one, replaces the size
 * and the colour.
 */
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * The grid keeps the 24 pixel border unstretched, so one picture serves for wells of 150 by 84 and
 * of 648 by 286.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const act = { ...jadeButton, width: 160, height: 62, labelSize: 24 } as const;

/**
 * The tabs start at 36 + (i - 1) * 165, so at 36, 201, 366 and 531; the last ends at 684 and
 * leaves the same margin of 36 on the right. Later children are drawn over earlier ones, which
 * keeps the name and the buttons in front of the avatar. Each red dot lies 142 to the right of its
 * button's x, so a button that moves has to take its dot along, and its count below too.
 */
export class HallofFameViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "ranking_list/bg_mingrentang.jpg" },
  { type: "Text", var: "titleTxt", text: "名人堂", bold: true },
  {
    type: "Image",
    var: "btnHelp",
    skin: "common/btn_common_wenhao.png",
    x: 30,
    y: 48,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  ...BUTTONS.map(
    (i) =>
      ({
        type: "Button",
        var: `btn${i}`,
        skin: "common/btn_common_duanqianwang.png",
        label: WORDS[i - 1] ?? "",
        x: 36 + (i - 1) * 165,
        y: 120,
        width: 153,
        height: 60,
        labelSize: 24,
        labelBold: true,
        labelColors: "#ffffff",
        labelStroke: 3,
        labelStrokeColor: "#1c1310",
      }) as const,
  ),
  { ...text, var: "txtSubTitle", y: 196, width: 720, align: "center", fontSize: 24, color: "#ffd592" },
  { type: "Box", var: "conAvatar", x: 360, y: 560 },
  {
    type: "Box",
    x: 36,
    y: 250,
    width: 150,
    height: 84,
    child: [
      { ...well, width: 150, height: 84 },
      { ...text, text: "人气", y: 12, width: 150, align: "center" },
      { ...text, var: "txtPeace", y: 42, width: 150, align: "center", fontSize: 26, bold: true, color: "#2be45c" },
    ],
  },
  {
    type: "Box",
    x: 534,
    y: 250,
    width: 150,
    height: 84,
    child: [
      { ...well, width: 150, height: 84 },
      { ...text, text: "冤气", y: 12, width: 150, align: "center" },
      { ...text, var: "txtBeef", y: 42, width: 150, align: "center", fontSize: 26, bold: true, color: "#ff7462" },
    ],
  },
  {
    type: "Box",
    var: "vipBox",
    x: 180,
    y: 610,
    width: 130,
    height: 48,
    scaleX: 0.7,
    scaleY: 0.7,
    child: [
      { type: "Image", var: "vipBg", skin: "top/btn_zjm_vip.png", width: 130, height: 48 },
      { type: "FontClip", var: "vipLv", y: 13, scaleX: 0.62, scaleY: 0.62 },
    ],
  },
  {
    ...text,
    var: "txtWinner",
    x: 210,
    y: 612,
    width: 300,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: CompPower, var: "compPower", x: 340, y: 650 },
  { ...act, var: "btnView", label: "查看", x: 560, y: 610, width: 124, height: 54 },
  { ...well, x: 36, y: 716, width: 648, height: 286 },
  {
    type: "Panel",
    var: "htmlPanel",
    x: 60,
    y: 734,
    width: 600,
    height: 250,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "htmlMessage", width: 600, mouseThrough: true }],
  },
  {
    type: "Box",
    var: "operateBox",
    y: 1016,
    width: 720,
    height: 120,
    child: [
      {
        type: "CheckBox",
        var: "btnAnonymous",
        skin: "common/checkbox_common.png",
        stateNum: 2,
        label: "匿名",
        x: 40,
        y: 16,
        width: 40,
        height: 40,
        labelSize: 22,
        labelColors: "#ffffff",
      },
      { ...act, var: "btnMessage", label: "留言", x: 164, y: 4 },
      { ...redDot, var: "messageRp", x: 306, y: -4 },
      { ...act, var: "btnLike", label: "点赞", x: 344, y: 4 },
      { ...redDot, var: "likeRp", x: 486, y: -4 },
      { ...act, var: "btnDisLike", label: "砸蛋", x: 524, y: 4 },
      { ...redDot, var: "disLikeRp", x: 666, y: -4 },
      { ...text, var: "txtLike", x: 344, y: 74, width: 160, align: "center", fontSize: 20 },
      { ...text, var: "txtDisLike", x: 524, y: 74, width: 160, align: "center", fontSize: 20 },
    ],
  },
]) {}
