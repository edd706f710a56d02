/*
 * Lays out the main page of the ladder from top to bottom: season and figure with entries at both
 * sides, a panel with grade, record and item slots, a strip for the participation reward, and the
 * controls for matching. The constants above the class build on each other by spreading, so a
 * change in one of them reaches all that spread it. Several elements share a place and are
 * alternatives that code has to switch between.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { AvatarClip } from "../../widgets/AvatarClip";

/**
 * The grid keeps borders of 24 unstretched, which lets one small picture serve as a panel of 268
 * and a strip of 70 in height.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * The base of the texts here. A property written after the spread wins, so an element can change
 * its size or colour alone.
 */
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * For texts that lie directly on the background picture; the dark stroke keeps them readable
 * there.
 */
const onPicture = { ...text, stroke: 3, strokeColor: "#14100c" } as const;
const value = { ...text, fontSize: 24, bold: true, color: "#ffffff" } as const;
/**
 * Pictures that take taps spread this; plain ones such as gradeIcon do without mouseEnabled.
 */
const image = { type: "Image", mouseEnabled: true } as const;
/**
 * Entries step by 114, their height of 104 and a gap of 10. The right column ends at 612 + 92 =
 * 704, leaving the same margin of 16 as the left one.
 */
const entry = { ...image, width: 92, height: 104 } as const;
/**
 * Slots step by 76 and lie at the bottom of the first panel, which reaches down to 614 + 268 =
 * 882.
 */
const slot = { type: BaseItem, y: 808, scaleX: 0.68, scaleY: 0.68 } as const;
/**
 * Each number yields two pictures in the same place: a plain one that stays, and over it a hidden
 * one to be shown when the step is reached. Pip 3 stands at (3 - 1) * 62 = 124. The upper ones
 * carry a name, imgProProgress1 to imgProProgress5, and no var, so they are looked up by name in
 * progressBox.
 */
const PIPS = [1, 2, 3, 4, 5] as const;

/**
 * txtTopDesc lies where the progress bar is, so one of them has to be hidden. The same goes for
 * freeObj, hidden at first, and costObj, both centred on x 360 above matchBtn. progressBar is full
 * at a width of 180 and sits inside its ground with 3 free at each side (186 - 180 = 6). Red dots
 * are listed after their buttons so that they draw on top. autoBtn has toggle off: a tap does not
 * flip the tick, so code must set it.
 */
