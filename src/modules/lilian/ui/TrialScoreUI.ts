/*
 * Lays out the score shown during a trial: title, currency with amount, and a hint for the next
 * step, centred 250 pixels above the bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";

const line = { type: "Text", width: 320, align: "center", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * scoreTxt doesn't use the shared line, whose fixed width of 320 would push the icon and the
 * number out of the centred row.
 */
export class TrialScoreUI extends layout(MainPanel, { width: 320, height: 124, centerX: 0, bottom: 250 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 320, height: 124 },
  { ...line, var: "nameTxt", y: 14, fontSize: 22, color: "#b8bfc9" },
  {
    type: "HBox",
    var: "scoreBox",
    y: 44,
    height: 42,
    space: 8,
    align: "middle",
    centerX: 0,
    child: [
      { type: "Image", var: "currencyImg", width: 40, height: 40 },
      { type: "Text", var: "scoreTxt", fontSize: 34, bold: true, color: "#ffd592", stroke: 3, strokeColor: "#0a1416" },
    ],
  },
  { ...line, var: "stepTxt", y: 90, fontSize: 22, color: "#2be45c" },
]) {}
