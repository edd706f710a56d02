/*
 * Lays out one row of a boss list, with the name on the left and the boss's condition on the
 * right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { life, onWorld, track } from "./listParts";

/**
 * Spread first in each text, so that a width or colour written after it wins.
 */
const line = { ...onWorld, y: 1, height: 30 } as const;

/**
 * The bar, timeTex and liveTex share the right end, from about 186 to 278, and none starts hidden;
 * the code that fills the row has to choose between them.
 */
export class ZDBossInfoItemUI extends layout(ItemRender<number>, { width: 284, height: 32 }, [
  { type: "Image", var: "bg", skin: "common/mask_common_xingxing.png", width: 284, height: 32, sizeGrid: "8,8,8,8" },
  { ...line, var: "nameTex", langCode: 1152001, x: 8, width: 194, fontSize: 18, color: "#ffffff" },
  { ...track, var: "proBg", x: 206, y: 7, width: 72, height: 18 },
  { ...life, var: "proImg", x: 207, y: 8, width: 70, height: 16 },
  { ...line, var: "proTex", x: 206, width: 72, align: "center", fontSize: 15, color: "#ffffff" },
  { ...line, var: "timeTex", x: 186, width: 90, align: "right", fontSize: 18, color: "#ff6a4a" },
  {
    ...line,
    var: "liveTex",
    text: "已刷新",
    langCode: 1152002,
    x: 186,
    width: 90,
    align: "right",
    fontSize: 18,
    color: "#2be45c",
  },
  { type: "Image", var: "line", skin: "common/img_common_xian.png", y: 31, width: 284, height: 1, alpha: 0.4 },
]) {}
