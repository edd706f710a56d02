/*
 * Lays out the middle of the jackpot ring: a picture, a caption, the amount and a statement below,
 * the last two filled by the panel. The statement reaches 10 beyond both sides and so stays
 * centred.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { text } from "../../rotary_table_soraing/ui/parts";

export class JackpotUI extends layout(BaseView, { width: 260, height: 320 }, [
  { type: "Image", skin: "rotary/img_jiuzhou_jiangchi.png", x: 50, width: 160, height: 160 },
  { ...text, text: "奖池元宝", y: 164, width: 260, bold: true, color: "#ffd592" },
  { ...text, var: "poolTxt", y: 192, width: 260, fontSize: 36, bold: true, color: "#ffe9b8" },
  { type: "HTMLDivElement", var: "StatementHTML", x: -10, y: 244, width: 280, height: 84, mouseEnabled: false },
]) {}
