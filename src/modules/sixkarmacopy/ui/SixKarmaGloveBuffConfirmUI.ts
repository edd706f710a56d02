/*
 * Describes a confirm window as data: three rows of caption and value on one plate, a tip and a
 * button. The parts with a `var` become members that the code of the window fills or listens to;
 * the rest stay as drawn here.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { note, plate, value } from "./pathParts";

/**
 * Right-aligned in 60 to 180, so a caption of any length ends 20 short of the values at 200.
 */
const label = { ...note, x: 60, width: 120, align: "right" } as const;
const shown = { ...value, x: 200, width: 300 } as const;

/**
 * The rows step down by 54 (112, 166, 220). The cost value moves right to 252 because its icon
 * takes up 200 to 246.
 */
export class SixKarmaGloveBuffConfirmUI extends layout(BaseDialog, { width: 560, height: 470 }, [
  { ...dialogFrame, width: 560, height: 470 },
  { ...dialogTitle, text: "增幅", x: 130, width: 300 },
  { ...dialogClose, x: 514, y: -12 },
  { ...plate, x: 40, y: 92, width: 480, height: 186 },
  { ...label, text: "六派", y: 112 },
  { ...shown, var: "txtValueSoul", y: 112, color: "#ffe9b8" },
  { ...label, text: "增幅等级", y: 166 },
  { ...shown, var: "txtAdd", y: 166 },
  { ...label, text: "消耗", y: 220 },
  { type: "Image", var: "costIcon", x: 200, y: 212, width: 46, height: 46 },
  { ...shown, var: "costValue", x: 252, y: 220, width: 200 },
  { type: "HTMLDivElement", var: "tipBottom", x: 20, y: 296, width: 520, height: 44, mouseEnabled: false },
  { ...goldButton, var: "btnConfirm", label: "增幅", x: 180, y: 356 },
  { ...dialogHint, x: 130, y: 486, width: 300 },
]) {}
