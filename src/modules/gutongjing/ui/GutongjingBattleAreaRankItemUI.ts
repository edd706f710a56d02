/*
 * Lays out a ranking row with a place, a head, a name, a line of HTML and a button. The place has
 * two forms at the same left edge: one of three medals, or a number in otherBox. The medals start
 * hidden but otherBox, compHead and curImg do not, so the code that fills a row must set all of
 * these when rows are reused.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import { text } from "./parts";

/**
 * The three medals share this spot and would cover each other, so at most one should be visible.
 */
const medal = { type: "Image", x: 18, y: 24, width: 58, height: 58, visible: false } as const;

/** What a row tells: somebody of a zone, or only a name. */
export class GutongjingBattleAreaRankItemUI extends layout(
  ItemRender<readonly unknown[]>,
  { width: 558, height: 106 },
  [
    { type: "Image", var: "bg", skin: "qilingpaihang/floor_ph_mingci.png", width: 558, height: 102 },
    { ...medal, var: "oneImage", skin: "common/icon_paihang_No1.png" },
    { ...medal, var: "twoImage", skin: "common/icon_paihang_No2.png" },
    { ...medal, var: "threeImg", skin: "common/icon_paihang_No3.png" },
    {
      type: "Box",
      var: "otherBox",
      x: 18,
      y: 34,
      child: [{ ...text, var: "afterthired", width: 58, align: "center", fontSize: 30, bold: true, color: "#ffd592" }],
    },
    { type: CompHead, var: "compHead", x: 90, y: 16, scaleX: 0.7, scaleY: 0.7 },
    { ...text, var: "playername", x: 176, y: 22, width: 240, bold: true, color: "#ffffff" },
    { type: "HTMLDivElement", var: "StatementHTML", x: 176, y: 58, width: 240, height: 26 },
    { type: "Image", var: "curImg", skin: "gutongjing/img_gutongjing_benfu.png", x: 386, y: 6, width: 60, height: 30 },
    { ...jadeButton, var: "btnView", label: "查看", x: 444, y: 28, width: 96, height: 48, labelSize: 22 },
  ],
) {}
