/*
 * Lays out the strip that shows the progress to the next level, with a button at its right. The
 * bar consists of two pictures at the same place, the ground and the filled part above it.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Ground and filling share this position and height, so they cover each other exactly.
 */
const track = { type: "Image", sizeGrid: "8,12,8,12", x: 162, y: 66, height: 24 } as const;
/**
 * Width of a full bar. It starts at 162 and so ends at 500, 12 short of the button at 512.
 */
export const FULL = 338;

/** How much is missing for the next level. */
export class CommonVIPUI extends layout(BaseView, { width: 660, height: 118 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 660, height: 118 },
  { type: "Image", var: "vipImg", x: 18, y: 36, width: 130, height: 48 },
  { type: "FontClip", var: "currTex", x: 100, y: 49, scaleX: 0.62, scaleY: 0.62 },
  { ...track, var: "progressBg", skin: "common/pro_common_jindubg.png", width: FULL },
  { ...track, var: "progressUp", skin: "common/pro_common_jindu.png", width: FULL },
  { ...text, var: "proTex", x: 162, y: 61, width: FULL, align: "center", fontSize: 20, color: "#ffffff", stroke: 3 },
  { type: "HTMLDivElement", var: "decBox", x: 162, y: 24, width: FULL, height: 34, mouseEnabled: false },
  { ...text, var: "maxTex", text: "已达最高等级", x: 162, y: 42, width: FULL, fontSize: 24, color: "#ffd592" },
  { ...jadeButton, var: "goBtn", x: 512, y: 27, width: 134, height: 62, labelSize: 24 },
]) {}
