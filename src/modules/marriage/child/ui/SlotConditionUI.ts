/*
 * Lays out a small line with two forms of a condition over the same spot, a centred text and a
 * scaled SVIP badge with its number; the layout itself hides neither.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

const WIDTH = 100;

export class SlotConditionUI extends layout(BaseView, { width: WIDTH, height: 28 }, [
  { type: "Text", var: "eraTxt", width: WIDTH, align: "center", fontSize: 20, color: "#ffd592" },
  {
    type: "Box",
    var: "svipBox",
    scaleX: 0.56,
    scaleY: 0.56,
    child: [
      { type: "Image", skin: "common/image_common_svip.png", width: 130, height: 48 },
      { type: "FontClip", var: "svipClip", skin: "common/img_SVIP_shuzi.png", sheet: "0123456789", x: 96, y: 2 },
    ],
  },
]) {}
