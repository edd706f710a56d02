/*
 * Lays out one line of the damage ranking, with a picture that overlaps the rank and name columns.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { BattleRankRow } from "../openAlert";

const text = {
  type: "Text",
  height: 40,
  align: "center",
  valign: "middle",
  font: "SimHei",
  fontSize: 24,
  color: "#b8bfc9",
} as const;

/**
 * The columns start at 7, 127 and 367 to stand under the headings of `CommonBattleRankAlertUI`;
 * move both together.
 */
export class CommonBattleRankAlertItemUI extends layout(ItemRender<BattleRankRow>, { width: 560, height: 40 }, [
  { type: "Image", var: "iconImg", skin: "zujian/font_mvp.png", x: 112, y: 4, width: 56, height: 32 },
  { ...text, var: "txtRank", x: 7, width: 120 },
  { ...text, var: "txtName", x: 127, width: 240 },
  { ...text, var: "txtDamage", x: 367, width: 200 },
  { type: "Image", skin: "common/img_tips_fengexian.png", y: 38, width: 560, height: 3 },
]) {}
