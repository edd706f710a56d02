/*
 * Lays out a wide, centred announcement strip with rich text on it. Mouse input passes through it,
 * so it doesn't block the screen below.
 */
import { layout } from "../../../engine/layout/layout";
import { FloatingTip } from "../../onlineTip/FloatingTip";

export class SpecialBroadcastPanelUI extends layout(
  FloatingTip,
  { width: 720, height: 84, centerX: 0, mouseThrough: true },
  [
    { type: "Image", skin: "chat/img_liaotian_gonggao.png", width: 720, height: 84 },
    { type: "HTMLDivElement", var: "html", x: 24, width: 672, height: 84, mouseThrough: true },
  ],
) {}
