/*
 * Describes a window with six numbered rows of name and value, and below them what is left for
 * today.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { note, plate, value } from "./pathParts";

/**
 * The generic keeps the number exact, so `txtGlove${n}` has a type such as "txtGlove3" and not
 * just string. Row 1 lies at y 96 and row 6 at 376, ending at 426, above the line at 450.
 */
const row = <N extends 1 | 2 | 3 | 4 | 5 | 6>(n: N) =>
  [
    { ...plate, x: 40, y: 40 + 56 * n, width: 440, height: 50 },
    { ...note, var: `txtGlove${n}`, x: 70, y: 50 + 56 * n, width: 170, fontSize: 24 },
    { ...value, var: `txtValue${n}`, x: 250, y: 50 + 56 * n, width: 200, align: "right" },
  ] as const;

/**
 * The rows are spread by hand because a loop over numbers would lose their exact names.
 */
export class SixKarmaGloveMyBuffUI extends layout(BaseDialog, { width: 520, height: 530 }, [
  { ...dialogFrame, width: 520, height: 530 },
  { ...dialogTitle, text: "六派威势", x: 110, width: 300 },
  { ...dialogClose, x: 474, y: -12 },
  ...row(1),
  ...row(2),
  ...row(3),
  ...row(4),
  ...row(5),
  ...row(6),
  { ...note, text: "今日剩余助威", x: 90, y: 450, width: 180, align: "right" },
  { ...value, var: "txtremainedNum", x: 284, y: 450, width: 140 },
  { ...dialogHint, x: 110, y: 546, width: 300 },
]) {}
