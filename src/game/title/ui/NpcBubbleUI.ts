/*
 * Lays out a bubble out of two boxes: condition, a picture with a tick and an HTML text, and
 * progress, which starts out hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { View } from "../../../engine/ui/Box";

/**
 * The point of lit, 52, 52, is the middle of the 104 by 104 frame; light reaches 6 pixels over
 * that frame on each side.
 */
export class NpcBubbleUI extends layout(View, { mouseThrough: true }, [
  {
    type: "Box",
    var: "condition",
    child: [
      { type: "Image", var: "background", skin: "common/npc_bubble_bg.png", width: 142, height: 176 },
      { type: "Image", var: "tick", skin: "common/img_hbpt_gou.png", x: 56, y: 125, width: 32, height: 28 },
      { type: "HTMLDivElement", var: "text", x: 10, y: 20, width: 122, mouseEnabled: false },
    ],
  },
  {
    type: "Box",
    var: "progress",
    x: 20,
    y: 36,
    visible: false,
    mouseEnabled: false,
    child: [
      { type: "Image", skin: "left_top/img_zjm_huobakuang.png", width: 104, height: 104 },
      { type: "Image", skin: "left_top/img_zjm_huoba.png", x: 16, y: 16, width: 72, height: 72 },
      { type: "Image", var: "light", skin: "left_top/img_zjm_huobakuang2.png", x: -6, y: -6, width: 116, height: 116 },
      { type: "Sprite", var: "lit", x: 52, y: 52 },
    ],
  },
]) {}
