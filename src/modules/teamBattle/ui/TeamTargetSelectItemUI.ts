/*
 * Lays out one line of the target list, typed for a TargetLine. One cell serves two looks, a
 * full-width ground and an inset one, with a common text over both.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { TargetLine } from "../targetLines";

/**
 * Neither ground is declared hidden, so the extending code has to pick one. The arrow's anchor of
 * 0.5 makes (360, 31) its centre, level with the middle of the 62 high ground.
 */
export class TeamTargetSelectItemUI extends layout(ItemRender<TargetLine>, { width: 400, height: 66 }, [
  { type: "Image", var: "zhulei", skin: "team/btn_zudui_zhulei.png", sizeGrid: "20,20,20,20", width: 400, height: 62 },
  {
    type: "Image",
    var: "zilei",
    skin: "team/btn_zudui_zilei.png",
    sizeGrid: "20,20,20,20",
    x: 30,
    y: 3,
    width: 340,
    height: 56,
  },
  { type: "Text", var: "dataText", width: 400, height: 62, align: "center", valign: "middle", bold: true },
  {
    type: "Image",
    var: "jiantou",
    skin: "team/img_zudui_jiantou.png",
    x: 360,
    y: 31,
    width: 28,
    height: 20,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  { ...redDot, var: "redDot", x: 378, y: -4 },
]) {}
