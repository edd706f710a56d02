import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Duel } from "../messages";
import { text } from "./rankParts";

export class ArenaRecordsItemUI extends layout(ItemRender<Duel>, { width: 600, height: 102 }, [
  { type: "Image", skin: "arena/img_arena_zhanbao.png", width: 600, height: 102 },
  { type: "Image", var: "resultImg", skin: "arena/image_qxjj_s.png", x: 14, y: 15, width: 72, height: 72 },
  { ...text, var: "timeTxt", x: 104, y: 10, fontSize: 20, color: "#344c6f" },
  { type: "Image", var: "upImg", skin: "arena/icon_arena_chiping.png", x: 500, y: 8, width: 24, height: 28 },
  { ...text, var: "rankTxt", x: 530, y: 10, width: 60, fontSize: 20, color: "#344c6f" },
  { type: "HTMLDivElement", var: "contentTxt", x: 104, y: 38, width: 480, height: 60, mouseEnabled: false },
]) {}
