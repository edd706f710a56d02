/*
 * Lays out one row of the duel log, bound to a `Duel`: background, result picture, time and an
 * HTML line.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Duel } from "../messages";

/**
 * The texts start at x 104, clear of the picture, which ends at 14 + 72 = 86.
 */
export class JiuMenArenaRecordsItemUI extends layout(ItemRender<Duel>, { width: 600, height: 102 }, [
  { type: "Image", var: "bgimg", skin: "common/bg_dasai_shengli.png", width: 600, height: 102 },
  { type: "Image", var: "resultImg", skin: "common/img_qlds_sheng.png", x: 14, y: 15, width: 72, height: 72 },
  { type: "Text", var: "timeTxt", x: 104, y: 10, fontSize: 20, color: "#b8bfc9" },
  { type: "HTMLDivElement", var: "contentTxt", x: 104, y: 38, width: 480, height: 60, mouseEnabled: false },
]) {}
