/*
 * Lays out the dialog for handing over might: the sect on the left, three rows of label and number
 * beside it, the rewards and the button beneath. The named texts are empty here and wait for the
 * code that extends this class.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { note, plate, value } from "./pathParts";

/**
 * Keys after a spread replace its values, which gives each column its own place: labels end at
 * 320, numbers begin at 330. The rows are 46 apart, at 110, 156 and 202.
 */
const label = { ...note, x: 200, width: 120 } as const;
const shown = { ...value, x: 330, width: 180 } as const;

export class SixKarmaCommitUI extends layout(BaseDialog, { width: 560, height: 540 }, [
  { ...dialogFrame, width: 560, height: 540 },
  { ...dialogTitle, text: "交付威势", x: 130, width: 300 },
  { ...dialogClose, x: 514, y: -12 },
  { ...plate, x: 40, y: 88, width: 480, height: 176 },
  { type: "Image", var: "imgSect", x: 62, y: 106, width: 116, height: 116 },
  { ...value, var: "txtName", x: 50, y: 226, width: 140, align: "center", color: "#ffe9b8" },
  { ...label, text: "当前威势", y: 110 },
  { ...shown, var: "txtMight", y: 110 },
  { ...label, text: "每次交付", y: 156 },
  { ...shown, var: "txtCost", y: 156 },
  { ...label, text: "剩余助威", y: 202 },
  { ...shown, var: "txtLeft", y: 202 },
  { ...note, var: "txtRewards", x: 40, y: 276, width: 480, align: "center", color: "#ffd592" },
  { type: "Box", var: "rewardBox", x: 40, y: 312, width: 480, height: 100 },
  { ...goldButton, var: "btnCommit", label: "交付", x: 180, y: 426 },
  { ...dialogHint, x: 130, y: 556, width: 300 },
]) {}
