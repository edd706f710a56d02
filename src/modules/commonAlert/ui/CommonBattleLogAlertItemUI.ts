/*
 * Places one row of the battle log: a background, a picture on the left, a line of text, and an
 * HTML block below it for the marked-up account of the fight.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { BattleLogRow } from "../openAlert";

export class CommonBattleLogAlertItemUI extends layout(ItemRender<BattleLogRow>, { width: 560, height: 94 }, [
  { type: "Image", var: "bgImg", skin: "common/bg_dasai_shengli.png", width: 560, height: 94 },
  { type: "Image", var: "iconImg", skin: "common/img_qlds_sheng.png", x: 14, y: 11, width: 72, height: 72 },
  { type: "Text", var: "topTxt", x: 104, y: 8, font: "SimHei", fontSize: 24, color: "#b8bfc9" },
  { type: "HTMLDivElement", var: "contentHtml", x: 104, y: 38, width: 442, height: 57, mouseEnabled: false },
]) {}
