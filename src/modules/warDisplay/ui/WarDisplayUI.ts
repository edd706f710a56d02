import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** How strong the player has become. */
export class WarDisplayUI extends layout(BaseView, { width: 420, height: 76, mouseEnabled: false }, [
  {
    type: "Image",
    var: "bgImage",
    skin: "common/img_common_heidi.png",
    x: 210,
    y: 38,
    width: 420,
    height: 76,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  { type: "Image", skin: "common/txt_common_zl.png", x: 64, y: 14, width: 82, height: 48 },
  {
    type: "FontClip",
    var: "warnum",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 154,
    y: 16,
  },
  {
    type: "Box",
    var: "goAdd",
    x: 210,
    child: [{ type: "FontClip", var: "addwarnum", skin: "common/num_common_zeng.png", sheet: "+0123456789", y: -34 }],
  },
]) {}
