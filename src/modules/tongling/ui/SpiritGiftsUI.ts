/*
 * Lays out a small column with a skill icon, its caption and a lock picture above, and an artefact
 * button with its dot and caption below. The icon ignores the mouse, and skillBox is laid over the
 * icon and its caption to take the taps for that half.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { SkillIcon } from "../../skill/SkillIcon";

/**
 * Both captions span the full 150 of the view, so centred text stays under its picture.
 */
const caption = {
  type: "Text",
  align: "center",
  fontSize: 20,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#14100c",
} as const;

/** What a spirit has besides its stars: a divine skill and an artefact. */
export class SpiritGiftsUI extends layout(BaseView, { width: 150, height: 256 }, [
  { type: SkillIcon, var: "jineng", x: 29, y: 4, scaleX: 0.85, scaleY: 0.85, mouseEnabled: false },
  { type: "Image", var: "decImg", skin: "tongling/img_jineng_suo.png", x: 55, y: 28, width: 40, height: 46 },
  { ...caption, var: "skillTex", y: 100, width: 150 },
  { type: "Box", var: "skillBox", x: 20, width: 110, height: 126, mouseEnabled: true },
  {
    type: "Button",
    var: "weapBtn",
    skin: "tongling/btn_tongling_shenqi.png",
    x: 29,
    y: 138,
    width: 92,
    height: 92,
    child: [{ ...redDot, var: "redImg", x: 72, y: -4 }],
  },
  { ...caption, var: "weapTex", y: 230, width: 150 },
]) {}
