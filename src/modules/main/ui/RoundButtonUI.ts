/*
 * Builds the round button used across the main screen: an icon with a label, a time line below it
 * and a hidden red dot.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Both texts are 108 wide from x -14, so their middle is at 40, that of the 80 wide icon.
 */
const small = { align: "center", fontSize: 18, bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

/** It swings and grows around its middle. */
export class RoundButtonUI extends layout(BaseView, { width: 80, height: 80, anchorX: 0.5, anchorY: 0.5 }, [
  { type: "Image", var: "icon", width: 80, height: 80 },
  { type: "Text", var: "labelTxt", x: -14, y: 58, width: 108, color: "#ffffff", ...small },
  { type: "Text", var: "timeTxt", x: -14, y: 78, width: 108, color: "#00ff00", ...small },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 58, y: -4, visible: false },
]) {}
