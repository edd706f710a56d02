/*
 * Holds the styles and parts that the bonus dialogs and their rows share, as plain nodes to be
 * spread into a layout.
 */
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";

/**
 * The const assertion keeps "Text" a literal, which tells a typed layout the kind of node; strong
 * and gain inherit it.
 */
export const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
export const strong = { ...text, fontSize: 24, bold: true, color: "#ffffff" } as const;
export const gain = { ...text, fontSize: 26, bold: true, color: "#2be45e" } as const;

/** What the dialogs of all bonuses begin with. */
export const frame = (title: string) =>
  [
    { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
    { ...dialogTitle, text: title, x: 120, width: 420 },
    { ...dialogClose, x: 614, y: -12 },
    { ...dialogHint, x: 130, bottom: -44, width: 400 },
  ] as const;

/** The ground of a row, 600 wide. */
export const ground = (height: number) =>
  ({ type: "Image", skin: "common/img_claim_row.png", width: 600, height }) as const;
