/*
 * Lays out a row with icon, name and description on the left and a state on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Shared by hasOpen and skillGetCondition, which lie at the same place, so the renderer must hide
 * one whenever it shows the other.
 */
const state = { type: "Text", x: 480, width: 180, align: "center", fontSize: 20, bold: true } as const;

export class MagicArtItemViewUI extends layout(ItemRender<number>, { width: 680, height: 90 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 680,
    height: 90,
  },
  { type: "Image", var: "skillIcon", x: 14, y: 9, width: 72, height: 72 },
  { type: "Text", var: "skillName", x: 104, y: 16, width: 360, fontSize: 24, bold: true, color: "#ffd592" },
  { type: "Text", var: "skillDes", x: 104, y: 50, width: 380, fontSize: 20, color: "#b8bfc9" },
  { ...state, var: "hasOpen", text: "已激活", y: 34, color: "#2be45c" },
  { ...state, var: "skillGetCondition", y: 34, color: "#b8bfc9" },
]) {}
