/*
 * Adds to the common hunt panel a box for the sect tabs and the pictures for title and emblem,
 * both without a skin.
 */
import { layout } from "../../../engine/layout/layout";
import { TreasurePanel } from "../TreasurePanel";

export class TreasureSixKarmaViewUI extends layout(TreasurePanel, {}, [
  { type: "Box", var: "tabList", x: 42, y: 110, width: 636, height: 108 },
  { type: "Image", var: "titleImg", x: 245, y: 222, width: 230, height: 72 },
  { type: "Image", var: "emblemImg", x: 290, y: 404, width: 140, height: 140 },
]) {}
