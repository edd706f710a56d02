/*
 * Holds the parts shared by both skill dialogs, so that they differ only in height, titles and the
 * fields between head and button. All widths follow from WIDTH and MARGIN.
 */
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";

const WIDTH = 661;
const MARGIN = 50;

/**
 * The hint goes 20 below the frame, outside the dialog: a height of 504 puts it at y 524.
 */
export const skillDialog = (height: number, title: string, titleCode: number, hintCode: number) =>
  [
    { ...dialogFrame, width: WIDTH, height },
    { ...dialogTitle, text: title, langCode: titleCode, x: 80, width: 501 },
    { ...dialogClose, x: 615, y: -12 },
    { ...dialogHint, text: "点击空白处退出", langCode: hintCode, x: 130, y: height + 20, width: 400 },
  ] as const;

/** The skill with its icon, its name and what it is worth. */
export const skillHead = [
  { type: "Image", skin: "common/frame_common_skill.png", x: MARGIN, y: 104, width: 108, height: 108 },
  { type: "Image", var: "iconImg", x: MARGIN + 6, y: 110, width: 96, height: 96 },
  { type: "Text", var: "nameTxt", x: 180, y: 112, fontSize: 30, bold: true, color: "#ffd592" },
] as const;

/** A field with a heading for one of the texts. */
export const field = (y: number, height: number) =>
  ({
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: MARGIN,
    y,
    width: WIDTH - 2 * MARGIN,
    height,
  }) as const;

export const heading = { type: "Text", x: MARGIN + 24, fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Text keeps 24 clear on both sides of its field: the field is 661 - 100 = 561 wide, the words
 * 513.
 */
export const words = { x: MARGIN + 24, width: WIDTH - 2 * MARGIN - 48 } as const;
