/*
 * Lays out a full-screen picture with a band across it and one large line of text on the band. The
 * class adds no behaviour of its own; maskImg, lvBox and lvClip are named for use from code.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The band spans y 520 to 710, so its middle is 615. lvBox is anchored at its own centre there,
 * and scaling it keeps the text in place.
 */
export class MissionMaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", var: "maskImg", skin: "resources/batch_image/gate_bronzeHall.jpg", width: 720, height: 1280 },
  { type: "Image", skin: "common/img_tongling_heidi1.png", y: 520, width: 720, height: 190 },
  {
    type: "Box",
    var: "lvBox",
    x: 360,
    y: 615,
    width: 600,
    height: 110,
    anchorX: 0.5,
    anchorY: 0.5,
    child: [{ type: "Text", var: "lvClip", font: "font_title", fontSize: 92, width: 600, align: "center" }],
  },
]) {}
