/*
 * Lays out a row with a server line, a player line and a button, without rank or head. The mark
 * objCurServer starts hidden, so a row shows it only once code turns it on. The background is 102
 * high in a row of 106, which leaves a gap of 4.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { text } from "./parts";

export class GutongjingBattleAreaRankItem2UI extends layout(
  ItemRender<readonly unknown[]>,
  { width: 558, height: 106 },
  [
    { type: "Image", var: "bg", skin: "qilingpaihang/floor_ph_mingci.png", width: 558, height: 102 },
    { ...text, var: "txtServer", x: 28, y: 22, width: 380, color: "#ffd592" },
    { ...text, var: "txtPlayer", x: 28, y: 56, width: 380, bold: true, color: "#ffffff" },
    {
      type: "Image",
      var: "objCurServer",
      skin: "gutongjing/img_gutongjing_benfu.png",
      x: 376,
      y: 6,
      width: 60,
      height: 30,
      visible: false,
    },
    { ...jadeButton, var: "btnView", label: "查看", x: 444, y: 28, width: 96, height: 48, labelSize: 22 },
  ],
) {}
