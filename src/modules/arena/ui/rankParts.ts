/*
 * Supplies the dialog frame and text styles that several arena layouts spread into their own.
 */
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";

/** What the rankings and logs of both skins share. */
export const frame = (title: string, hint = "点击空白处退出") =>
  [
    { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
    { ...dialogTitle, text: title, x: 120, width: 420 },
    { ...dialogClose, x: 614, y: -12 },
    { ...dialogHint, text: hint, x: 130, bottom: -44, width: 400 },
  ] as const;
export const text = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
export const head = { ...text, fontSize: 22, bold: true, color: "#ffd592", align: "center" } as const;