export class LadderViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "ladder/bg_ladder.jpg" },
  { type: "Text", var: "titleTxt", text: "天梯", bold: true },
  { ...image, var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 24, y: 48, width: 48, height: 48 },
  { ...onPicture, var: "seasonTxt", y: 124, width: 720, align: "center", fontSize: 28, bold: true, color: "#ffd592" },
  { ...onPicture, var: "timeTxt", y: 160, width: 720, align: "center" },
  { type: AvatarClip, var: "figure", x: 360, y: 500 },
  { ...onPicture, var: "txtNameTop", y: 546, width: 720, align: "center", fontSize: 26, bold: true, color: "#ffffff" },
  { ...onPicture, var: "txtPowerTop", y: 578, width: 720, align: "center", color: "#ffd592" },
  { ...entry, var: "rankBtn", skin: "ladder/btn_ladder_paihang.png", x: 612, y: 190 },
  { ...entry, var: "dailyAwardBtn", skin: "ladder/btn_ladder_jiangli.png", x: 612, y: 304 },
  { ...entry, var: "shopBtn", skin: "ladder/btn_ladder_shangdian.png", x: 612, y: 418 },
  { ...entry, var: "logBtn", skin: "ladder/btn_ladder_zhanbao.png", x: 16, y: 190 },
  { ...entry, var: "btnLadderFinal", skin: "ladder/btn_ladder_dasai.png", x: 16, y: 304 },
  { ...well, x: 16, y: 614, width: 688, height: 268 },
  { type: "Image", var: "gradeIcon", x: 36, y: 632, width: 150, height: 150 },
  { ...value, var: "gradeFont", x: 206, y: 634, width: 200, fontSize: 30, color: "#ffd592" },
  { ...text, var: "txtTopDesc", x: 206, y: 678, width: 240, color: "#2be45c" },
  {
    type: "Image",
    var: "progressBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "0,12,0,12",
    ...{ x: 203, y: 678, width: 186, height: 24 },
  },
  {
    type: "Image",
    var: "progressBar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "0,10,0,10",
    ...{ x: 206, y: 682, width: 180, height: 16 },
  },
  { ...onPicture, var: "progressTxt", x: 206, y: 680, width: 180, align: "center", fontSize: 18, color: "#ffffff" },
  { ...text, text: "每日荣誉", x: 206, y: 714 },
  { ...value, var: "currencyTxt", x: 300, y: 712, width: 160, fontSize: 22 },
  { ...text, text: "历史最高", x: 206, y: 748 },
  { ...value, var: "rankHistory", x: 300, y: 746, width: 130, fontSize: 22 },
  { ...text, text: "当前排名", x: 470, y: 636 },
  { ...value, var: "rankTxt", x: 566, y: 634, width: 130 },
  { ...text, text: "胜率", x: 470, y: 674 },
  { ...value, var: "successRateTxt", x: 566, y: 672, width: 130 },
  { ...text, text: "场次", x: 470, y: 712 },
  { ...value, var: "timesTxt", x: 566, y: 710, width: 130 },
  { ...text, text: "战力", x: 470, y: 750 },
  { ...value, var: "txtPower", x: 566, y: 748, width: 130 },
  { ...text, var: "jinshengText", x: 40, y: 830, width: 190, color: "#ffd592" },
  { ...slot, var: "item1", x: 236 },
  { ...slot, var: "item2", x: 312 },
  { ...slot, var: "item3", x: 388 },
  { ...slot, var: "item4", x: 464 },
  { ...well, x: 16, y: 892, width: 688, height: 70 },
  { ...text, text: "参与奖励", x: 40, y: 914 },
  { ...value, var: "joinProTxt", x: 136, y: 913, width: 90 },
  {
    type: "Box",
    var: "progressBox",
    ...{ x: 240, y: 908 },
    child: PIPS.flatMap((i) => [
      { type: "Image", skin: "ladder/img_ladder_dian2.png", x: (i - 1) * 62, width: 56, height: 36 } as const,
      {
        type: "Image",
        name: `imgProProgress${i}`,
        skin: "ladder/img_ladder_dian1.png",
        ...{ x: (i - 1) * 62, width: 56, height: 36, visible: false },
      } as const,
    ]),
  },
  { ...image, var: "awardBtn", skin: "ladder/icon_ladder_baoxiang.png", x: 620, y: 896, width: 64, height: 62 },
  { ...redDot, var: "awardRp", x: 666, y: 890 },
  {
    type: "Box",
    var: "freeObj",
    visible: false,
    ...{ x: 260, y: 974, width: 200, height: 28 },
    child: [{ ...onPicture, var: "freeTxt", width: 200, align: "center", color: "#2be45c" }],
  },
  {
    type: "Box",
    var: "costObj",
    ...{ x: 300, y: 970, width: 120, height: 34 },
    child: [
      { type: "Image", var: "matchItemIcon", width: 34, height: 34 },
      { ...onPicture, var: "costTxt", x: 40, y: 5, width: 80, color: "#ffffff" },
    ],
  },
  { ...goldButton, var: "matchBtn", label: "开始匹配", x: 250, y: 1008, width: 220, height: 80 },
  { ...redDot, var: "matchRp", x: 456, y: 1000 },
  {
    type: "CheckBox",
    var: "autoBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    toggle: false,
    label: "自动匹配",
    ...{ x: 500, y: 1034, width: 36, height: 36, labelSize: 22, labelColors: "#ffffff" },
  },
  { ...image, var: "aiBtn", skin: "qingyuan/btn_qingyuan_zhizun.png", x: 150, y: 1010, width: 76, height: 76 },
  { ...onPicture, text: "剩余次数", x: 188, y: 1098 },
  { ...onPicture, var: "restTimesTxt", x: 284, y: 1098, width: 60, color: "#ffffff" },
  { ...image, var: "addBtn", skin: "common/btn_common_jia.png", x: 340, y: 1092, width: 36, height: 36 },
  { ...onPicture, text: "可购买", x: 396, y: 1098 },
  { ...onPicture, var: "canBuyTxt", x: 470, y: 1098, width: 60, color: "#ffffff" },
]) {}
