/*
 * Lays out the first kill page: two tabs, the strip of bosses between its arrows, the boss on show
 * and the rewards below. The rewards of each tab have a box of their own, and FirstKillPanel shows
 * one box at a time. The button and the mark for a taken reward lie in nearly the same place, as
 * the panel shows only one of them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { CompHead } from "../../widgets/CompHead";
import { bossGround, pageText, sayBox, sidePlate } from "../../zongzi/ui/bossPageParts";
import { layerArrow } from "../../zongzi/ui/layerArrow";
import { FirstKillItem } from "../FirstKillItem";

const tab = { ...pageTab, y: 128, width: 204 } as const;
const dot = { ...redDot, x: 182, y: -8 } as const;
/**
 * As wide as the WIDTH by which the panel centres the slots. otherBox reaches from 0 to 1000, over
 * the tabs and the strip, so presses on its bare parts have to pass through.
 */
const area = { type: "Box", x: 0, width: 720, mouseThrough: true } as const;
/**
 * Has no x, because the panel works it out from the number of rewards.
 */
const slot = { type: BaseItem, nameVisible: false } as const;
const ofKiller = { ...pageText, x: 14, width: 160, align: "center" } as const;

/**
 * The strip shows four cells: 4 * 142 and three gaps of 8 make 592 of 596. The left arrow is the
 * right one mirrored by a scaleX of -1.
 */
export class FirstKillViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_shousha.jpg" },
  { ...pageTitle, text: "首杀" },
  { ...tab, var: "ownBtn", label: "个人首杀", x: 150, child: [{ ...dot, var: "rp1" }] },
  { ...tab, var: "otherBtn", label: "全服首杀", x: 366, child: [{ ...dot, var: "rp2" }] },
  { ...layerArrow, var: "leftBtn", x: 56, y: 262, scaleX: -1 },
  {
    type: "List",
    var: "list",
    x: 62,
    y: 200,
    width: 596,
    height: 190,
    spaceX: 8,
    hScrollBarSkin: "",
    cell: FirstKillItem,
  },
  { ...layerArrow, var: "rightBtn", x: 664, y: 262 },
  { type: "Box", var: "conAvatar", x: 360, y: 690, scaleX: 0.76, scaleY: 0.76, mouseEnabled: false },
  sayBox(420, 400),
  { ...actionFrame, y: 736, height: 390 },
  {
    ...pageText,
    var: "tipTex",
    x: 160,
    y: 750,
    width: 400,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  {
    ...area,
    var: "ownBox",
    y: 830,
    height: 100,
    child: [
      { ...slot, var: "item1" },
      { ...slot, var: "item2" },
    ],
  },
  {
    ...area,
    var: "otherBox",
    y: 0,
    height: 1000,
    child: [
      { ...slot, var: "item3", y: 788 },
      { ...slot, var: "item4", y: 788 },
      { ...slot, var: "item5", y: 788 },
      { ...slot, var: "item6", y: 788 },
      { ...pageText, text: "首杀者专属", x: 150, y: 928, width: 140, align: "right", color: "#ffd592" },
      { ...slot, var: "item7", y: 896 },
      { ...sidePlate, y: 410, height: 270 },
      { ...ofKiller, text: "首杀勇士", y: 420, color: "#ffd592" },
      { type: CompHead, var: "compHead", x: 38, y: 454 },
      { ...ofKiller, var: "serverTex", y: 576, fontSize: 20 },
      { ...ofKiller, var: "nameTex", y: 606, color: "#ffffff" },
      { ...ofKiller, var: "timeTex", y: 638, fontSize: 18 },
      { ...ofKiller, var: "noTex", text: "虚位以待", y: 530, color: "#ffffff" },
    ],
  },
  { ...goldButton, var: "goBtn", x: 260, y: 1024 },
  { type: "Image", var: "awardImg", skin: "common/txt_commmon_ylq.png", x: 300, y: 1020 },
]) {}
