/*
 * Lays out two stacked bars: the boss on top, and the hidden playerBox with the owner beneath.
 * Later entries are drawn over earlier ones, so each block runs from ground to track, fills and
 * text. Entries with a var are the handles for the code that fills the panel. Several of them
 * share one spot and count on being shown in turn: the buff text lies over the boss's name, and
 * the button over tipTxt.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { onWorld } from "./listParts";

/**
 * Widths of the full life bars. The tracks are 6 wider, which leaves a rim of 3 on both sides: the
 * boss's track spans 92 to 476, his fill 95 to 473.
 */
const [BOSS, PLAYER] = [378, 242];
const ground = { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", sizeGrid: "12,40,12,40" } as const;
const track = { type: "Image", skin: "zhujiemian/pro_zhandou_bg.png", sizeGrid: "10,14,10,14" } as const;
/**
 * Has no skin of its own; a fill that names none below stays blank until code gives it one.
 */
const bar = { type: "Image", sizeGrid: "8,12,8,12" } as const;
/**
 * Three fills lie exactly on each other, under, inter and up, so a shorter upper one uncovers
 * those below. They must keep this order and this place.
 */
const ofBoss = { ...bar, x: 95, y: 43, width: BOSS, height: 22 } as const;
/**
 * The same rim of 3 inside playerBox: the track starts at 74, 38 and the fill at 77, 41.
 */
const ofPlayer = { ...bar, x: 77, y: 41, width: PLAYER, height: 16 } as const;
const bold = { ...onWorld, bold: true } as const;

/** The boss with the life that it has left, and below it who owns what it drops. */
export class BelongPanelUI extends layout(BaseView, { width: 500, height: 176, mouseThrough: true }, [
  { ...ground, x: 44, width: 456, height: 84 },
  { ...track, x: 92, y: 40, width: BOSS + 6, height: 28 },
  { ...ofBoss, var: "bossProgressUnder" },
  { ...ofBoss, var: "bossProgressInter", skin: "zhujiemian/pro_zhandou_xuetiaohui.png" },
  { ...ofBoss, var: "bossProgressUp" },
  {
    ...bold,
    var: "bossPercentTxt",
    x: 92,
    y: 40,
    width: BOSS + 6,
    height: 28,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
  },
  {
    ...bold,
    var: "levelTxt",
    text: "等级过高无法获得奖励",
    x: 92,
    y: 66,
    width: BOSS + 6,
    height: 18,
    align: "center",
    fontSize: 15,
    color: "#ff7a5c",
    visible: false,
  },
  { ...bold, var: "bossBloodNum", x: 400, y: 8, width: 76, height: 30, align: "right", fontSize: 26, color: "#ffd76a" },
  { ...bold, var: "bossNameTxt", x: 100, y: 8, width: 300, height: 30, fontSize: 22, color: "#ffe9bf" },
  {
    type: "Box",
    var: "bossBuffTextBox",
    x: 96,
    y: 8,
    width: 250,
    height: 30,
    visible: false,
    child: [{ ...bold, var: "bossBuffText", width: 250, height: 30, fontSize: 20, color: "#ff8a5c" }],
  },
  { type: "Image", skin: "common/icon_common_headquality.png", width: 88, height: 88 },
  { type: "Image", var: "bossHeadImg", x: 8, y: 8, width: 72, height: 72 },
  {
    type: "Box",
    var: "playerBox",
    x: 30,
    y: 94,
    width: 470,
    height: 76,
    visible: false,
    child: [
      { ...ground, x: 20, width: 450, height: 74 },
      { type: "Image", skin: "common/icon_common_headquality.png", width: 72, height: 72 },
      { type: "Image", var: "headImg", x: 6, y: 6, width: 60, height: 60 },
      { type: "Image", skin: "zhujiemian/quality_zhandou_guishu.png", x: -6, y: -4, width: 34, height: 34 },
      { ...bold, var: "nameTxt", x: 80, y: 8, width: 230, height: 28, fontSize: 20, color: "#ffffff" },
      { ...track, x: 74, y: 38, width: PLAYER + 6, height: 22 },
      { ...ofPlayer, var: "playerProInter", skin: "zhujiemian/pro_zhandou_xuetiaohui.png" },
      { ...ofPlayer, var: "playerProFact", skin: "jiumenliansai/pro_jmls_txjd1.png" },
      { ...bold, var: "tipTxt", x: 326, y: 20, width: 138, height: 34, align: "center", fontSize: 20 },
      {
        type: "Button",
        var: "btn",
        skin: "common/btn_fuben_qiangduoguishu.png",
        stateNum: 1,
        label: "抢夺归属",
        labelSize: 20,
        labelColors: "#2f2519",
        x: 332,
        y: 14,
        width: 124,
        height: 46,
      },
    ],
  },
]) {}
