/*
 * Lays out a trial's row: the boss on the left, its name, life and remaining tries in the middle,
 * and the two buttons on the right. The typed ItemRender makes the row's data a number, the kind
 * of the trial.
 */
import { layout } from "../../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../../common/ui/dialogParts";
import { ItemRender } from "../../../core/ItemRender";

const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Spread after the button style so that its size wins. Sweep ends at 86 and attack begins at 96, a
 * gap of ten.
 */
const act = { x: 510, width: 134, height: 62, labelSize: 24 } as const;

/**
 * The life bar's 310 pixels stand for full life, as the row hands this width to its
 * ProgressBarCtrl. hpTxt follows the bar in order to be drawn over it.
 */
export class MarriageTraitItemUI extends layout(ItemRender<number>, { width: 662, height: 184 }, [
  {
    type: "Image",
    var: "BGImg",
    skin: "qingyuan/img_qingyuan_dikuang.png",
    sizeGrid: "40,40,40,40",
    width: 662,
    height: 180,
  },
  { type: "Image", var: "bossIconImg", skin: "qingyuan/icon_qingyuan_head.png", x: 24, y: 38, width: 104, height: 104 },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 18, y: 32, width: 116, height: 116 },
  { ...text, var: "sceneNameTxt", x: 148, y: 22, width: 340, fontSize: 26, bold: true, color: "#ffe9b8" },
  { ...text, var: "nameTxt", x: 148, y: 62 },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "0,12,0,12",
    x: 148,
    y: 98,
    width: 318,
    height: 28,
  },
  {
    type: "Image",
    var: "progressBar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "0,10,0,10",
    x: 152,
    y: 102,
    width: 310,
    height: 20,
  },
  {
    ...text,
    var: "hpTxt",
    x: 148,
    y: 101,
    width: 318,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#1c1310",
  },
  { ...text, var: "leftTxt", x: 148, y: 138, width: 318, fontSize: 20 },
  {
    type: "Image",
    var: "tipAwardImg",
    skin: "qingyuan/img_qingyuan_jiangli.png",
    x: 424,
    y: 50,
    width: 44,
    height: 44,
    mouseEnabled: true,
  },
  { ...jadeButton, ...act, var: "mopupBtn", label: "扫荡", y: 24 },
  { ...goldButton, ...act, var: "atkBtn", label: "挑战", y: 96 },
]) {}
