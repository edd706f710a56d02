/*
 * Lays out the list row for a copy that shows a best result instead of reward slots, with buttons
 * to sweep, to challenge and to add attempts. It has the same size and data type as
 * DailyDungeonItem1UI, so both kinds of row fit into one list.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { CopyOfDay } from "./DailyDungeonItem1UI";

/**
 * Spread first in each element, so what follows replaces it: nameTxt gets size 28 instead of 22,
 * and cleanTxt height 28 instead of 34.
 */
const line = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * helpBtn keeps the 44 square; coinAddBtn overrides it with 34 to match the height of the text
 * line beside it.
 */
const small = { type: "Button", width: 44, height: 44 } as const;

export class DailyDungeonItemUI extends layout(ItemRender<CopyOfDay>, { width: 660, height: 184 }, [
  { type: "Image", var: "bgImg", width: 660, height: 184 },
  { ...line, var: "nameTxt", x: 26, y: 18, width: 300, fontSize: 28, bold: true, color: "#ffd592" },
  { ...small, var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 598, y: 14 },
  { type: "Image", var: "coinImg", x: 26, y: 70, width: 56, height: 56 },
  { ...line, text: "历史最高", x: 94, y: 66, width: 160, fontSize: 20 },
  { ...line, var: "coinTxt", x: 94, y: 94, width: 200, fontSize: 28, bold: true, color: "#ffffff" },
  { ...line, var: "timesTxt", x: 26, y: 138, width: 130 },
  { ...small, var: "coinAddBtn", skin: "common/btn_common_jiahao.png", x: 142, y: 138, width: 34, height: 34 },
  { ...jadeButton, var: "cleanBtn", label: "扫荡", x: 270, y: 74, width: 180, height: 62 },
  { ...line, var: "cleanTxt", x: 270, y: 142, width: 180, height: 28, align: "center", fontSize: 20 },
  { ...goldButton, var: "coinChallengeBtn", label: "挑战", x: 460, y: 74, width: 180, height: 62 },
]) {}
