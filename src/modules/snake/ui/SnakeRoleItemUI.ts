/*
 * Lays out one row of the list of miners: guild icon, name and a number aligned to the right, over
 * a faint background. The row is typed by Miner, so its data is that tuple, and the row itself
 * takes the mouse. The dividing line fills the last of its 32 pixels.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { onWorld } from "../../zhandou/ui/listParts";
import type { Miner } from "../messages";

const line = { ...onWorld, y: 1, height: 30, fontSize: 18, color: "#ffffff" } as const;

export class SnakeRoleItemUI extends layout(ItemRender<Miner>, { width: 284, height: 32, mouseEnabled: true }, [
  { type: "Image", skin: "common/mask_common_xingxing.png", width: 284, height: 32, sizeGrid: "8,8,8,8" },
  { type: "Image", var: "jiazuImg", skin: "zhujiemian/icon_zjm_zu.png", x: 4, y: 4, width: 24, height: 24 },
  { ...line, var: "nameTex", x: 32, width: 170 },
  { ...line, var: "numTex", x: 200, width: 78, align: "right", color: "#ffd592" },
  { type: "Image", skin: "common/img_common_xian.png", y: 31, width: 284, height: 1, alpha: 0.4 },
]) {}
