/*
 * Lays out one soul: picture, name, ratio, red dot and the frame around it.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

const line = { type: "Text", width: 146, align: "center", bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/**
 * The frame runs from -12 to 158, so it stands out by 12 on each side of the 146 wide picture.
 */
export class BinghunIconUI extends layout(BaseView, { width: 146, height: 188, mouseEnabled: true }, [
  { type: "Image", var: "frameImg", skin: "immortal/img_fuhun_xuanzhong.png", x: -12, y: -12, width: 170, height: 170 },
  { type: "Image", var: "icon", width: 146, height: 146 },
  { ...line, var: "nameTxt", y: 140, fontSize: 22, color: "#fbe6b4" },
  { ...line, var: "ratioTxt", y: 168, fontSize: 20, color: "#ffffff" },
  { ...redDot, var: "dotImg", x: 112, y: 6 },
]) {}
