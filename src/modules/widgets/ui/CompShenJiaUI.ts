/*
 * Lays out a banner with a caption image and a number drawn from a font sheet. The button comes
 * last and spans the full 250 by 56, so it lies over the rest, and effectCon takes no mouse input.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompShenJiaUI extends layout(BaseView, { width: 250, height: 56 }, [
  { type: "Image", var: "bg", skin: "common/img_common_shenjia_lan_di.png", width: 250, height: 56 },
  { type: "Image", skin: "common/txt_common_shenjia.png", x: 12, y: 6, width: 74, height: 44 },
  {
    type: "FontClip",
    var: "txtShenjia",
    skin: "common/num_common_18.png",
    sheet: ".:%x1234567890百千万亿兆",
    x: 90,
    y: 10,
    scaleX: 0.8,
    scaleY: 0.8,
  },
  { type: "Box", var: "effectCon", mouseEnabled: false },
  { type: "Button", var: "btnShenjia", width: 250, height: 56 },
]) {}
