/*
 * Lays out a row for a Duel: the result at the left, the time and the rank's change above, the
 * sentence below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Duel } from "../messages";
import { text } from "./rankParts";

/**
 * The sentence is an HTMLDivElement, as it can hold coloured parts. The result image is centred in
 * height: 15 above and below 72 make 102.
 */
export class ArenaRecordsItemUI extends layout(ItemRender<Duel>, { width: 600, height: 102 }, [
  { type: "Image", skin: "arena/img_arena_zhanbao.png", width: 600, height: 102 },
  { type: "Image", var: "resultImg", skin: "arena/image_qxjj_s.png", x: 14, y: 15, width: 72, height: 72 },
  { ...text, var: "timeTxt", x: 104, y: 16, fontSize: 20, color: "#344c6f" },
  { type: "Image", var: "upImg", skin: "arena/icon_arena_chiping.png", x: 480, y: 14, width: 24, height: 28 },
  { ...text, var: "rankTxt", x: 510, y: 16, width: 70, fontSize: 20, color: "#344c6f" },
  { type: "HTMLDivElement", var: "contentTxt", x: 104, y: 46, width: 476, height: 50, mouseEnabled: false },
]) {}
