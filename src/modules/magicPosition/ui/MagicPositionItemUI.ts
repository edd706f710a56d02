/*
 * Arranges one task row: its name, two icons with amounts, a progress bar with text and a button
 * on the right. Later properties win over spread ones, so each part takes a shared base and adds
 * its own name and place.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { TaskRecord } from "../messages";

/**
 * goBtn and getBtn lie on exactly the same spot, so the code that fills the row has to show one at
 * a time.
 */
const button = { x: 516, y: 17, width: 132, height: 66, labelSize: 26 } as const;
const amount = { type: "Text", y: 60, width: 90, height: 28, valign: "middle", fontSize: 22 } as const;
/**
 * Two pixels higher than the amounts and four taller, which puts icon and number on one middle
 * line at y 74.
 */
const icon = { type: "Image", y: 58, width: 32, height: 32 } as const;

export class MagicPositionItemUI extends layout(ItemRender<TaskRecord>, { width: 664, height: 100 }, [
  { type: "Image", var: "bgImg", width: 664, height: 100 },
  { type: "Text", var: "teskName", x: 26, y: 16, width: 470, height: 32, valign: "middle", fontSize: 24, bold: true },
  { ...icon, var: "achieveImg", x: 24 },
  { ...amount, var: "achieveValue", x: 60 },
  { ...icon, var: "goldImg", x: 132 },
  { ...amount, var: "goldNum", x: 168, color: "#b8bfc9" },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8", x: 238, y: 62, width: 266, height: 24 },
  {
    type: "Image",
    var: "progressImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 238,
    y: 62,
    width: 266,
    height: 24,
  },
  {
    type: "Text",
    var: "showProgress",
    x: 238,
    y: 62,
    width: 266,
    height: 24,
    align: "center",
    valign: "middle",
    fontSize: 20,
  },
  { ...jadeButton, ...button, var: "goBtn", label: "前往" },
  {
    ...goldButton,
    ...button,
    var: "getBtn",
    label: "领取",
    child: [{ ...redDot, x: 114, y: -10, visible: true }],
  },
]) {}
