/*
 * Lays out the boss row that BossHomeItem fills: two backgrounds, portrait, layer digits, texts
 * and a red dot.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Both backgrounds share this size and place; setSelected shows one and hides the other.
 */
const frame = { type: "Image", width: 218, height: 170 } as const;
/**
 * A width of 178 at x 20 centres the texts in the 218 wide row.
 */
const text = { type: "Text", x: 20, width: 178, height: 26, align: "center", valign: "middle", fontSize: 20 } as const;

/**
 * The countdown at y 52 falls within the portrait, which spans 16 to 106, so it must come after it
 * in the list to be drawn on top.
 */
export class BossHomeItemUI extends layout(ItemRender<RowOf<"scene_home_boss">>, { width: 218, height: 170 }, [
  { ...frame, var: "unselectBtn", skin: "boss_home/btn_bosszhijia_2.png" },
  { ...frame, var: "selectBtn", skin: "boss_home/btn_bosszhijia_1.png", visible: false },
  { type: "Image", var: "bossIconImg", x: 64, y: 16, width: 90, height: 90 },
  {
    type: "FontClip",
    var: "stageNum",
    skin: "common/sz_tongyong_3.png",
    sheet: "0123456789",
    x: 160,
    y: 22,
    scaleX: 0.7,
    scaleY: 0.7,
  },
  { ...text, var: "bossLevel", text: "Lv.123", y: 106, color: "#ffffff" },
  { ...text, var: "bossName", langCode: 214001, y: 130, color: "#ffd592" },
  { ...text, var: "timeToRevive", text: "00:00:00", y: 52, fontSize: 24, bold: true, color: "#e6372e" },
  { ...redDot, var: "rpImg", x: 190, y: 2 },
]) {}
