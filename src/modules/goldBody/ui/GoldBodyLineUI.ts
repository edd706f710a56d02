/*
 * Lays out a line of the star chart as two images on top of each other, the second shown when the
 * line is lit.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Bound to both sides, so each image follows the width that GoldBodyProgress gives the line.
 */
const line = { type: "Image", left: 0, right: 0, height: 8 } as const;

/**
 * The anchor at half the height lets the bar turn around the middle of its left end, where its
 * first star stands.
 */
export class GoldBodyLineUI extends layout(BaseView, { width: 150, height: 8, anchorY: 0.5, mouseEnabled: false }, [
  { ...line, var: "line1", skin: "gold_body/img_jinshen_xian0.png" },
  { ...line, var: "line2", skin: "gold_body/img_jinshen_xian1.png" },
]) {}
