/*
 * Gives a ResultDialog the common frame without content and, over it, an empty full-size box that
 * lets taps through.
 */
import { layout } from "../../../engine/layout/layout";
import { ResultDialog } from "../ResultDialog";
import { resultEntry, resultFrame } from "./resultFrame";

export class CommonResultDlgUI extends layout(
  ResultDialog,
  { width: 720, height: 1280 },
  [...resultFrame([]), { type: "Box", var: "goRoot", width: 720, height: 1280, mouseThrough: true }],
  [resultEntry],
) {}
