/*
 * Lays out one member's row for giving away hunts: head, leader's badge, name, power and online
 * text on the left, the remaining number and the send button on the right. The class adds no code
 * of its own; whoever extends it reaches the parts by their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { Member } from "../../jiazu/messages";
import { fight, ground, heading, label } from "../../jiazu/ui/guildParts";
import { CompHead } from "../../widgets/CompHead";

/**
 * txtFull lies over btnSend: the text spans x 416 to 590 from y 68, the button x 436 to 576 from y
 * 50 to 106. They overlap if both are visible.
 */
export class JiazuAssistItemUI extends layout(ItemRender<Member>, { width: 600, height: 124 }, [
  { ...ground, width: 600, height: 120 },
  { type: CompHead, var: "compHead", x: 14, y: 12, scaleX: 0.85, scaleY: 0.85 },
  { type: "Image", var: "imgLeader", skin: "jiazu/img_jiazu_zuzhang.png", x: 328, y: 18, width: 64, height: 34 },
  { ...heading, var: "txtName", x: 126, y: 18, width: 210, color: "#fff3d6" },
  { type: "Image", skin: "common/txt_common_zl.png", x: 120, y: 54, width: 56, height: 33 },
  { ...fight, var: "numPower", x: 180, y: 56, scaleX: 0.6, scaleY: 0.6 },
  { ...label, var: "txtOnline", x: 126, y: 90, width: 180, fontSize: 20, color: "#8795a3" },
  { ...label, text: "可赠送次数：", x: 400, y: 18, width: 130, fontSize: 20 },
  { ...label, var: "txtRemainedTime", x: 524, y: 18, width: 60, fontSize: 20, color: "#2be45e" },
  { ...goldButton, var: "btnSend", label: "赠送", x: 436, y: 50, width: 140, height: 56, labelSize: 24 },
  {
    ...label,
    var: "txtFull",
    text: "可赠送次数已满",
    x: 416,
    y: 68,
    width: 174,
    align: "center",
    fontSize: 22,
    color: "#ef432c",
  },
]) {}
