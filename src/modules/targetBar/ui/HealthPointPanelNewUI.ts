/*
 * Lays out the panel for a target's life: bars, name, percentage and icons, with extras around
 * them. The groups for player, monster and boss share one position and size, so they cover each
 * other unless the code that uses the panel shows one at a time. The time, the state, the owner's
 * strip, the level notice and the reward button start hidden and wait for code to show them.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { ZDCompOwner } from "../ZDCompOwner";

/**
 * The 425 pixels match FULL in lifeLayers, which the bar classes use as their full width by
 * default; a change here needs one there.
 */
const bar = { x: 3, y: 3, width: 425, height: 22, sizeGrid: "8,12,8,12" } as const;
/**
 * The bars' 425 by 22 plus 3 pixels on each side give 431 by 28.
 */
const track = {
  type: "Image",
  skin: "zhujiemian/pro_zhandou_bg.png",
  sizeGrid: "10,14,10,14",
  width: 431,
  height: 28,
} as const;
/**
 * hpPercent repeats this position and size, so its centred text lies over whichever group shows.
 */
const group = { type: "Box", x: 92, y: 40, width: 431, height: 28 } as const;
/**
 * White is a default: bossBloodNum, nameTxt and levelTxt put their own colour after the spread.
 */
const outlined = { bold: true, stroke: 3, strokeColor: "#10181c", color: "#ffffff", valign: "middle" } as const;

/**
 * The boss's pictures are listed as under, trail, up, so that the trail lies between the next
 * layer and the one being worn down; another order would cover the wrong one. bossProgressUnder
 * and bossProgressUp have no skin here, because a layer's picture depends on its index and has to
 * be set while the panel runs.
 */
export class HealthPointPanelNewUI extends layout(BaseView, { width: 540, height: 96, mouseThrough: true }, [
  { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", x: 44, width: 496, height: 84, sizeGrid: "12,40,12,40" },
  {
    ...group,
    var: "playerHpNode",
    child: [
      track,
      { ...bar, type: "Image", var: "playerProInter", skin: "zhujiemian/pro_zhandou_xuetiaohui.png" },
      { ...bar, type: "Image", var: "playerProFact", skin: "zhujiemian/pro_zhandou_xuetiao4.png" },
    ],
  },
  {
    ...group,
    var: "monsterHPNode",
    child: [
      track,
      { ...bar, type: "Image", var: "monsterProInter", skin: "zhujiemian/pro_zhandou_xuetiaohui.png" },
      { ...bar, type: "Image", var: "monsterProFact", skin: "zhujiemian/pro_zhandou_xuetiao5.png" },
    ],
  },
  {
    ...group,
    var: "bossHpNode",
    child: [
      track,
      { ...bar, type: "Image", var: "bossProgressUnder" },
      { ...bar, type: "Image", var: "bossProgressInter", skin: "zhujiemian/pro_zhandou_xuetiaohui.png" },
      { ...bar, type: "Image", var: "bossProgressUp" },
    ],
  },
  { ...outlined, type: "Text", var: "hpPercent", x: 92, y: 40, width: 431, height: 28, align: "center", fontSize: 20 },
  {
    ...outlined,
    type: "Text",
    var: "bossBloodNum",
    x: 440,
    y: 8,
    width: 80,
    height: 30,
    align: "right",
    fontSize: 26,
    color: "#ffd76a",
  },
  { ...outlined, type: "Text", var: "nameTxt", x: 100, y: 8, width: 340, height: 30, fontSize: 22, color: "#ffe9bf" },
  {
    type: "Image",
    var: "timeImg",
    skin: "zhujiemian/img_zhandou_daojishidi.png",
    x: 96,
    y: 74,
    width: 190,
    height: 30,
    visible: false,
    child: [{ ...outlined, type: "Text", var: "timeTxt", width: 190, height: 30, align: "center", fontSize: 18 }],
  },
  {
    type: "Image",
    var: "psychicImg",
    skin: "zhujiemian/img_zhandou_zhuangtaidi.png",
    x: 296,
    y: 74,
    width: 100,
    height: 30,
    visible: false,
    child: [{ ...outlined, type: "Text", var: "psychicTex", width: 100, height: 30, align: "center", fontSize: 18 }],
  },
  { type: ZDCompOwner, var: "compOwer", x: 70, y: 108, visible: false },
  {
    ...outlined,
    type: "Text",
    var: "levelTxt",
    text: "等级过高无法获得奖励",
    x: 300,
    y: 9,
    width: 170,
    height: 30,
    align: "right",
    fontSize: 16,
    color: "#ff7a5c",
    visible: false,
  },
  {
    type: "Button",
    var: "rewardNode",
    skin: "zhujiemian/btn_zhandou_jiangli.png",
    stateNum: 1,
    x: 534,
    y: 14,
    width: 60,
    height: 60,
    visible: false,
  },
  { type: "Image", skin: "common/icon_common_headquality.png", width: 88, height: 88 },
  { type: "Image", var: "iconIMG", x: 8, y: 8, width: 72, height: 72 },
  { type: "Image", var: "monsterIconIMG", x: 8, y: 8, width: 72, height: 72 },
]) {}
