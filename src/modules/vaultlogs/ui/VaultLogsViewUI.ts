/*
 * Lays out the main page of the tomb: the chapter and its ten flags on top, the rank and assist
 * boxes in the middle, then the adventures with the big reward beside them, the rewards, and a row
 * of buttons at the bottom. Small base styles are spread into the entries, and flag builds one
 * flag from a name and a place. Many entries share a spot and start hidden, so the view's code
 * decides which of them is seen.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { AutoButton } from "../../main/AutoButton";
import { CompHead } from "../../widgets/CompHead";
import { AdventureButton } from "../AdventureButton";
import { flagPlaces } from "../flagPlaces";

/**
 * The outline keeps the texts readable over the background picture. Keys written after the spread
 * override these.
 */
const text = { type: "Text", fontSize: 22, color: "#b8bfc9", stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Builds on text, so a change of outline there reaches the headings too; txt_chapter raises the
 * size again to 28.
 */
const heading = { ...text, fontSize: 24, color: "#ffd592", bold: true } as const;
/**
 * The grid keeps a border of 24 on each side unstretched, so the skin fits a box of another size,
 * such as the 164 by 178 of the big reward.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * One state means that the skin is a single picture without frames for hover or press. The help
 * and pass buttons override 96 with 76.
 */
const picture = { type: "Button", stateNum: 1, width: 96, height: 96 } as const;
/**
 * The four adventure buttons differ only in name and x. They stand 120 apart, which is a cell of
 * 108 and a gap of 12. All start hidden, and txt_noqiwen lies in the same area, so it has to go
 * when a button is shown.
 */
const event = { type: AdventureButton, y: 752, visible: false } as const;

/**
 * Name is generic so that the literal name survives in the type, and the layout can give the view
 * a typed field for it; a plain string would lose it. A place that flagPlaces doesn't have puts
 * the flag at 0, 0 instead of throwing. The picture and text inside have a name but no var, since
 * ten flags repeat them: reach them through their flag.
 */
const flag = <Name extends string>(name: Name, place: number) =>
  ({
    type: "Sprite",
    var: name,
    x: flagPlaces[place]?.[0] ?? 0,
    y: flagPlaces[place]?.[1] ?? 0,
    width: 84,
    height: 92,
    child: [
      { type: "Image", name: "img_1", skin: "lanyuan/img_vq_qizhi03.png" },
      { ...text, name: "txt_1", y: 70, width: 84, align: "center", fontSize: 20, color: "#ffffff" },
    ],
  }) as const;

/**
 * Order matters here, as later entries are drawn over earlier ones: the background comes first and
 * red dots follow their buttons. Some entries compete for one spot: boxPlayer with bntHelp,
 * box_nolayer with the list of rewards, goBar with btn_xiamu. The first flag is spr_qizhi0 while
 * the others are spr_qizh1 to spr_qizh9, so a name built from the number alone doesn't reach all
 * ten. The progress bar is full at a width of 312, 4 inside its background on each side.
 */
export class VaultLogsViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "lanyuan/bg_vq_daodou.jpg", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "倒斗", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { ...heading, var: "txt_chapter", x: 30, y: 118, width: 320, fontSize: 28 },
  { ...text, var: "txt_currentgk1", x: 30, y: 160, width: 200, fontSize: 36, color: "#ffffff", bold: true },
  { ...text, text: "本章终点", x: 470, y: 124, width: 130, align: "right", fontSize: 20 },
  { ...heading, var: "txt_currentgk2", x: 610, y: 120, width: 100 },
  flag("spr_qizhi0", 0),
  flag("spr_qizh1", 1),
  flag("spr_qizh2", 2),
  flag("spr_qizh3", 3),
  flag("spr_qizh4", 4),
  flag("spr_qizh5", 5),
  flag("spr_qizh6", 6),
  flag("spr_qizh7", 7),
  flag("spr_qizh8", 8),
  flag("spr_qizh9", 9),
  { type: "Image", var: "img_doingstate", skin: "lanyuan/img_vq_doing.png", width: 60, height: 60, visible: false },
  {
    type: "Box",
    var: "box_rank",
    mouseEnabled: true,
    x: 470,
    y: 168,
    width: 230,
    height: 92,
    visible: false,
    child: [
      { type: CompHead, var: "rankHead", scaleX: 0.8, scaleY: 0.8 },
      { ...text, text: "倒斗第一人", x: 90, y: 12, width: 140, fontSize: 20, color: "#ffd592" },
      { ...text, var: "nameTxt", x: 90, y: 42, width: 140, fontSize: 20, color: "#ffffff" },
      { ...redDot, var: "dotimg_rank", x: 58, y: -4 },
    ],
  },
  {
    type: "Box",
    var: "boxPlayer",
    x: 24,
    y: 600,
    width: 240,
    height: 92,
    visible: false,
    mouseEnabled: true,
    child: [
      { type: CompHead, var: "head", scaleX: 0.8, scaleY: 0.8 },
      { ...text, text: "今日助战", x: 90, y: 12, width: 140, fontSize: 20, color: "#ffd592" },
      { ...text, var: "labName", x: 90, y: 42, width: 140, fontSize: 20, color: "#ffffff" },
    ],
  },
  {
    ...picture,
    var: "bntHelp",
    skin: "lanyuan/btn_vq_qiuzhu.png",
    x: 30,
    y: 596,
    width: 76,
    height: 76,
    child: [{ ...text, text: "求助", y: 72, width: 76, align: "center", fontSize: 20, color: "#ffffff" }],
  },
  {
    ...picture,
    var: "btn_tongxingzheng",
    skin: "lanyuan/btn_vq_tongxingzheng.png",
    x: 614,
    y: 560,
    width: 76,
    height: 76,
    visible: false,
    child: [
      { ...text, text: "通行证", x: -10, y: 72, width: 96, align: "center", fontSize: 20, color: "#ffffff" },
      { ...redDot, var: "dotimg_txz", x: 56, y: -6 },
    ],
  },
  { type: AutoButton, var: "btn_qlmjAuto", x: 560, y: 898, scaleX: 0.8, scaleY: 0.8, visible: false },
  { ...text, var: "txt_tishi", x: 30, y: 212, width: 260, fontSize: 20, color: "#2be45c" },
  { ...heading, var: "txt_qiwen", text: "奇遇", x: 30, y: 716, width: 100 },
  { ...text, var: "txt_noqiwen", text: "在野外清理凶物时，会遇上奇事。", x: 30, y: 786, width: 420, fontSize: 20 },
  { ...event, var: "btnQiyu1", x: 26 },
  { ...event, var: "btnQiyu2", x: 146 },
  { ...event, var: "btnQiyu3", x: 266 },
  { ...event, var: "btnQiyu4", x: 386 },
  {
    type: "Box",
    var: "goBigReward",
    x: 530,
    y: 716,
    width: 164,
    height: 178,
    child: [
      { ...well, var: "bgBigReward", width: 164, height: 178 },
      { type: "Box", var: "effectBox", x: 82, y: 70 },
      { type: BaseItem, var: "itemBigReward", x: 32, y: 20 },
      { type: "Image", var: "imgCanReward", skin: "lanyuan/img_vq_kelingqu.png", x: 22, y: 88, width: 120, height: 36 },
      { ...text, var: "txtBigReward", y: 136, width: 164, align: "center", fontSize: 20 },
      { ...redDot, var: "rpBigReward", x: 142, y: -8 },
    ],
  },
  { ...heading, var: "txt_rewards", text: "通关奖励", x: 0, y: 910, width: 720, align: "center" },
  { type: "List", var: "list_reward", x: 33, y: 946, width: 654, height: 104, repeatY: 1, spaceX: 10, cell: BaseItem },
  {
    type: "Box",
    var: "box_nolayer",
    y: 930,
    width: 720,
    height: 120,
    visible: false,
    child: [{ ...heading, text: "所有古墓已通关", y: 40, width: 720, align: "center", fontSize: 30 }],
  },
  {
    type: "Box",
    var: "goBar",
    x: 250,
    y: 1092,
    width: 320,
    height: 110,
    child: [
      { ...text, var: "progressTip", x: -60, y: 0, width: 440, fontSize: 20, align: "center" },
      { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "0,12,0,12", y: 38, width: 320, height: 30 },
      {
        type: "Image",
        var: "progressBar",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "0,10,0,10",
        x: 4,
        y: 42,
        width: 312,
        height: 22,
      },
      { ...text, var: "progressTxt", y: 40, width: 320, align: "center", fontSize: 20, color: "#ffffff" },
    ],
  },
  { ...goldButton, var: "btn_xiamu", label: "下墓", x: 250, y: 1084, width: 220, height: 82, labelSize: 32 },
  {
    type: "CheckBox",
    var: "btnJumpLevel",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 310,
    y: 1180,
    width: 32,
    height: 32,
    label: "跳关",
    labelSize: 22,
    labelColors: "#ffffff",
    visible: false,
  },
  { ...picture, var: "img_awardshow", skin: "lanyuan/btn_vq_ditu.png", x: 30, y: 1090 },
  { ...text, text: "地图", x: 30, y: 1190, width: 96, align: "center", color: "#ffffff" },
  { ...picture, var: "btn_saodang", skin: "lanyuan/btn_vq_saodang.png", x: 142, y: 1090 },
  { ...text, var: "txt_saodang", text: "扫荡", x: 142, y: 1190, width: 96, align: "center", color: "#ffffff" },
  { ...redDot, var: "imgRedSaodang", x: 218, y: 1084 },
  { ...redDot, var: "dotimg_map", x: 106, y: 1084 },
  { ...picture, var: "btn_juance", skin: "lanyuan/btn_vq_juance.png", x: 594, y: 1090 },
  { ...text, var: "txt_juance", text: "墓志", x: 594, y: 1190, width: 96, align: "center", color: "#ffffff" },
  { ...redDot, var: "dotimg_juance", x: 670, y: 1084 },
]) {}
