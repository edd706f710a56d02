/*
 * Lays out a suit button as a round of pictures above two lines of text. Background, icon and
 * quality frame differ in size but share the centre at 63, 50, so changing one size means moving
 * that image too.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Carries no colour, because only the name has a fixed one; the count's is left to the button's
 * code.
 */
const line = { type: "Text", width: 126, align: "center", bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/** A suit of the chosen shelf. */
export class SuitButtonUI extends layout(BaseView, { width: 126, height: 150, mouseEnabled: true }, [
  { type: "Image", var: "bgImg", skin: "equip_suit/btn_syc_xingji.png", x: 13, width: 100, height: 100 },
  { type: "Image", var: "icon", x: 21, y: 8, width: 84, height: 84 },
  { type: "Image", var: "qualityImg", x: 17, y: 4, width: 92, height: 92 },
  { ...redDot, var: "rpImg", x: 92, y: -2 },
  { ...line, var: "nameTxt", y: 98, fontSize: 20, color: "#ffd592" },
  { ...line, var: "countTxt", y: 124, fontSize: 18 },
]) {}
