/*
 * Supplies layout pieces as plain constants, which a page spreads into its own layout and
 * completes with a position. growthPage puts several of them together around a given title text,
 * and elementSign builds an image path from an element's number.
 */
import { pageTitle } from "../../ride/ui/pageParts";
import { RealmStrip } from "../RealmStrip";

export const line = { type: "Text", height: 32, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * The spread comes first so that the later color wins: #ffffff replaces the #b8bfc9 of line.
 */
export const outlined = { ...line, bold: true, stroke: 3, strokeColor: "#14100c", color: "#ffffff" } as const;
export const plate = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
export const helpButton = {
  type: "Button",
  var: "helpBtn",
  skin: "common/btn_common_wenhao.png",
  width: 56,
  height: 56,
} as const;

/** What the pages of growth share. */
export const growthPage = <T extends string>(text: T) =>
  [
    { type: "Image", var: "bgImg", skin: "wuxingyangcheng/bg_wxyc.jpg", width: 720, height: 1280, mouseEnabled: true },
    { ...pageTitle, text },
    { type: RealmStrip, var: "strip", x: 124, y: 112 },
    { ...helpButton, x: 640, y: 44 },
  ] as const;

/** The sign of an element on its round ground. */
export const elementSign = (element: number): string => `wuxingyangcheng/img_wxyc_${element}.png`;
