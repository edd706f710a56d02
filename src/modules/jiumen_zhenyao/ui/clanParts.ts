import { pageClose, redDot } from "../../common/ui/panelParts";

export const line = { type: "Text", height: 32, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
export const outlined = { ...line, bold: true, stroke: 3, strokeColor: "#14100c", color: "#ffffff" } as const;
export const plate = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
export const row = { type: "Image", skin: "common/img_paihang_hong.png", width: 644, height: 120 } as const;
export const round = { type: "Button", width: 88, height: 88 } as const;
/** These pages stand behind the clan's: they have no tabs, but a way back. */
export const wayBack = { ...pageClose, var: "closeBtn" } as const;
export const dot = redDot;
