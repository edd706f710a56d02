/*
 * Lays out one grade of the honor table: its picture and name, its score, and the honor it brings.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { HonorRow } from "../openAlert";

const text = { type: "Text", height: 73, valign: "middle", fontSize: 24, color: "#ffffff" } as const;

/**
 * The icon is anchored in its middle, so pictures of other sizes keep the same centre. The score
 * starts hidden and has to be shown by code; its outer box centres the inner one, whose width
 * follows the number.
 */
export class HonorAwardItemUI extends layout(ItemRender<HonorRow>, { width: 578, height: 73 }, [
  { type: "Image", var: "icon", x: 52, y: 36, anchorX: 0.5, anchorY: 0.5, scaleX: 0.65, scaleY: 0.65 },
  { ...text, var: "gradeTxt", x: 100, width: 160 },
  {
    type: "VBox",
    var: "scoreVBox",
    x: 250,
    width: 120,
    align: "center",
    visible: false,
    child: [
      {
        type: "HBox",
        var: "scoreHBox",
        height: 73,
        space: 4,
        align: "middle",
        child: [
          { ...text, var: "scoreTxt" },
          { type: "Image", skin: "common/icon_common_jifen.png", width: 30, height: 30 },
        ],
      },
    ],
  },
  { ...text, var: "honorTxt", x: 370, width: 200, align: "center", color: "#ffd592" },
  { type: "Image", skin: "common/img_tips_fengexian.png", x: 14, y: 71, width: 550, height: 3 },
]) {}
