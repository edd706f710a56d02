/*
 * Lays out one skill of the throne: an 84 px icon centred in its 96 px frame, with the name below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { label } from "./guildParts";

/**
 * Its render data is a bare number.
 */
export class JiazuRSSkillItemUI extends layout(ItemRender<number>, { width: 142, height: 140 }, [
  { type: "Image", skin: "common/frame_common_skill.png", x: 23, y: 2, width: 96, height: 96 },
  { type: "Image", var: "img_icon", x: 29, y: 8, width: 84, height: 84 },
  { ...label, var: "lb_name", y: 106, width: 142, align: "center", fontSize: 22, color: "#ffffff" },
]) {}
